/*
 * Checks the padding that AboveKeyboard adds on Android, using keyboard events sent by hand and a
 * faked window measurement.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

test("content ends where Android's keyboard begins, wherever in the window it lies", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let height = 600;
  // The view starts at 100, so with a height of 600 it ends at 700.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(0, 100, 400, height));
  render(
    <AboveKeyboard testID="page">
      <Text>A form</Text>
    </AboveKeyboard>,
  );
  const page = screen.getByTestId('page');
  const showKeyboard = (screenY: number) =>
    act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));

  showKeyboard(450);
  // 700 less the keyboard's top at 450 leaves 250 hidden.
  expect(page).toHaveStyle({ paddingBottom: 250 });
  // The buttons below have risen above the keyboard and taken a part of the page with them.
  height = 300;
  fireEvent(page, 'layout');
  // The view now ends at 400, above the keyboard, and the negative difference is cut to 0.
  expect(page).toHaveStyle({ paddingBottom: 0 });
  height = 600;
  showKeyboard(500);
  expect(page).toHaveStyle({ paddingBottom: 200 });
  act(() => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { screenY: 736 } }));
  expect(page).toHaveStyle({ paddingBottom: 0 });
});
