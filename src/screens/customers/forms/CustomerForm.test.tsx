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
  ['as the form writes it', amelia.phone_number],
  ['as ten digits', '7135550001'],
  ['with the country in front', '17135550001'],
])('a phone number stored %s is shown and sent in the one form', async (_case, phone_number) => {
  render(form({ ...amelia, phone_number }));
  expect(screen.getByDisplayValue(amelia.phone_number)).toBeOnTheScreen();
  await act(() => submit());
  expect(onSubmit).toHaveBeenCalledWith(amelia);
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
