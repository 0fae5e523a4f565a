import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OptionSheetProvider } from './OptionSheetProvider';
import { useOptionSheet } from './useOptionSheet';

jest.unmock('./useTouchRest');
jest.mock('@expo/react-native-action-sheet', () => ({
  ActionSheetProvider: ({ children }: { children: unknown }) => children,
  useActionSheet: () => ({ showActionSheetWithOptions: () => undefined }),
}));

test('a sheet that has just opened takes no second tap', async () => {
  const taps = jest.fn();
  function Menu() {
    const showOptions = useOptionSheet();
    return (
      <Text
        onPress={() => {
          taps();
          showOptions([{ text: 'Edit', onPress: jest.fn() }]);
        }}
      >
        More
      </Text>
    );
  }
  render(
    <OptionSheetProvider>
      <Menu />
    </OptionSheetProvider>,
  );
  const tap = () => fireEvent.press(screen.getByText('More', { includeHiddenElements: true }));
  await waitFor(() => {
    tap();
    expect(taps).toHaveBeenCalledTimes(1);
  });
  tap();
  expect(taps).toHaveBeenCalledTimes(1);
});
