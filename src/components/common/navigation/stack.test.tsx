/*
 * Checks the router and the touch rest that `stackProps` brings to native stacks. The first test
 * goes back through a stack nested in another, the second asks the router directly without drawing
 * anything, and the third presses a screen that has just opened.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackRouter,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { stackProps } from './stack';

// The last test needs the real hook: if touches came through at once, its first press would
// already count.
jest.unmock('../buttons/useTouchRest');

interface PageProps {
  navigation: { goBack: () => void };
  route: { name: string };
}
const Page = ({ navigation, route }: PageProps) => <Text onPress={navigation.goBack}>{route.name}</Text>;

const Jobs = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const JobStack = () => (
  <Jobs.Navigator {...stackProps}>
    <Jobs.Screen name="List" component={Page} />
    <Jobs.Screen name="Tasks" component={Page} />
  </Jobs.Navigator>
);
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();

test('only the screen in front goes back, also from the first screen of a stack within the stack', async () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator {...stackProps}>
        {['Home', 'System', 'Thermostat'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name="Jobs" component={JobStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // One step at a time builds Home, System, Thermostat and Jobs, with List and Tasks inside Jobs.
  for (const name of ['System', 'Thermostat', 'Jobs', 'Tasks']) {
    await act(async () => navigation.navigate(name));
  }
  const open = () => navigation.getCurrentRoute()?.name;
  // Each screen with the one that going back from it must open. List is the first of its own
  // stack, so leaving it takes the whole of Jobs away and shows Thermostat.
  const expected = { Tasks: 'List', List: 'Thermostat', Thermostat: 'System', System: 'Home' };
  for (const [name, next] of Object.entries(expected)) {
    // The handler is taken before the first press, since its screen may be gone afterwards and
    // could not be found again.
    const { onPress } = screen.getByText(name, { includeHiddenElements: true }).props;
    // Both presses fall into one `act`, as in a double tap: from Tasks they must lead to List, not
    // on to Thermostat.
    await act(async () => {
      onPress();
      onPress();
    });
    expect(open()).toBe(next);
    // A late press from the screen already left must change nothing either.
    await act(async () => onPress());
    expect(open()).toBe(next);
  }

  // With `initial: true` Tasks opens as the first screen of Jobs, with no List beneath it, so
  // going back leads straight to Home.
  await act(async () => navigation.navigate('Jobs', { screen: 'Tasks', initial: true }));
  const { onPress } = screen.getByText('Tasks').props;
  await act(async () => {
    onPress();
    onPress();
  });
  expect(open()).toBe('Home');
});

test('a stack that has not told of its screens yet is left from its first one', () => {
  // JobNavigator carries no nested `state`, so the source `List` cannot be found among the known
  // routes. Going back must still remove JobNavigator.
  const routes = ['Home', 'JobNavigator'].map((name) => ({ key: name, name }));
  const router = stackProps.UNSTABLE_router(StackRouter({}));
  const options = { routeNames: ['Home', 'JobNavigator'], routeParamList: {}, routeGetIdList: {} };
  const state = router.getStateForAction(
    { ...StackRouter({}).getInitialState(options), routes, index: 1 },
    { ...CommonActions.goBack(), source: 'List' },
    options,
  );
  expect(state?.routes).toEqual([routes[0]]);
});

test('the second tap of a double tap does nothing on the screen that the first has opened', async () => {
  const call = jest.fn();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="Customers" component={Page} />
        <Stack.Screen name="Customer">{() => <Text onPress={call}>Call</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Customer'));
  fireEvent.press(screen.getByText('Call'));
  expect(call).not.toHaveBeenCalled();
  // Presses again until the rest is over. The first press that gets through brings the count to 1
  // and ends the waiting.
  await waitFor(() => {
    fireEvent.press(screen.getByText('Call'));
    expect(call).toHaveBeenCalledTimes(1);
  });
});
