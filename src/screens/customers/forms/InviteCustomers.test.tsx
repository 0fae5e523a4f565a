import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomerService } from '@/api/services';
import { InviteCustomers } from './InviteCustomers';

test('a double tap invites once', async () => {
  const invite = jest.spyOn(CustomerService.prototype, 'inviteCustomers').mockResolvedValue(true as never);
  const closeWindow = jest.fn();
  render(<InviteCustomers closeWindow={closeWindow} />);
  fireEvent.changeText(screen.getByLabelText('enter email address'), 'ada@home.example');
  const button = screen.getByRole('button');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(invite).toHaveBeenCalledTimes(1);
  expect(closeWindow).toHaveBeenCalledTimes(1);
});
