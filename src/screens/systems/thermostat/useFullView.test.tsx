import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { screenOrientation } from '@/platform/screenOrientation';
import { ThemeProvider, defaultThemeId } from '@/theme';
import { useFullView } from './useFullView';

jest.mock('@/platform/screenOrientation', () => ({
  screenOrientation: {
    lockToPortrait: jest.fn().mockResolvedValue(undefined),
    lockToLandscape: jest.fn().mockResolvedValue(undefined),
  },
}));
const { lockToPortrait, lockToLandscape } = screenOrientation;

const Chart = () => <Text onPress={useFullView().enter}>Expand</Text>;
const Nothing = () => null;
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef<{ Customers: undefined; Tools: undefined }>();

test('a chart lies on its side only while it is in front', async () => {
  render(
    <ThemeProvider initialThemeId={defaultThemeId}>
      <NavigationContainer ref={navigation}>
        <Tab.Navigator>
          <Tab.Screen name="Customers" component={Chart} />
          <Tab.Screen name="Tools" component={Nothing} />
        </Tab.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
  await act(async () => fireEvent.press(screen.getByText('Expand')));
  expect(lockToLandscape).toHaveBeenCalledTimes(1);
  expect(lockToPortrait).not.toHaveBeenCalled();

  await act(async () => navigation.navigate('Tools'));
  expect(lockToPortrait).toHaveBeenCalledTimes(1);

  await act(async () => navigation.navigate('Customers'));
  expect(lockToLandscape).toHaveBeenCalledTimes(2);
});
