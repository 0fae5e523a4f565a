import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { AssignUsers } from './AssignUsers';

const rita = { id: 'rita', first_name: 'Rita', last_name: 'Moreno', email: 'rita@example.com' };
const malik = { id: 'malik', first_name: 'Malik', last_name: 'Jones', email: 'malik@example.com' };

test('a tap that comes before the last change is saved does not take that back', async () => {
  jest
    .spyOn(CustomerService.prototype, 'getUsersToAssignCustomer')
    .mockResolvedValue({ data: { getUsersToAssignCustomer: [rita, malik] } } as never);
  const assign = jest
    .spyOn(CustomerService.prototype, 'assignUsersToCustomer')
    .mockReturnValue(new Promise(() => {}));
  render(<AssignUsers customerId="amelia" assignedUsers={[]} canAssign />);
  await act(async () => fireEvent.press(screen.getByLabelText('Add')));
  for (const name of ['Rita Moreno', 'Malik Jones']) {
    await act(async () => void fireEvent.press(screen.getByText(name, { includeHiddenElements: true })));
  }
  expect(assign.mock.calls).toEqual([['amelia', ['rita']]]);
});
