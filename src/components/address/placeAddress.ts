import { places, type PlaceDetails } from '@/platform/places';

const LocationFormGooglePlacesTypes = {
  StreetNumber: 'street_number',
  Route: 'route',
  AdminArea1: 'administrative_area_level_1',
  Locality: 'locality',
  PostalCode: 'postal_code',
  Country: 'country',
} as const;

/** What a chosen place says about an address. Country and state go by their full names. */
export function placeAddress({ address_components = [], geometry }: PlaceDetails) {
  const named = (type: string) => address_components.find(({ types }) => types[0] === type)?.long_name ?? '';
  const { StreetNumber, Route, AdminArea1, Locality, PostalCode, Country } = LocationFormGooglePlacesTypes;
  const position = geometry?.location;
  return {
    address_1: [named(StreetNumber), named(Route)].filter(Boolean).join(' '),
    city: named(Locality),
    zip_code: named(PostalCode).replaceAll(' ', ''),
    country: named(Country),
    state: named(AdminArea1),
    position: position && { latitude: Number(position.lat), longitude: Number(position.lng) },
  };
}

/** Where an address lies; nothing when no more of it is known than its town, which would mislead whoever drives there. */
export async function positionOf(address: string) {
  const [place] = await places.locate(address);
  const isStreet = place?.address_components?.some(({ types }) => types.includes('route'));
  return isStreet ? placeAddress(place as PlaceDetails).position : undefined;
}
