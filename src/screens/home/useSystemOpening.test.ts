import { act, renderHook } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { useSystemOpening } from './useSystemOpening';

const customer = {
  id: 'c',
  first_name: 'Amelia',
  last_name: 'Hart',
  locations: [{ id: 'l', home_sold: false, systems: [{ id: 's' }] }],
};
const reference = { customer_id: 'c', system_id: 's' };

/** The screens that are stacked when a row is touched. */
async function opened({ locations = customer.locations, isFocused = true } = {}) {
  jest.spyOn(CustomerService.prototype, 'getCustomer').mockResolvedValue({ ...customer, locations } as never);
  const navigate = jest.fn();
  const tabs = { navigate, getState: () => ({ routes: [] }) };
  const navigation = { getParent: () => tabs, isFocused: () => isFocused } as never;
  const { result } = renderHook(() => useSystemOpening(navigation));
  await act(async () => result.current.openSystem(reference, 'f'));
  const [, params] = navigate.mock.calls[0] ?? [];
  return params?.state.routes.map(({ name }: { name: string }) => name);
}

test('a fault opens above its system, and a system that is gone leaves the customer', async () => {
  const below = ['CustomerListing', 'CustomerDetail'];
  expect(await opened()).toEqual([...below, 'SystemDetail', 'FaultDetails']);
  expect(await opened({ locations: [] })).toEqual(below);
});

test('whoever has gone on to another tab is not called back', async () => {
  expect(await opened({ isFocused: false })).toBeUndefined();
});
