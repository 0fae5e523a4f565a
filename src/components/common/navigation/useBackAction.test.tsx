import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { useBackAction } from './useBackAction';

const pressed: string[] = [];
type Listener = Parameters<typeof BackHandler.addEventListener>[1];
const listeners: Listener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.unshift(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});
const pressBack = () =>
  act(async () => void listeners.some((listener) => listener({} as Parameters<Listener>[0])));

function Editor() {
  useBackAction(() => pressed.push('editor'));
  return null;
}
const Page = () => null;
const Stack = createNativeStackNavigator<{ Home: undefined; Editor: undefined; Page: undefined }>();
const navigation = createNavigationContainerRef<{ Home: undefined; Editor: undefined; Page: undefined }>();

test('the back key runs the action of the screen in focus, and leaves every other screen', async () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Page} />
        <Stack.Screen name="Editor" component={Editor} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Editor'));
  await pressBack();
  expect(pressed).toEqual(['editor']);
  expect(navigation.getCurrentRoute()?.name).toBe('Editor');

  await act(async () => navigation.navigate('Page'));
  await pressBack();
  expect(pressed).toEqual(['editor']);
  expect(navigation.getCurrentRoute()?.name).toBe('Editor');
});
