import { act, renderHook, waitFor } from '@testing-library/react-native';
import type * as React from 'react';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { CustomerSubscriptions, SystemSubscriptions } from '@/api/live';
import { CustomerService } from '@/api/services';
import { setCustomer } from '@/api/services/actions';
import { GraphqlFailure } from '@/platform/graphql';
import { AppStore } from '@/store';
import { useCustomer } from './useCustomer';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof React>('react');
  return { useFocusEffect: (effect: React.EffectCallback) => useEffect(effect, [effect]) };
});

type Answer = NonNullable<Awaited<ReturnType<CustomerService['getCustomer']>>>;

const customer = (id: string): Answer => ({
  id,
  first_name: 'Ada',
  last_name: 'Hart',
  email: 'ada@example.com',
  phone_number: null,
  status: { id: 1, name: 'online', priority: 5 },
  assigned_users: [],
  locations: [],
});
const shown = () => AppStore.getState().customers.customer.data;
const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(Provider, { store: AppStore, children });
const open = (id: string) => renderHook(() => useCustomer(id), { wrapper });
const getCustomer = jest.spyOn(CustomerService.prototype, 'getCustomer');

beforeEach(() => {
  for (const method of [
    'addSubscriptions',
    'addLocationSubscriptions',
    'addDeletionSubscriptions',
  ] as const) {
    jest.spyOn(CustomerSubscriptions.prototype, method).mockImplementation();
  }
  for (const method of [
    'addSubscriptions',
    'addDeleteSystemSubscription',
    'updateSystemSubscription',
  ] as const) {
    jest.spyOn(SystemSubscriptions.prototype, method).mockImplementation();
  }
  AppStore.dispatch(setCustomer(customer('other')));
});

test('the customer of another screen is neither shown nor taken for a deletion', async () => {
  getCustomer.mockResolvedValue(customer('a'));
  const { result } = open('a');
  expect(result.current).toMatchObject({ customer: undefined, absence: undefined });
  await waitFor(() => expect(result.current.customer?.id).toBe('a'));

  await act(async () => AppStore.dispatch(setCustomer(customer('other'))));
  expect(result.current).toMatchObject({ customer: undefined, absence: undefined });
  await act(async () => AppStore.dispatch(setCustomer({ id: 'a' })));
  // What was on the screen stays until the user has been told.
  expect(result.current).toMatchObject({ absence: 'deleted', customer: { id: 'a', first_name: 'Ada' } });

  await act(async () => AppStore.dispatch(setCustomer({ ...customer('a'), email: null })));
  expect(result.current.absence).toBe('withoutEmail');
});

test('an answer that comes after the screen was closed changes nothing', async () => {
  let answer: (record: Answer) => void = () => {};
  getCustomer.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { unmount } = open('a');
  unmount();
  await act(async () => answer(customer('a')));
  expect(shown()?.id).toBe('other');
});

test('an answer that is older than a change does not take it back', async () => {
  getCustomer.mockResolvedValue(customer('a'));
  const { result } = open('a');
  await waitFor(() => expect(result.current.customer?.id).toBe('a'));
  const changed = { ...customer('a'), last_name: 'Bell' };
  getCustomer.mockResolvedValue(changed).mockImplementationOnce(async () => {
    AppStore.dispatch(setCustomer(changed));
    return customer('a');
  });
  await act(() => result.current.load());
  expect(result.current.customer?.last_name).toBe('Bell');
});

test('a failed reading keeps the screen, and the next one clears its message', async () => {
  AppStore.dispatch(setCustomer({}));
  getCustomer.mockRejectedValueOnce(new GraphqlFailure([{ message: 'Network request failed' }]));
  const { result } = open('a');
  await waitFor(() => expect(result.current.error).toBe('Network request failed'));
  expect(result.current.absence).toBeUndefined();

  getCustomer.mockResolvedValue(customer('a'));
  await act(() => result.current.load());
  expect(result.current).toMatchObject({ error: '', absence: undefined, customer: { id: 'a' } });
});
