import { Countries } from '@/constants/enumerations';
import { places, type PlaceDetails } from '@/platform/places';

const LocationType = {
  Country: 'country',
  State: 'administrative_area_level_1',
  County: 'administrative_area_level_2',
  StreetNumber: 'street_number',
  Route: 'route',
  AdministrativeLevel3: 'administrative_area_level_3',
  Locality: 'locality',
  Sublocality: 'sublocality_level_1',
  Neighborhood: 'neighborhood',
  PostalCode: 'postal_code',
} as const;

/** Where a town's name stands, the best source first. */
const cityTypes = [
  LocationType.Locality,
  LocationType.Sublocality,
  LocationType.Neighborhood,
  LocationType.AdministrativeLevel3,
  LocationType.State,
];

/** "Harris County" is listed as "Harris" in the table of climate zones. */
export const cleanCountyName = (name = ''): string => name.split(' ').slice(0, -1).join(' ');

/** What a place says about a job's address. Country and state go by their full names. */
export function readPlace({ address_components = [], formatted_address = '', geometry }: PlaceDetails) {
  const named = (type: string) =>
    address_components.find(({ types }) => types.includes(type))?.long_name ?? '';
  const number = named(LocationType.StreetNumber);
  const route = named(LocationType.Route);
  return {
    address_1: number && route ? `${number} ${route}` : formatted_address,
    city: cityTypes.map(named).find(Boolean) ?? '',
    zip_code: named(LocationType.PostalCode),
    county: cleanCountyName(named(LocationType.County)),
    state: named(LocationType.State),
    country: named(LocationType.Country),
    latitude: Number(geometry?.location?.lat ?? 0),
    longitude: Number(geometry?.location?.lng ?? 0),
  };
}
export type PlaceAddress = ReturnType<typeof readPlace>;

const wholeCountries: readonly string[] = Object.values(Countries);

/** County and coordinates of a whole address; nothing when it is found no closer than its country. */
export async function getCountyAndCoordinatesFromAddress(address: string) {
  const [place] = await places.locate(`${address},`).catch(() => []);
  if (!place?.geometry?.location || wholeCountries.includes(place.formatted_address ?? '')) return undefined;
  const { latitude, longitude, county } = readPlace(place);
  return { latitude, longitude, county };
}
