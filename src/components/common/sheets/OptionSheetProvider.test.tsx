import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActionSheetIOS, Platform, Text } from 'react-native';
import { openPastSheets } from '@/platform/openSheets';
import { OptionSheetProvider } from './OptionSheetProvider';
import { useOptionSheet } from './useOptionSheet';

jest.unmock('../buttons/useTouchRest');

const edit = jest.fn();
const remove = jest.fn();

function Menu() {
  const showOptions = useOptionSheet();
  const options = [
    { text: 'Edit', onPress: edit },
    { text: 'Delete', onPress: remove, destructive: true },
  ];
  return <Text onPress={() => showOptions(options)}>More</Text>;
}

const openMenu = () => {
  render(
    <OptionSheetProvider>
      <Menu />
    </OptionSheetProvider>,
  );
  fireEvent.press(screen.getByText('More'));
};
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['Delete', 1],
  ['Cancel', 0],
])('"%s" closes the options, but not as the second tap of a double tap', async (choice, removals) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  openMenu();
  fireEvent.press(screen.getByText(choice));
  expect(screen.getByText(choice)).toBeOnTheScreen();
  await wait(500);
  fireEvent.press(screen.getByText(choice));
  expect(screen.queryByText(choice)).toBeNull();
  expect(remove).toHaveBeenCalledTimes(removals);
  expect(edit).not.toHaveBeenCalled();
});

test.each(['android', 'ios'] as const)('what opens by itself closes the options first on %s', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
  const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockImplementation();
  openMenu();
  const open = jest.fn();
  act(() => openPastSheets(open));
  await wait(0);
  expect(open).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete')).toBeNull();
  expect(dismiss).toHaveBeenCalledTimes(os === 'ios' ? 1 : 0);

  fireEvent.press(screen.getByText('More'));
  if (os === 'ios') act(() => show.mock.lastCall?.[1](1));
  else {
    await wait(500);
    fireEvent.press(screen.getByText('Delete'));
  }
  expect(remove).toHaveBeenCalledTimes(1);
});

test('options that iOS could not show keep none from opening later', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
  openMenu();
  fireEvent.press(screen.getByText('More'));
  expect(show).toHaveBeenCalledTimes(1);
  await wait(2000);
  fireEvent.press(screen.getByText('More'));
  expect(show).toHaveBeenCalledTimes(2);
});
