import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { AssignUsers } from './AssignUsers';

const technician = (first_name: string, last_name: string) => ({
  id: first_name.toLowerCase(),
  first_name,
  last_name,
  email: `${first_name}@example.com`,
  phone_number: null,
});
const rita = technician('Rita', 'Moreno');
const malik = technician('Malik', 'Jones');
const sven = technician('Sven', 'Aalto');

const assign = jest.spyOn(CustomerService.prototype, 'assignUsersToCustomer');
const readAssigned = jest.spyOn(CustomerService.prototype, 'getUsersAssignedToCustomer');

const tap = (name: string) =>
  act(async () => void fireEvent.press(screen.getByText(name, { includeHiddenElements: true })));
const open = async (assignedUsers: (typeof rita)[]) => {
  render(<AssignUsers customerId="amelia" assignedUsers={assignedUsers} canAssign />);
  await act(async () => fireEvent.press(screen.getByLabelText('Add')));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest
    .spyOn(CustomerService.prototype, 'getUsersToAssignCustomer')
    .mockResolvedValue({ data: { getUsersToAssignCustomer: [rita, malik, sven] } } as never);
});

test('a tap that comes before the last change is saved does not take that back', async () => {
  let answer = () => {};
  readAssigned.mockResolvedValue({ id: 'amelia', assigned_users: [] });
  assign.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve({ id: 'amelia' } as never))));
  await open([]);
  for (const name of ['Rita Moreno', 'Malik Jones']) await tap(name);
  expect(assign.mock.calls).toEqual([['amelia', ['rita']]]);

  // Nor does one on the same screen, left and opened again meanwhile.
  screen.unmount();
  await open([]);
  await tap('Malik Jones');
  expect(assign).toHaveBeenCalledTimes(1);
  readAssigned.mockResolvedValue({ id: 'amelia', assigned_users: [rita] });
  assign.mockResolvedValue({ id: 'amelia' } as never);
  await act(async () => answer());
  expect(assign).toHaveBeenLastCalledWith('amelia', ['rita', 'malik']);
});

test('what a colleague has assigned stays, though it is not shown yet', async () => {
  readAssigned.mockResolvedValue({ id: 'amelia', assigned_users: [rita, sven] });
  assign.mockResolvedValue({ id: 'amelia' } as never);
  await open([rita]);
  await tap('Malik Jones');
  await act(async () => fireEvent.press(screen.getByLabelText('Delete Rita Moreno')));
  expect(assign.mock.calls).toEqual([
    ['amelia', ['rita', 'sven', 'malik']],
    ['amelia', ['sven']],
  ]);
});
