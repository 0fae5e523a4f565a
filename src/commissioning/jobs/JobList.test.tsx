/*
 * Renders the job list screen on the real AppStore, with the GraphQL client, the connection, the
 * focus and the option sheet under the tests' control. A test opens the screen, presses what it
 * finds by text or label, and checks both the rows and the requests that reached the client. One
 * answer stands for listing and deleting alike, so a test has to set it before the step that asks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { DELETE_JOB } from '@/api/documents';
import type { SheetOption } from '@/components/common/sheets/useOptionSheet';
import { findFlow } from '@/flow';
import { GraphqlFailure, graphqlClient } from '@/platform/graphql';
import { AppStore } from '@/store';
import { useOnline } from '../useOnline';
import { JobList } from './JobList';

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this variable. It is read at each
 * call of the hook, so a change shows only after a rerender.
 */
let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('../useOnline', () => ({ useOnline: jest.fn() }));
const mockOffer = jest.fn();
jest.mock('@/components/common/sheets/useOptionSheet', () => ({ useOptionSheet: () => mockOffer }));

const job = (id: string, address_1: string) => ({
  id,
  address_1,
  created_at: '2026-03-05T12:00:00Z',
  status: { id: '1', name: 'pending', priority: 1 },
});
const jobs = [job('1', '1204 Heights Blvd'), job('2', '3318 Yupon St')];

const lost = new GraphqlFailure([{ message: 'Network request failed' }]);
const query = jest.spyOn(graphqlClient, 'query');
/**
 * Holds for all later queries until replaced; a mockRejectedValueOnce goes before it for a single
 * query.
 */
const answer = (data: object) => query.mockResolvedValue({ data } as never);
const navigation = { navigate: jest.fn(), goBack: jest.fn() };
const list = () => (
  <Provider store={AppStore}>
    <JobList navigation={navigation as never} route={{} as never} />
  </Provider>
);
/**
 * The empty act lets the first reading settle, so the rows are there when a test goes on.
 */
const open = async () => {
  render(list());
  await act(async () => {});
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * No sheet is drawn here: the options are taken from the latest call of the mock. A text that
 * matches no option presses nothing and raises no error.
 */
const choose = async (address: string, text: string) => {
  await act(async () => fireEvent.press(screen.getByLabelText(new RegExp(`: ${address}`))));
  const options = mockOffer.mock.lastCall?.[0] as SheetOption[];
  await act(async () => options.find((option) => option.text === text)?.onPress());
};

// Clearing forgets calls but keeps implementations, so the defaults are set again for each test.
beforeEach(() => {
  jest.clearAllMocks();
  mockFocused = true;
  jest.mocked(useOnline).mockReturnValue(true);
  answer({ listJobs: { items: jobs } });
});

test('a job opens with its whole record, and is read again on the way back', async () => {
  await open();
  expect(screen.getAllByText('March 5, 2026')).toHaveLength(2);
  await press('3318 Yupon St');
  const [route, { flow }] = navigation.navigate.mock.lastCall;
  expect(route).toBe('JobTasks');
  // toBe asks for the very object that was listed, so the new flow has the whole record and not
  // just its id.
  expect(findFlow(flow)?.getState().job.currentJob).toBe(jobs[1]);

  // The hook announces no change, so losing and regaining the focus takes two rerenders, with the
  // new answer set in between.
  mockFocused = false;
  screen.rerender(list());
  answer({ listJobs: { items: [job('1', '7 Elm St')] } });
  mockFocused = true;
  screen.rerender(list());
  await act(async () => {});
  expect(screen.getByText('7 Elm St')).toBeOnTheScreen();
});

test('a job goes only when the cloud has deleted it', async () => {
  await open();
  await choose('3318 Yupon St', 'Delete Job');
  await press('No');
  // The one query is the first listing; declining sent nothing.
  expect(query).toHaveBeenCalledTimes(1);

  answer({ deleteJob: false });
  await choose('3318 Yupon St', 'Delete Job');
  await press('Yes');
  expect(screen.getByText('Delete Job Failed')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByText('3318 Yupon St')).toBeOnTheScreen();

  // Counting starts anew here: the single query below is the deletion, so the row goes without
  // another listing.
  query.mockClear();
  answer({ deleteJob: true });
  await choose('3318 Yupon St', 'Delete Job');
  await press('Yes');
  expect(query).toHaveBeenLastCalledWith(
    expect.objectContaining({ document: DELETE_JOB, variables: { id: '2' } }),
  );
  expect(screen.queryByText('3318 Yupon St')).toBeNull();
  expect(screen.getByText('1204 Heights Blvd')).toBeOnTheScreen();
  expect(query).toHaveBeenCalledTimes(1);

  // The deletion is left without an answer, and the listing that follows no longer has the job.
  // That counts as deleted, so no failure is shown.
  query.mockRejectedValueOnce(lost);
  answer({ listJobs: { items: [] } });
  await choose('1204 Heights Blvd', 'Delete Job');
  await press('Yes');
  expect(screen.queryByText('Delete Job Failed')).toBeNull();
  expect(screen.queryByText('1204 Heights Blvd')).toBeNull();
});

test('a job that the cloud cannot tell of hides no other, and is not taken for deleted', async () => {
  answer({ listJobs: { items: [null, jobs[0]] } });
  await open();
  expect(screen.getByText('1204 Heights Blvd')).toBeOnTheScreen();

  // The listing after the lost deletion has an entry that is null and could be this very job, so
  // its absence proves nothing and the failure is shown.
  query.mockRejectedValueOnce(lost);
  answer({ listJobs: { items: [null] } });
  await choose('1204 Heights Blvd', 'Delete Job');
  await press('Yes');
  expect(screen.getByText('Delete Job Failed')).toBeOnTheScreen();
});

test('without a connection nothing is asked; with it, a failed reading keeps the list', async () => {
  jest.mocked(useOnline).mockReturnValue(false);
  await open();
  expect(screen.getByText('Network Error')).toBeOnTheScreen();
  expect(query).not.toHaveBeenCalled();

  jest.mocked(useOnline).mockReturnValue(true);
  screen.rerender(list());
  await act(async () => {});
  expect(screen.queryByText('Network Error')).toBeNull();
  expect(screen.getByText('1204 Heights Blvd')).toBeOnTheScreen();

  // A null listing is a failure and not an empty list, which is why the row read earlier must
  // outlast it.
  answer({ listJobs: null });
  mockFocused = false;
  screen.rerender(list());
  mockFocused = true;
  screen.rerender(list());
  await act(async () => {});
  expect(screen.getByText('Fetch jobs failed')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByText('1204 Heights Blvd')).toBeOnTheScreen();
});
