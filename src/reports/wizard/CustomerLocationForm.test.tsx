import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LocationService } from '@/api/services';
import { places, type PlaceDetails } from '@/platform/places';
import { CustomerLocationForm, type ReportFormValues } from './CustomerLocationForm';

jest.mock('@/platform/places', () => ({ places: { suggest: jest.fn(), details: jest.fn() } }));
jest.mock('@/api/services', () => ({ LocationService: { getCountries: jest.fn(), getStates: jest.fn() } }));

const cloud = jest.mocked(LocationService);
const region = (id: string, name: string) => ({ id, name, short_code: id });
const states = {
  us: [region('al', 'Alabama'), region('tx', 'Texas')],
  ca: [region('ab', 'Alberta'), region('on', 'Ontario')],
};
const details = {
  first_name: 'Ada',
  last_name: 'Hart',
  address_1: '1 Elm St',
  address_2: '',
  city: 'Houston',
  state_id: 'tx',
  zip_code: '77008',
  country_id: 'us',
};

const onSubmit = jest.fn();
const onLeave = jest.fn();
let submit: () => Promise<void>;
const open = async (
  customerDetails: Partial<ReportFormValues>,
  formType: 'Customer' | 'Dealer' = 'Customer',
) => {
  render(
    <CustomerLocationForm
      customerDetails={customerDetails}
      formType={formType}
      onFormSubmit={onSubmit}
      onLeave={onLeave}
      bindSubmitForm={(bound) => {
        submit = bound;
      }}
    />,
  );
  await act(async () => {});
};
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const valueOf = (field: string) => screen.getByLabelText(field).props.value;

const choosePlace = async (parts: Record<string, string>) => {
  jest.mocked(places.suggest).mockResolvedValue([{ id: 'place', title: 'The place', subtitle: 'Its town' }]);
  const address_components = Object.entries(parts).map(([part, name]) => ({
    long_name: name,
    short_name: name,
    types: [part],
  }));
  jest.mocked(places.details).mockResolvedValue({ address_components } as PlaceDetails);
  await type('Street Address', '100');
  await act(async () => void jest.runOnlyPendingTimers());
  await press('The place');
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const countries = [region('us', 'United States'), region('xx', 'Invalid'), region('ca', 'Canada')];
  cloud.getCountries.mockResolvedValue(countries);
  cloud.getStates.mockImplementation(async (id) => states[id as keyof typeof states]);
});
afterEach(() => jest.useRealTimers());

test('names lose the signs that a report cannot hold, and what is typed survives the form', async () => {
  await open(details);
  await type('First Name', "D'Arcy J.");
  await type('City', 'St. John’s');
  const typed = expect.objectContaining({ ...details, first_name: 'DArcy J', city: 'St. John’s' });
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(typed);
  screen.unmount();
  expect(onLeave).toHaveBeenCalledWith(typed);
});

test('an empty dealer form names what it misses, and a wrong entry what is wrong', async () => {
  await open({ country_id: 'us' }, 'Dealer');
  await act(() => submit());
  [
    'Report created by name is required',
    'Dealer name is required',
    'Phone number is required',
    'Email is required',
    'Street address is required',
    'City is required',
    'Postal code is required',
  ].forEach((message) => expect(screen.getByText(message)).toBeOnTheScreen());
  await type('Dealer Phone', '71355');
  await type('Dealer Email', 'ada@');
  expect(screen.getByText('Phone number is not valid')).toBeOnTheScreen();
  expect(screen.getByText('Please enter a valid email')).toBeOnTheScreen();
  expect(onSubmit).not.toHaveBeenCalled();
});

test("a dealer's number from abroad stays whole", async () => {
  const dealer = { ...details, reported_by: 'Ada', name: 'Northwind', email: 'ada@example.com' };
  await open({ ...dealer, phone_number: '+44 20 7946 0958' }, 'Dealer');
  expect(valueOf('Dealer Phone')).toBe('+44 20 7946 0958');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ phone_number: '+44 20 7946 0958' }));
});

test('an address of no known country gets the second one, and its state must be chosen', async () => {
  await open({ ...details, country_id: '', state_id: '' });
  expect(screen.getByText('Canada')).toBeOnTheScreen();
  await act(() => submit());
  expect(screen.getAllByText('Select State')).toHaveLength(2);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('another country empties the address and brings its first state', async () => {
  await open(details);
  await act(async () => fireEvent.press(screen.getByLabelText('Select Country')));
  await press('Canada');
  expect(screen.getByText('Alberta')).toBeOnTheScreen();
  for (const field of ['Street Address', 'City', 'Postal Code']) expect(valueOf(field)).toBe('');
});

test('the country chosen once more leaves the chosen state', async () => {
  await open(details);
  await act(async () => fireEvent.press(screen.getByLabelText('Select State')));
  await press('Alabama');
  await act(async () => fireEvent.press(screen.getByLabelText('Select Country')));
  await act(async () => fireEvent.press(screen.getAllByText('United States').at(-1)!));
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ state_id: 'al' }));
});

test('a chosen place fills the address; one without a house number only empties the street', async () => {
  await open(details);
  await choosePlace({ route: 'Queen St W', locality: 'Toronto' });
  expect([valueOf('Street Address'), valueOf('City')]).toEqual(['', 'Houston']);
  await choosePlace({
    street_number: '100',
    route: 'Queen St W',
    locality: 'Toronto',
    administrative_area_level_1: 'Ontario',
    country: 'Canada',
    postal_code: 'M5H 2N2',
  });
  await act(() => submit());
  const address = { address_1: '100 Queen St W', city: 'Toronto', zip_code: 'M5H2N2' };
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ ...address, state_id: 'on', country_id: 'ca' }),
  );
});

test('a form left before its lists have arrived keeps the regions that it was given', async () => {
  cloud.getCountries.mockRejectedValue('Failed to Fetch Countries');
  await open(details);
  screen.unmount();
  expect(onLeave).toHaveBeenCalledWith(expect.objectContaining({ state_id: 'tx', country_id: 'us' }));
});
