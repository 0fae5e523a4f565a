import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { setCustomer } from '@/api/services/actions';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { AppStore } from '@/store';
import { EditCustomer } from './EditCustomer';

const amelia = {
  id: 'amelia',
  first_name: 'Amelia',
  last_name: 'Hart',
  email: 'amelia@example.com',
  phone_number: '+1 (713) 555-0001',
  status: { id: 1, name: 'online', priority: 5 },
  assigned_users: null,
};

const Host = ({ onClose }: { onClose: () => void }) => (
  <EditCustomer customer={amelia} {...useAttempt()} onClose={onClose} />
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a late answer closes the form that it belongs to, not one that was opened since', async () => {
  let answer: () => void = () => undefined;
  const sent = jest
    .spyOn(CustomerService.prototype, 'updateCustomerRequest')
    .mockImplementation(
      () =>
        new Promise(
          (resolve) => (answer = () => resolve({ ...amelia, organization_id: 'northwind', locations: null })),
        ),
    );
  const onClose = jest.fn();
  for (const isStillOpen of [true, false]) {
    onClose.mockClear();
    const { unmount } = render(<Host onClose={onClose} />);
    await act(async () => fireEvent.changeText(screen.getByLabelText('First Name'), 'Amy'));
    await act(async () => fireEvent.press(screen.getByText('Save')));
    expect(sent).toHaveBeenLastCalledWith({
      id: 'amelia',
      first_name: 'Amy',
      last_name: 'Hart',
      phone_number: '+1 (713) 555-0001',
    });
    if (!isStillOpen) unmount();
    await act(async () => answer());
    expect(onClose).toHaveBeenCalledTimes(isStillOpen ? 1 : 0);
  }
});

test('a late answer does not take back what a colleague has changed since', async () => {
  AppStore.dispatch(setCustomer(amelia));
  const read = jest.spyOn(CustomerService.prototype, 'getCustomer');
  read.mockResolvedValue({ ...amelia, first_name: 'Emily', locations: [] });
  jest.spyOn(CustomerService.prototype, 'updateCustomerRequest').mockImplementation(async () => {
    // Both changes are pushed before the answer to the first arrives.
    for (const first_name of ['Amy', 'Amelia']) AppStore.dispatch(setCustomer({ ...amelia, first_name }));
    return {} as never;
  });
  render(<Host onClose={jest.fn()} />);
  await act(async () => fireEvent.changeText(screen.getByLabelText('First Name'), 'Amy'));
  await act(async () => fireEvent.press(screen.getByText('Save')));
  const shown = () => AppStore.getState().customers.customer.data?.first_name;
  expect(shown()).toBe('Amelia');
  // Which of them is the newest, only the cloud can tell.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(shown()).toBe('Emily');
});
