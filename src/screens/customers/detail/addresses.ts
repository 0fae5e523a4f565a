import type { LocationRecord } from '@/store/records';

/** The two lines of a location's address. */
export function addressLines({ address_1, address_2, city, state, zip_code }: LocationRecord) {
  return [`${address_1?.trim() ?? ''},${address_2 ?? ''}`, `${city}, ${state?.short_code ?? ''} ${zip_code}`];
}

/** The address in one line, to head the location's options. */
export const addressTitle = ({ address_1, address_2, city, zip_code }: LocationRecord): string =>
  `${address_1}, ${address_2 ? `${address_2}, ` : ''} ${city}, ${zip_code}`;

/** Where the way to a location leads. An address that was typed by hand has no position. */
export const destinationOf = (location: LocationRecord): string =>
  location.latitude != null && location.longitude != null
    ? `${location.latitude},${location.longitude}`
    : addressLines(location).join(' ');
