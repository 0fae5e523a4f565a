import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  NavigationContainer,
  type NavigationState,
  createNavigationContainerRef,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { CustomerService, JobsService } from '@/api/services';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { GraphqlFailure } from '@/platform/graphql';
import { addSheet } from '@/platform/openSheets';
import type { NoticeData } from '@/platform/push';
import { useNoticeRouting } from './useNoticeRouting';

// The Tools tab and its first screen share their name.
jest.spyOn(console, 'warn').mockImplementation();

const getCustomer = jest.spyOn(CustomerService.prototype, 'getCustomer');
const getJobs = jest.spyOn(JobsService.prototype, 'getJobs');

const Nothing = () => null;
const stackOf = (...names: string[]) => {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={name === 'CloudCommissioningJobsNavigator' ? Jobs : Nothing}
        />
      ))}
    </Stack.Navigator>
  );
};
const Jobs = stackOf('JobList', 'JobTasks', 'RunSystemTest');
const Customers = stackOf(
  'CustomerListing',
  'CustomerDetail',
  'SystemDetail',
  'FaultDetails',
  'CustomerInformation',
);
const Tools = stackOf('ToolsScreen', 'SystemProfileSetting', 'CloudCommissioningJobsNavigator');
const Tab = createBottomTabNavigator();

const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
let openNotice: (notice: NoticeData) => void;

function App({ user }: { user?: string }) {
  const routing = useNoticeRouting(user);
  openNotice = (notice) => routing.openNotice(notice, 'ada');
  if (!user) return null;
  return (
    <NavigationContainer ref={navigation} onReady={() => routing.navigationStackReady(navigation as never)}>
      <Tab.Navigator>
        <Tab.Screen name="Dashboard" component={Nothing} />
        <Tab.Screen name="Customers" component={Customers} />
        <Tab.Screen name="ToolsScreen" component={Tools} />
      </Tab.Navigator>
    </NavigationContainer>
  );
}

/** The routes of the stack that is open, each with the identifier that it was given. */
function openScreens(): string[] {
  let state = navigation.getRootState() as NavigationState | undefined;
  const names: string[] = [];
  while (state) {
    const route: NavigationState['routes'][number] | undefined = state.routes[state.index];
    if (state.type === 'stack') {
      names.push(...state.routes.map(({ name, params }) => [name, ...ids(params)].join(' ')));
    }
    state = route?.state as NavigationState | undefined;
  }
  return names;
}
const ids = (params: object = {}) =>
  Object.entries(params).flatMap(([key, value]) => (/^(id|faultId)$/.test(key) ? [String(value)] : []));

const customer = (id: string) => ({ id, locations: [{ systems: [{ id: `system of ${id}` }] }] }) as never;
const fault = (id: string) => ({
  customerId: id,
  systemId: `system of ${id}`,
  faultDetailId: `fault of ${id}`,
});
const stackFor = (id: string) => [
  'CustomerListing',
  `CustomerDetail ${id}`,
  'SystemDetail',
  `FaultDetails fault of ${id}`,
];

const settle = () => act(() => new Promise(setImmediate));
const open = async (notice: NoticeData) => {
  act(() => openNotice(notice));
  await settle();
};

test('the newest of two notices counts, however late the first is read', async () => {
  let answerFirst: (found: never) => void = () => undefined;
  getCustomer
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce(customer('B'));
  render(<App user="ada" />);
  await open(fault('A'));
  await open(fault('B'));
  expect(openScreens()).toEqual(stackFor('B'));
  answerFirst(customer('A'));
  await settle();
  expect(openScreens()).toEqual(stackFor('B'));

  getCustomer.mockResolvedValueOnce(customer('C'));
  await open(fault('C'));
  expect(openScreens()).toEqual(stackFor('C'));
});

test('a notice waits for the tabs and is not opened again by the next sign-in', async () => {
  getCustomer.mockClear().mockResolvedValue(customer('A'));
  const { rerender } = render(<App />);
  await open(fault('A'));
  expect(getCustomer).not.toHaveBeenCalled();
  rerender(<App user="ada" />);
  await settle();
  expect(openScreens()).toEqual(stackFor('A'));
  rerender(<App />);
  rerender(<App user="ada" />);
  await settle();
  expect(getCustomer).toHaveBeenCalledTimes(1);
});

test('a notice never reaches the next user', async () => {
  getCustomer.mockClear();
  const { rerender } = render(<App />);
  await open(fault('A'));
  rerender(<App user="ben" />);
  await settle();
  rerender(<App user="ada" />);
  await settle();
  expect(getCustomer).not.toHaveBeenCalled();
});

const jobs = 'CloudCommissioningJobsNavigator';
const tasks = [jobs, 'JobList', 'JobTasks'];

test.each([
  ['another tab', [], ['ToolsScreen', ...tasks]],
  ['the first screen of the tab', [['ToolsScreen']], ['ToolsScreen', ...tasks]],
  [
    'a profile that is edited',
    [['ToolsScreen', { screen: 'SystemProfileSetting', initial: false }]],
    ['ToolsScreen', 'SystemProfileSetting', ...tasks],
  ],
  [
    "another job's tasks",
    [['ToolsScreen', { screen: jobs, initial: false }], ['JobTasks']],
    ['ToolsScreen', ...tasks],
  ],
  [
    "another job's step",
    [['ToolsScreen', { screen: jobs, initial: false }], ['JobTasks'], ['RunSystemTest']],
    ['ToolsScreen', ...tasks, 'RunSystemTest', 'JobTasks'],
  ],
] as const)("a job's tasks open from %s, and nothing half-open is lost", async (_from, way, expected) => {
  getJobs.mockResolvedValue({ items: [{ id: 'job' }] } as never);
  render(<App user="ada" />);
  for (const [name, params] of way) await act(async () => navigation.navigate(name, params));
  await open({ jobId: 'job' });
  expect(openScreens()).toEqual(expected);
});

test('a report that is being made is shown, and goes only when the user says so', async () => {
  const ask = jest.spyOn(feedback, 'alert').mockImplementation();
  getCustomer.mockResolvedValue(customer('A'));
  render(<App user="ada" />);
  await act(async () => navigation.navigate('Customers', { screen: 'CustomerInformation', initial: false }));
  await act(async () => navigation.navigate('Dashboard'));
  await open(fault('A'));
  expect(openScreens()).toEqual(['CustomerListing', 'CustomerInformation']);
  await act(async () => ask.mock.lastCall?.[2]?.find(({ text }) => text === 'Leave')?.onPress?.());
  expect(openScreens()).toEqual(stackFor('A'));
  ask.mockRestore();
});

test('a notice that cannot be read says so, and is dropped', async () => {
  const toast = jest.spyOn(feedback, 'toast').mockImplementation();
  const shown = async () => {
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    return toast.mock.lastCall?.[0];
  };
  getJobs.mockResolvedValue({ items: [] } as never);
  render(<App user="ada" />);
  await open({ jobId: 'unknown' });
  expect(await shown()).toBe('This job is no longer there.');

  getCustomer.mockClear().mockRejectedValue(new GraphqlFailure([{ message: 'Customer not found' }]));
  await open(fault('foreign'));
  expect(await shown()).toBe('Customer not found');

  jest.useFakeTimers();
  getCustomer.mockRejectedValue(new GraphqlFailure([{ message: 'Network request failed' }]));
  act(() => openNotice(fault('A')));
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(toast).toHaveBeenLastCalledWith(StringConstants.Errors.InternetError, 'long');
  getCustomer.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(getCustomer).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a notice opens once all sheets are left, beneath an alert, and not when the user would rather stay', async () => {
  const pass = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const press = async (answer: string) => {
    ask.mock.lastCall?.[2]?.find(({ text }) => text === answer)?.onPress?.();
    await pass();
  };
  getCustomer.mockResolvedValue(customer('A'));
  render(<App user="ada" />);
  const openForm = () => {
    const end: () => void = addSheet(() => askBeforeLoss(true, end));
    return end;
  };
  const endForm = openForm();
  const endOptions: () => void = addSheet(() => endOptions());
  await open(fault('A'));
  await pass();
  await press('Cancel');
  endForm();
  await pass();
  expect(openScreens()).toEqual([]);

  openForm();
  await open(fault('A'));
  await press('Leave');
  expect(openScreens()).toEqual(stackFor('A'));

  feedback.alert('Delete?');
  getCustomer.mockResolvedValue(customer('B'));
  await open(fault('B'));
  expect(openScreens()).toEqual(stackFor('B'));
});
