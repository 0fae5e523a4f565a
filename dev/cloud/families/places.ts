import { type Route, family } from '../engine/family';
import { northwindHomes } from '../fixtures/homes';
import { type City, cities, countries } from '../fixtures/regions';

interface Place {
  place_id: string;
  street?: string;
  city: City;
  latitude: number;
  longitude: number;
}

/** The homes of the customers and a few more, then the cities themselves. */
const streets: Place[] = [
  ...northwindHomes.flatMap(({ locations }) => locations),
  ...[
    ['1600 Smith St', 'Houston'],
    ['2929 Buffalo Speedway', 'Houston'],
    ['8 Greenway Plaza', 'Houston'],
    ['1100 Congress Ave', 'Austin'],
    ['200 E Colfax Ave', 'Denver'],
    ['350 S 5th St', 'Minneapolis'],
    ['100 Queen St W', 'Toronto'],
    ['800 Macleod Trail SE', 'Calgary'],
    ['453 W 12th Ave', 'Vancouver'],
  ].flatMap(([address = '', name]) => {
    const city = cities.find((each) => each.name === name);
    return city ? [{ address, city }] : [];
  }),
].map(({ address, city }, index) => ({
  place_id: `place-${index + 1}`,
  street: address,
  city,
  latitude: Number((city.latitude + ((index % 9) - 4) / 300).toFixed(6)),
  longitude: Number((city.longitude + ((index % 7) - 3) / 300).toFixed(6)),
}));

const wholeCities: Place[] = cities.map((city) => ({
  place_id: `city-${city.name}`,
  city,
  latitude: city.latitude,
  longitude: city.longitude,
}));

const countryOf = ({ city }: Place) => countries.find(({ id }) => id === city.state.country_id);

function describe(place: Place) {
  const { city, street } = place;
  const town = `${city.name}, ${city.state.short_code}`;
  const country = countryOf(place)?.name === 'Canada' ? 'Canada' : 'USA';
  return {
    street,
    town: `${town}, ${country}`,
    full: [street, city.name, `${city.state.short_code} ${city.zip_code}`, country]
      .filter(Boolean)
      .join(', '),
  };
}

const component = (long_name: string, type: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [
    type,
    ...(type === 'street_number' || type === 'route' || type === 'postal_code' ? [] : ['political']),
  ],
});

function details(place: Place) {
  const { street = '', city, place_id, latitude: lat, longitude: lng } = place;
  const [, number, route] = street.match(/^(\d+) (.*)$/) ?? [];
  const country = countryOf(place);
  return {
    place_id,
    name: street || city.name,
    formatted_address: describe(place).full,
    address_components: [
      ...(number && route ? [component(number, 'street_number'), component(route, 'route')] : []),
      component(city.name, 'locality'),
      component(city.county, 'administrative_area_level_2'),
      component(city.state.name, 'administrative_area_level_1', city.state.short_code),
      ...(country ? [component(country.name, 'country', country.short_code)] : []),
      component(city.zip_code, 'postal_code'),
    ],
    geometry: { location: { lat, lng } },
    types: [street ? 'street_address' : 'locality'],
  };
}

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);

const matches = (place: Place, text: string) => {
  const address = wordsOf(describe(place).full);
  return wordsOf(text).every((word) => address.some((part) => part.startsWith(word)));
};

const inSpanish = (answer: object): object =>
  JSON.parse(
    JSON.stringify(answer)
      .replace(/"([^"]+) County"/g, '"Condado de $1"')
      .replaceAll('United States', 'Estados Unidos'),
  );

/** Without a key nothing is answered; who names no language gets that of a phone, here a Spanish one. */
const withKey =
  (answer: (query: URLSearchParams) => object) =>
  ({ query }: Route) => {
    if (!query.get('key')) return { status: 'REQUEST_DENIED', error_message: 'You must use an API key.' };
    return query.get('language') === 'en' ? answer(query) : inSpanish(answer(query));
  };

function geocode(text: string): object[] {
  const point = text.match(/^\s*(-?\d+(?:\.\d+)?)\s*,\s*(-?\d+(?:\.\d+)?)\s*$/);
  if (point) {
    const distance = ({ latitude, longitude }: Place) =>
      Math.hypot(latitude - Number(point[1]), longitude - Number(point[2]));
    const nearest = streets.toSorted((one, other) => distance(one) - distance(other))[0];
    return nearest && distance(nearest) < 1 ? [details(nearest)] : [];
  }
  const words = wordsOf(text);
  const startsThere = ({ street = '' }: Place) =>
    wordsOf(street).every((word, index) => words[index] === word);
  const inCity = ({ city }: Place) =>
    wordsOf(city.name).every((word) => words.includes(word)) || words.includes(city.zip_code.toLowerCase());
  const found =
    streets.find((place) => startsThere(place) && inCity(place)) ??
    wholeCities.find((place) => inCity(place));
  if (found) return [details(found)];
  const country = countries.find(({ name }) => text.toLowerCase().includes(name.toLowerCase()));
  if (!country) return [];
  return [
    {
      formatted_address: country.name,
      address_components: [component(country.name, 'country', country.short_code)],
      geometry: { location: { lat: 39.5, lng: -98.35 } },
      types: ['country', 'political'],
    },
  ];
}

const withStatus = (results: object[]) => ({ status: results.length ? 'OK' : 'ZERO_RESULTS', results });

export default family({
  routes: {
    '/places/autocomplete/json': withKey((query) => {
      const input = query.get('input') ?? '';
      const predictions = input.trim() ? streets.filter((place) => matches(place, input)).slice(0, 5) : [];
      return {
        status: predictions.length ? 'OK' : 'ZERO_RESULTS',
        predictions: predictions.map((place) => {
          const { street, town } = describe(place);
          return {
            place_id: place.place_id,
            description: `${street}, ${town}`,
            structured_formatting: { main_text: street, secondary_text: town },
            types: ['street_address', 'geocode'],
          };
        }),
      };
    }),
    '/places/details/json': withKey((query) => {
      const id = query.get('placeid') ?? query.get('place_id');
      const place = streets.find(({ place_id }) => place_id === id);
      return place ? { status: 'OK', result: details(place) } : { status: 'NOT_FOUND' };
    }),
    '/geocode/json': withKey((query) =>
      withStatus(geocode(query.get('address') ?? query.get('latlng') ?? '')),
    ),
  },
});
