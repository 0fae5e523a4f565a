import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCustomer, setLoggedInUser } from '@/api/services/actions';
import { connectToCloud } from '@/api/testing';
import { Cache } from '@/platform/graphql';
import type { CustomerStack } from '@/routes/customers';
import { AppStore } from '@/store';
import type { RunningCloud } from '../../../../dev/cloud';
import { people, tokenFor } from '../../../../dev/cloud/testClient';
import { CustomerListing } from './CustomerListing';

const Stack = createNativeStackNavigator<CustomerStack>();
const navigation = createNavigationContainerRef<CustomerStack>();
let cloud: RunningCloud;

beforeAll(async () => {
  cloud = await connectToCloud();
  Cache.setItem('federatedInfo', { token: tokenFor(people.owner) });
  AppStore.dispatch(
    setLoggedInUser({
      userPreference: { isvalid: true, organization_id: 'organization-northwind', user_id: 'user-owner' },
    }),
  );
});

afterAll(async () => {
  Cache.setItem('federatedInfo', {});
  await cloud.close();
});

const selectedTab = () => screen.getByRole('tab', { selected: true });
const listed = () => AppStore.getState().customers.customerList;

async function open(showInvitedCustomers = false) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="CustomerListing"
          component={CustomerListing}
          initialParams={{ showInvitedCustomers }}
        />
        <Stack.Screen name="CustomerDetail">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ({ children }) => <Provider store={AppStore}>{children}</Provider> },
  );
  await waitFor(() => expect(listed()).not.toHaveLength(0));
  await waitFor(() => expect(cloud.subscriptionCount).toBe(9));
}

test('the invitations open when they are asked for, and the customers the next time', async () => {
  await open(true);
  expect(selectedTab()).toHaveTextContent('Invited Customers');
  await act(async () => navigation.navigate('CustomerDetail', { id: '1', title: '' }));
  await waitFor(() => expect(cloud.subscriptionCount).toBe(0));
  await act(async () => navigation.goBack());
  expect(selectedTab()).toHaveTextContent('Active Customers');
});

test('a row follows the customer that is open above the list', async () => {
  await open();
  const [first, second] = listed();
  if (!first) throw new Error('The list is empty');
  await act(async () => AppStore.dispatch(setCustomer({ id: first.id, first_name: 'Zoe' })));
  expect(listed()[0]).toEqual({ ...first, first_name: 'Zoe' });
  await act(async () => AppStore.dispatch(setCustomer({ id: first.id })));
  expect(listed()[0]).toEqual(second);
});
