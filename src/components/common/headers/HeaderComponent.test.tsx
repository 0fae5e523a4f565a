/*
 * Tests the customer search that a header opens: its delay, the order of answers, cancelling,
 * failures and the way to a found customer. The service method is replaced by a spy, so each test
 * decides what is answered and when. Timers are fake, so a test has to move the clock past the
 * typing delay before a search starts. The last test uses real navigators in place of the mocked
 * navigation object.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { CustomerService } from '@/api/services/customers';
import { HeaderComponent } from './HeaderComponent';

/**
 * Placed on the prototype, so it catches the call whichever instance the component uses.
 */
const getCustomers = jest.spyOn(CustomerService.prototype, 'getCustomers');

type Page = Awaited<ReturnType<CustomerService['getCustomers']>>;
const page = (...names: string[]): Page => ({
  page: 1,
  pageSize: 10,
  totalPages: 1,
  count: names.length,
  items: names.map((name) => ({
    id: name,
    first_name: name,
    last_name: 'Baker',
    email: null,
    phone_number: null,
    status: { name: 'online' },
    locations: [],
  })),
});

/** Answers that arrive when the test says so. */
const awaited = () => {
  // The initial function satisfies the compiler. A Promise runs its executor at once, so the real
  // resolver is in place before awaited returns.
  let answer: (page: Page) => void = () => undefined;
  getCustomers.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  return (found: Page) => act(async () => answer(found));
};

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
/**
 * The async variant lets promises settle between timers, so an answer that is already resolved can
 * be on the screen when this returns.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const openSearch = () => fireEvent.press(screen.getByLabelText('Search'));

const navigation = { goBack: jest.fn(), navigate: jest.fn(), getState: jest.fn(), getParent: jest.fn() };
const searchable = <HeaderComponent title="Customers" navigation={navigation} searchAction={jest.fn()} />;

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops answers queued with the Once methods, which an earlier test may have left unused.
  getCustomers.mockReset();
});
afterEach(() => jest.useRealTimers());

test('searches once typing pauses, for the last text alone', async () => {
  getCustomers.mockResolvedValue(page('Amelia'));
  render(searchable);
  openSearch();
  type('a');
  type('am');
  await wait(400);
  type('ame');
  // The clock stands at 899 ms, 499 after the last key. A delay still counted from 'am' would have
  // ended at 500 and been caught here.
  await wait(499);
  expect(getCustomers).not.toHaveBeenCalled();
  await wait(1);
  expect(getCustomers).toHaveBeenCalledTimes(1);
  expect(getCustomers).toHaveBeenCalledWith({
    page: 1,
    pageSize: 10,
    query: 'ame',
    sortBy: 'name',
    orderBy: 'ASC',
  });
  expect(screen.getByText('Amelia Baker')).toBeOnTheScreen();
});

test('drops an answer that a newer search has overtaken', async () => {
  // Queued answers are handed out in the order of the calls: the search for 'a' gets the first
  // promise, the one for 'b' the second.
  const answerOld = awaited();
  const answerNew = awaited();
  render(searchable);
  openSearch();
  type('a');
  await wait(500);
  type('b');
  await wait(500);
  await answerNew(page('Bruno'));
  await answerOld(page('Amelia'));
  expect(screen.getByText('Bruno Baker')).toBeOnTheScreen();
  expect(screen.queryByText('Amelia Baker')).toBeNull();
});

test('"Cancel" empties the search and drops what is awaited; the back key keeps it', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  getCustomers.mockResolvedValueOnce(page('Amelia'));
  render(searchable);
  openSearch();
  type('a');
  await wait(500);
  // The event climbs from the text to the nearest ancestor that handles a close request, which is
  // how the back key of Android reaches a modal.
  fireEvent(screen.getByText('Amelia Baker'), 'requestClose');
  platform.restore();
  expect(screen.queryByText('Amelia Baker')).toBeNull();
  openSearch();
  expect(screen.getByDisplayValue('a')).toBeOnTheScreen();
  expect(screen.getByText('Amelia Baker')).toBeOnTheScreen();

  const answer = awaited();
  type('b');
  await wait(500);
  fireEvent.press(screen.getByText('Cancel'));
  // Arrives after the search was cancelled; if it were still accepted, Bruno would be found at the
  // end.
  await answer(page('Bruno'));
  openSearch();
  expect(screen.getByDisplayValue('')).toBeOnTheScreen();
  expect(screen.queryByText(/Baker/)).toBeNull();
});

test('says so when nobody matches or the cloud refuses', async () => {
  getCustomers.mockResolvedValueOnce(page());
  render(searchable);
  openSearch();
  type('x');
  await wait(500);
  expect(screen.getByText('No results found !')).toBeOnTheScreen();

  getCustomers.mockResolvedValueOnce(page('Amelia'));
  type('am');
  // No time has passed since the typing, so the message must go with the new text and not with its
  // answer.
  expect(screen.queryByText('No results found !')).toBeNull();
  await wait(500);
  // A plain object and not an Error: the text shown has to come from the first entry of errors.
  getCustomers.mockRejectedValueOnce({ errors: [{ message: 'Organisation is locked' }] });
  type('xy');
  await wait(501);
  expect(screen.getByText('Organisation is locked')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByText('Amelia Baker')).toBeNull();

  getCustomers.mockResolvedValueOnce(page('Amelia'));
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  // One millisecond is enough, so Refresh repeats the search without the typing delay.
  await wait(1);
  expect(screen.getByText('Amelia Baker')).toBeOnTheScreen();
});

test('a found customer opens upon the customer list, from any tab', async () => {
  getCustomers.mockResolvedValue(page('Amelia'));
  const Dashboard = () => (
    <HeaderComponent title="Dashboard" navigation={useNavigation<never>()} searchAction={jest.fn()} />
  );
  const Stack = createNativeStackNavigator();
  const Tabs = createBottomTabNavigator();
  const Customers = () => (
    <Stack.Navigator>
      <Stack.Screen name="CustomerListing">{() => <Text>the list</Text>}</Stack.Screen>
      <Stack.Screen name="CustomerDetail">
        {({ route }) => <Text>{JSON.stringify(route.params)}</Text>}
      </Stack.Screen>
    </Stack.Navigator>
  );
  render(
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="Dashboard" component={Dashboard} />
        <Tabs.Screen name="Customers" component={Customers} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  openSearch();
  type('a');
  await wait(500);
  fireEvent.press(screen.getByText('Amelia Baker'));
  await wait(1000);
  // Compares the parameters as a whole, so a missing or an additional one fails the test.
  expect(screen.getByText('{"id":"Amelia","title":"Amelia Baker"}')).toBeOnTheScreen();
  // The list is covered by the detail screen, hence the search among hidden elements. Its presence
  // shows that the customer was put on top of the list, so going back leads there.
  expect(screen.getByText('the list', { includeHiddenElements: true })).toBeTruthy();
});
