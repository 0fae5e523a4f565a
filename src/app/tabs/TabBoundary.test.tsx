import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TabBoundary } from './TabBoundary';

const List = () => <Text>All customers</Text>;
const Detail = (): never => {
  throw new Error('No customer');
};
const Stack = createNativeStackNavigator();
const Customers = () => (
  <Stack.Navigator>
    <Stack.Screen name="List" component={List} />
    <Stack.Screen name="Detail" component={Detail} />
  </Stack.Navigator>
);
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();

test('a screen that cannot be drawn is left for the first one of its tab', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  render(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator screenLayout={TabBoundary}>
        <Tab.Screen name="Dashboard" component={List} />
        <Tab.Screen name="Customers" component={Customers} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Customers', { screen: 'Detail' }));
  await act(async () => fireEvent.press(screen.getByText('Reload')));
  expect(screen.queryByText('Reload')).toBeNull();
  expect(screen.getByText('All customers')).toBeOnTheScreen();
  expect(navigation.getCurrentRoute()?.name).toBe('List');
});
