/*
 * Checks how entries are judged, how a place from the geocoder becomes an address, and how an
 * address is looked up. The first two are pure functions fed with plain objects; the lookup runs
 * against a replaced fetch, so its request can be inspected as well as its result.
 */
import { cleanCountyName, getCountyAndCoordinatesFromAddress, readPlace } from './place';
import { validateFormData } from './validateFormData';

const houston = {
  address_1: '1204 Heights Blvd',
  address_2: '',
  city: 'Houston',
  zip_code: '77008',
  state: 'Texas',
  country: 'United States',
};
const toronto = { ...houston, country: 'Canada', zip_code: 'K1A 0B1' };

// The last value is the title of the alert, and undefined means that the entries pass. The country
// picks the rule for the postal code, so 'K1A 0B1' passes for Canada and fails for the United
// States. With both street and city empty, only the street is reported.
test.each([
  ['a nine-digit code', { ...houston, zip_code: '77008-1234' }, undefined],
  ['six digits', { ...houston, zip_code: '770081' }, 'Invalid zip code'],
  ['a code cut short', { ...houston, zip_code: '77008-123' }, 'Invalid zip code'],
  ['a Canadian code in the United States', { ...toronto, country: 'United States' }, 'Invalid zip code'],
  ['a Canadian code', toronto, undefined],
  ['a Canadian code in lower case, without its blank', { ...toronto, zip_code: 'k1a0b1' }, undefined],
  ['a letter that no Canadian code begins with', { ...toronto, zip_code: 'D1A 0B1' }, 'Invalid zip code'],
  ['the first of several faults', { ...houston, address_1: '', city: '' }, 'Invalid address'],
  ['a long apartment', { ...houston, address_2: 'x'.repeat(126) }, 'Invalid apartment name'],
])('judges %s', (_case, entries, title) => {
  expect(validateFormData(entries)?.title).toBe(title);
});

const component = (long_name: string, ...types: string[]) => ({ long_name, short_name: long_name, types });

// The telling type comes second in two of the parts, so a reader that looked at the first type
// alone would miss them.
test('reads a place by the types of its parts, in whatever order they are given', () => {
  const place = {
    formatted_address: 'Venice, CA, USA',
    address_components: [
      component('Venice', 'political', 'neighborhood'),
      component('Los Angeles County', 'political', 'administrative_area_level_2'),
      component('California', 'administrative_area_level_1'),
    ],
    geometry: { location: { lat: 33.9, lng: -118.4 } },
  };
  // Without a street, the formatted address takes its place, and the neighborhood serves as the
  // city. Parts that are missing become empty strings, never undefined.
  expect(readPlace(place)).toEqual({
    address_1: 'Venice, CA, USA',
    city: 'Venice',
    zip_code: '',
    county: 'Los Angeles',
    state: 'California',
    country: '',
    latitude: 33.9,
    longitude: -118.4,
  });
  // A name without the county suffix is no county and gives an empty string.
  expect(cleanCountyName('Ottawa')).toBe('');
});

test('an address is looked up whole, and a country is no answer', async () => {
  const answer = jest.spyOn(globalThis, 'fetch');
  // Queues the answer for one request only, so each lookup needs its own call. The result has no
  // address components, and the coordinates must be found all the same.
  const found = (formatted_address: string) =>
    answer.mockResolvedValueOnce({
      json: async () => ({
        status: 'OK',
        results: [{ formatted_address, geometry: { location: { lat: 1, lng: 2 } } }],
      }),
    } as Response);
  found('Suite #4 & 5');
  expect(await getCountyAndCoordinatesFromAddress('Suite #4 & 5')).toMatchObject({
    latitude: 1,
    longitude: 2,
  });
  const asked = new URL(String(answer.mock.calls[0]?.[0]));
  // Left unescaped, '#' would cut the address off into the hash and '&' would end the parameter.
  // The comma at the end belongs to the text that is looked up.
  expect([asked.hash, asked.searchParams.get('address')]).toEqual(['', 'Suite #4 & 5,']);
  // This answer has coordinates too, but it names a mere country, so the address counts as not
  // found.
  found('United States');
  expect(await getCountyAndCoordinatesFromAddress('Nowhere')).toBeUndefined();
  // A lost connection gives undefined like an unknown address; the lookup does not reject.
  answer.mockRejectedValueOnce(new Error('offline'));
  expect(await getCountyAndCoordinatesFromAddress('Nowhere')).toBeUndefined();
});
