import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { useAttempt } from '@/components/common/useAttempt';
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
    await act(async () => fireEvent.press(screen.getByText('Save')));
    // The number was not edited.
    const { id, first_name, last_name } = amelia;
    expect(sent).toHaveBeenLastCalledWith({ id, first_name, last_name });
    if (!isStillOpen) unmount();
    await act(async () => answer());
    expect(onClose).toHaveBeenCalledTimes(isStillOpen ? 1 : 0);
  }
});
