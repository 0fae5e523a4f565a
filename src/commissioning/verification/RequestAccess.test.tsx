/*
 * Runs the screen against a faked clock, focus and network, and counts what it sends. The mocked
 * query answers both the request for access and the question for its status, while the mocked
 * stream only records subscribing and unsubscribing. Spies and focus are shared by the tests, so
 * the second one resets them before it renders.
 */
import { act, render, screen } from '@testing-library/react-native';
import { GET_JOB_THERMOSTAT_REMOTE_ACCESS, REQUEST_REMOTE_ACCESS } from '@/api/documents';
import { testFlow } from '@/flow/testing';
import { graphqlClient } from '@/platform/graphql';
import { RequestAccess } from './RequestAccess';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockFocused = true;
const mockNavigation = { popTo: jest.fn(), dispatch: jest.fn(), setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocused,
  useNavigation: () => mockNavigation,
  useFocusEffect: () => {},
}));

jest.useFakeTimers();
const query = jest.spyOn(graphqlClient, 'query');
const unsubscribe = jest.fn();
const subscribe = jest.fn(() => ({ unsubscribe }));
jest.spyOn(graphqlClient, 'stream').mockReturnValue({ subscribe });

const page = () => <RequestAccess navigation={mockNavigation as never} route={{} as never} />;
/**
 * The mocked hook tells nobody of a change, so the page is drawn again to read the new value.
 */
const focus = (isFocused: boolean) => {
  mockFocused = isFocused;
  screen.rerender(page());
};
/**
 * The async variant also lets pending promises settle, so pass(0) is enough for an answer to reach
 * the screen.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const sent = (wanted: string) => query.mock.calls.filter(([{ document }]) => document === wanted).length;

it('asks once, and waits only while the user sees it', async () => {
  let status = 'Waiting';
  query.mockImplementation((async () => ({
    data: { setRemoteAccess: true, getRemoteAccessStatus: { remote_access_status: status } },
  })) as never);

  render(page(), testFlow());
  // One second in view is too short for the request: nothing has gone out a minute after leaving.
  await pass(1);
  focus(false);
  await pass(60);
  expect(query).not.toHaveBeenCalled();

  focus(true);
  await pass(2);
  expect(sent(REQUEST_REMOTE_ACCESS)).toBe(1);
  expect(subscribe).toHaveBeenCalledTimes(1);
  focus(false);
  await pass(600);
  expect(unsubscribe).toHaveBeenCalledTimes(1);
  expect(sent(GET_JOB_THERMOSTAT_REMOTE_ACCESS)).toBe(0);

  // The mock reads this variable at each call, so later answers carry the new status.
  status = 'NoAccess';
  focus(true);
  await pass(0);
  expect(screen.getByText(/customer decline/)).toBeOnTheScreen();
  expect(sent(REQUEST_REMOTE_ACCESS)).toBe(1);
});

it('goes on asking for the answer when the clock of the phone is set back', async () => {
  mockFocused = true;
  query.mockClear();
  query.mockImplementation((async () => ({
    data: { setRemoteAccess: true, getRemoteAccessStatus: { remote_access_status: 'Waiting' } },
  })) as never);
  render(page(), testFlow());
  await pass(3);
  focus(false);
  // One hour back, set while the screen is out of focus; the next 20 seconds must still bring
  // exactly one status query.
  jest.setSystemTime(Date.now() - 3_600_000);
  focus(true);
  await pass(20);
  expect(sent(GET_JOB_THERMOSTAT_REMOTE_ACCESS)).toBe(1);
});
