import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { IntlDateFormatter } from './IntlDateFormatter';

type Screens = { Faults: undefined; Fault: undefined };
const Stack = createNativeStackNavigator<Screens>();
const navigation = createNavigationContainerRef<Screens>();

test('a time keeps up while its screen is in front, and is drawn only when it reads differently', async () => {
  jest.useFakeTimers();
  const drawn = jest.fn();
  const reported = new Date(Date.now() - 118_000);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Faults">
          {() => (
            <Profiler id="time" onRender={drawn}>
              <IntlDateFormatter dateToFormat={reported} />
            </Profiler>
          )}
        </Stack.Screen>
        <Stack.Screen name="Fault">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  expect(screen.getByText('1 minute ago')).toBeOnTheScreen();
  await wait(3);
  expect(screen.getByText('2 minutes ago')).toBeOnTheScreen();
  drawn.mockClear();
  await wait(30);
  expect(drawn.mock.calls.length).toBeLessThan(3);

  await act(async () => navigation.navigate('Fault'));
  drawn.mockClear();
  await wait(120);
  expect(drawn).not.toHaveBeenCalled();
  await act(async () => navigation.goBack());
  expect(screen.getByText('4 minutes ago')).toBeOnTheScreen();
  jest.useRealTimers();
});
