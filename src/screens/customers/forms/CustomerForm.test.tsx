import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerForm } from './CustomerForm';

const amelia = {
  first_name: 'Amelia',
  last_name: 'Hart',
  email: 'amelia@example.com',
  phone_number: '+1 (713) 555-0001',
};
const onSubmit = jest.fn();
let submit: () => Promise<void>;

const form = (customer?: Parameters<typeof CustomerForm>[0]['customer']) => (
  <CustomerForm customer={customer} onFormSubmit={onSubmit} bindSubmitForm={(bound) => (submit = bound)} />
);
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['+1 (713) 555-0001', '+1 (713) 555-0001'],
  ['7135550001', '+1 (713) 555-0001'],
  ['17135550001', '+1 (713) 555-0001'],
  ['555-0001', '555-0001'],
  ['713 555 0001 ext. 12', '713 555 0001 ext. 12'],
  ['+44 20 7946 0958', '+44 20 7946 0958'],
  ['+47 12 34 56 78', '+47 12 34 56 78'],
])('the stored number %s is shown as %s, and not touched by another name', async (phone_number, shown) => {
  render(form({ ...amelia, phone_number }));
  expect(screen.getByDisplayValue(shown)).toBeOnTheScreen();
  await type('First Name', 'Amy');
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...amelia, first_name: 'Amy', phone_number });
});

test.each([
  ['+1 (713) 555-0001', '+1 (713) 555-000', undefined],
  ['', '713.555.0002', '+1 (713) 555-0002'],
  ['', '+44 20 7946 0959', '+44 20 7946 0959'],
  ['+44 20 7946 0958', '+44 20 7946 0959', '+44 20 7946 0959'],
  ['713 555 0001 ext. 12', '713 555 0001 ext. 13', '713 555 0001 ext. 13'],
])('the number "%s", typed over with "%s", is sent as %s', async (phone_number, typed, sent) => {
  render(form({ ...amelia, phone_number }));
  await type('Phone Number', typed);
  await act(() => submit());
  if (sent) expect(onSubmit).toHaveBeenCalledWith({ ...amelia, phone_number: sent });
  else expect(onSubmit).not.toHaveBeenCalled();
});

test.each([
  ['First Name', '  ', 'First Name is not valid'],
  ['Last Name', '', 'Last Name is not valid'],
  ['Email', '', 'Email is required'],
  ['Email', 'nora@', 'Invalid email'],
  ['Phone Number', '713555000', 'Enter a valid phone number'],
])('%s "%s" is refused beside the field', async (field, text, message) => {
  render(form());
  await type('First Name', 'Nora');
  await type('Last Name', 'Fitzgerald');
  await type('Email', 'nora@example.com');
  await type('Phone Number', '7135550002');
  await type(field, text);
  await act(() => submit());
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(onSubmit).not.toHaveBeenCalled();
});

test("another user's change fills the fields that were left alone and keeps what was typed", async () => {
  render(form(amelia));
  expect(screen.getByLabelText('Email').props.editable).toBe(false);
  await type('Last Name', 'Hart-Bell');
  await act(async () => screen.rerender(form({ ...amelia, first_name: 'Amy', last_name: 'Harte' })));
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...amelia, first_name: 'Amy', last_name: 'Hart-Bell' });
});
