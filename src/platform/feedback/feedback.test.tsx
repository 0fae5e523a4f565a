import { act, render, screen } from '@testing-library/react-native';
import { Alert, AppState, Platform, ToastAndroid } from 'react-native';
import { FeedbackHost, feedback } from '.';

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a newer toast takes the place of the one on show, for its whole time', () => {
  render(<FeedbackHost />);
  act(() => feedback.toast('Sending failed'));
  wait(1500);
  act(() => feedback.toast('Sent'));
  expect(screen.queryByText('Sending failed')).toBeNull();
  wait(1500);
  screen.getByText('Sent');
  wait(500);
  expect(screen.queryByText('Sent')).toBeNull();
});

test('Android gets only the newest of the toasts that came while it showed one', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const show = jest.spyOn(ToastAndroid, 'show').mockImplementation();
  const shown = () => show.mock.calls.map(([message]) => message);
  feedback.toast('Sending failed');
  wait(100);
  feedback.toast('Sending failed again');
  feedback.toast('Sent');
  expect(shown()).toEqual(['Sending failed']);
  wait(2000);
  expect(shown()).toEqual(['Sending failed', 'Sent']);
  jest.restoreAllMocks();
});

test('"Cancel" is the first button of an alert, as Android draws them in their order', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  feedback.alert('Delete?', undefined, [
    { text: 'Delete', style: 'destructive' },
    { text: 'Cancel', style: 'cancel' },
  ]);
  expect(show.mock.calls[0]?.[2]?.map(({ text }) => text)).toEqual(['Cancel', 'Delete']);
  jest.restoreAllMocks();
});

test('an alert that comes while the app is paused is raised when it is in front again', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const state = AppState.currentState;
  AppState.currentState = 'background';
  feedback.alert('Not sent');
  expect(show).not.toHaveBeenCalled();
  const [, change] = listen.mock.lastCall ?? [];
  change?.('active');
  expect(show).toHaveBeenCalledTimes(1);
  AppState.currentState = state;
  jest.restoreAllMocks();
});
