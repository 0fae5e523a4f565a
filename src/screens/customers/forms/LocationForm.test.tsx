import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LocationService } from '@/api/services';
import { places, type PlaceDetails } from '@/platform/places';
import { LocationForm, type LocationFormProps } from './LocationForm';

jest.mock('@/platform/places', () => ({
  places: { suggest: jest.fn(), details: jest.fn(), locate: jest.fn() },
}));
jest.mock('@/api/services', () => ({ LocationService: { getCountries: jest.fn(), getStates: jest.fn() } }));

const cloud = jest.mocked(LocationService);
const region = (id: string, name: string) => ({ id, name, short_code: id });
const usa = region('us', 'United States');
const canada = region('ca', 'Canada');
const states = {
  us: [region('tx', 'Texas'), region('mn', 'Minnesota')],
  ca: [region('on', 'Ontario')],
};

const stored = {
  id: 'location-1',
  address_1: '1204 Heights Blvd',
  address_2: 'Apt 4',
  city: 'Houston',
  zip_code: '77008',
  country_id: 'us',
  state_id: 'tx',
  latitude: 29.79,
  longitude: -95.39,
};

/** Where the geocoder finds what is typed. */
const found = { latitude: 43.65, longitude: -79.38 };

const onSubmit = jest.fn();
let submit: () => Promise<void>;
const form = (location?: LocationFormProps['location']) => (
  <LocationForm
    location={location}
    onFormSubmit={onSubmit}
    bindSubmitForm={(bound) => {
      submit = bound;
    }}
  />
);
const open = async (location?: LocationFormProps['location']) => {
  render(form(location));
  await act(async () => {});
};
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const choose = async (field: string, option: string) => {
  await act(async () => fireEvent.press(screen.getByLabelText(field)));
  await press(option);
};

const components = (parts: Record<string, string>): PlaceDetails => ({
  address_components: Object.entries(parts).map(([type, name]) => ({
    long_name: name,
    short_name: name,
    types: [type, 'political'],
  })),
  geometry: { location: { lat: 43.65, lng: -79.38 } },
});
const choosePlace = async (place: PlaceDetails | Promise<PlaceDetails>) => {
  jest.mocked(places.suggest).mockResolvedValue([{ id: 'place', title: 'The place', subtitle: 'Its town' }]);
  jest.mocked(places.details).mockImplementation(async () => place);
  await type('Address line 1', '100');
  await act(async () => void jest.runOnlyPendingTimers());
  await press('The place');
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(places.locate).mockResolvedValue([components({ route: 'Some St' })]);
  cloud.getCountries.mockResolvedValue([usa, canada]);
  cloud.getStates.mockImplementation(async (id) => states[id as keyof typeof states]);
});
afterEach(() => jest.useRealTimers());

test('a stored location is handed back as it was', async () => {
  await open(stored);
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(stored);
});

const corrected = { ...stored, address_1: '8 Main St', city: 'Katy', zip_code: '77494', latitude: 29.8 };
const place = components({ street_number: '8', route: 'Elm St', locality: 'Houston', postal_code: '77008' });
test.each([
  ['apartment', () => type('Address line 2', '9'), { ...corrected, address_2: '9' }],
  ['town', () => type('City', 'Waco'), { ...stored, city: 'Waco', ...found }],
  ['state', () => choose('Select State', 'Minnesota'), { ...stored, state_id: 'mn', ...found }],
  ['whole address', () => choosePlace(place), { ...stored, address_1: '8 Elm St', address_2: '', ...found }],
])("a colleague's new address is not mixed with a changed %s", async (_case, change, sent) => {
  await open(stored);
  await change();
  await act(async () => screen.rerender(form(corrected)));
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(sent);
});

test('an empty form names everything that it misses, and hands nothing over', async () => {
  await open();
  await act(() => submit());
  const messages = ['Address line 1 is required.', 'City is required', 'Postal code is required'];
  messages.forEach((message) => expect(screen.getByText(message)).toBeOnTheScreen());
  // Once within the field and once as what is wrong with it.
  expect(screen.getAllByText('Select State')).toHaveLength(2);
  expect(screen.getAllByText('Select Country')).toHaveLength(2);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('a chosen place fills the whole address, from another country too', async () => {
  await open(stored);
  await choosePlace(
    components({
      street_number: '100',
      route: 'Queen St W',
      locality: 'Toronto',
      administrative_area_level_1: 'Ontario',
      country: 'Canada',
      postal_code: 'M5H 2N2',
    }),
  );
  await type('Address line 2', 'Suite 3');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({
    id: stored.id,
    address_1: '100 Queen St W',
    address_2: 'Suite 3',
    city: 'Toronto',
    zip_code: 'M5H2N2',
    country_id: 'ca',
    state_id: 'on',
    latitude: 43.65,
    longitude: -79.38,
  });
});

test('half an address is not handed over while the rest of the chosen place is on its way', async () => {
  await open(stored);
  await choosePlace(new Promise(() => {}));
  await act(() => submit());
  expect(onSubmit).not.toHaveBeenCalled();
});

test.each(['Address line 1', 'City', 'Postal Code'])(
  'an address whose "%s" was typed over gets its own position',
  async (field) => {
    await open(stored);
    await type(field, '99');
    await act(() => submit());
    expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining(found));
  },
);

test.each([
  ['knows only the town', async () => [components({ locality: 'Houston' })]],
  ['is out of reach', () => Promise.reject(new Error('OVER_QUERY_LIMIT'))],
])('an address is saved also when the geocoder %s', async (_case, locate) => {
  jest.mocked(places.locate).mockImplementation(locate);
  await open(stored);
  await type('City', 'Katy');
  await act(() => submit());
  expect(places.locate).toHaveBeenCalledWith('1204 Heights Blvd, Katy, Texas 77008, United States');
  expect(onSubmit).toHaveBeenLastCalledWith({ ...stored, city: 'Katy', latitude: null, longitude: null });

  await type('City', 'Houston');
  await type('Address line 2', '9');
  await act(() => submit());
  expect(onSubmit).toHaveBeenLastCalledWith({ ...stored, address_2: '9' });
});

test('a new address that nobody can locate goes without a position', async () => {
  jest.mocked(places.locate).mockRejectedValue(new Error('OVER_QUERY_LIMIT'));
  await open();
  await choose('Select Country', 'United States');
  await choose('Select State', 'Texas');
  for (const field of ['Address line 1', 'City', 'Postal Code']) await type(field, '1');
  await act(() => submit());
  const [[sent]] = onSubmit.mock.calls;
  expect(JSON.parse(JSON.stringify(sent))).toEqual({
    address_1: '1',
    address_2: '',
    city: '1',
    country_id: 'us',
    state_id: 'tx',
    zip_code: '1',
  });
});

test('a long list of states is searched, and another state has another position', async () => {
  const more = Array.from({ length: 20 }, (_, n) => region(`s${n}`, `State ${n}`));
  cloud.getStates.mockResolvedValue([...states.us, ...more]);
  await open(stored);
  await act(async () => fireEvent.press(screen.getByLabelText('Select State')));
  fireEvent.changeText(screen.getByRole('search'), 'minn');
  expect(screen.queryByText('State 1')).toBeNull();
  await press('Minnesota');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...stored, state_id: 'mn', ...found });
});

test.each([
  ['a number alone', { street_number: '12' }, '12'],
  ['a street alone', { route: 'Main St' }, 'Main St'],
  ['neither', { locality: 'Austin' }, ''],
])('a place with %s', async (_case, parts, expected) => {
  await open(stored);
  await choosePlace(components(parts));
  expect(screen.getByLabelText('Address line 1').props.value).toBe(expected);
});

test('another country empties the address and its position; the stored state returns with its country', async () => {
  await open(stored);
  await choose('Select Country', 'Canada');
  await act(() => submit());
  expect(screen.getByText('Address line 1 is required.')).toBeOnTheScreen();
  await choose('Select Country', 'United States');
  for (const field of ['Address line 1', 'City', 'Postal Code']) await type(field, '1');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ country_id: 'us', state_id: 'tx', ...found }),
  );
});

test('the country chosen once more changes nothing', async () => {
  await open(stored);
  await choose('Select State', 'Minnesota');
  await act(async () => fireEvent.press(screen.getByLabelText('Select Country')));
  await act(async () => fireEvent.press(screen.getAllByText('United States').at(-1)!));
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...stored, state_id: 'mn', ...found });
});

test('countries that cannot be read leave the form usable and can be asked for again', async () => {
  cloud.getCountries.mockRejectedValueOnce('Failed to Fetch Countries');
  await open(stored);
  expect(screen.queryByText('loading...')).toBeNull();
  await type('City', 'Katy');
  await press('Refresh');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...stored, city: 'Katy', ...found });
});
