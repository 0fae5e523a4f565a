import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Images } from '@/constants/images';
import { Carousel } from './Carousel';
import { Label } from './Label';
import { PhoneField } from './PhoneField';
import { StatusComponent } from './StatusComponent';
import { SwitchView } from './SwitchView';

const slides = ['First', 'Second', 'Third'].map((title) => ({
  id: title,
  title,
  imageURL: Images.SVGs.Close,
  description: '',
}));

test('the carousel turns round and round', () => {
  render(<Carousel data={slides} />);
  fireEvent.press(screen.getByLabelText('Previous'));
  expect(screen.getByText('Third')).toBeOnTheScreen();
  expect(screen.getByText('3 of 3')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Next'));
  expect(screen.getByText('First')).toBeOnTheScreen();
});

test("a label's trailing text can be pressed while the label itself cannot", () => {
  const pressed = jest.fn();
  render(
    <Label
      id={7}
      text="Access is awaited. "
      trailingText="Learn more..."
      onTrailingTextPressDisabled={false}
      onTrailingTextPress={pressed}
    />,
  );
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.press(screen.getByText('Learn more...'));
  expect(pressed.mock.calls).toEqual([[7]]);
});

test('a switch reports a toggle and leaves its position to the screen', () => {
  const toggled = jest.fn();
  render(
    <SwitchView name="Quiet mode" isEnabled={false} enableKey="quiet" onSwitchValueChangeKey={toggled} />,
  );
  fireEvent.press(screen.getByText('Quiet mode'));
  expect(toggled.mock.calls).toEqual([['quiet']]);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test.each([
  ['critical', 'Critical Error'],
  ['online', 'OK'],
])('the status "%s" reads "%s"', (status, label) => {
  render(<StatusComponent status={status} showText />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test.each(['Critical', 'online_thermostat', 'toString', undefined])(
  'the status %s shows nothing',
  (status) => {
    render(<StatusComponent status={status} showText />);
    expect(screen.root).toHaveTextContent('');
  },
);

test('a telephone number takes its form while it is typed, pasted and erased', () => {
  const Form = () => {
    const [digits, setDigits] = useState('');
    return <PhoneField placeholder="Phone Number" value={digits} onChangeText={setDigits} />;
  };
  render(<Form />);
  const field = () => screen.getByLabelText('Phone Number');
  const cases = [
    ['6', '+1 (6'],
    ['+1 (612555', '+1 (612) 555'],
    ['+1 (612) 5550143', '+1 (612) 555-0143'],
    ['+1 (612) 555-01439', '+1 (612) 555-0143'],
    ['+1 (612) ', '+1 (612'],
    ['+1 (', ''],
    ['1-612-555-0143', '+1 (612) 555-0143'],
  ] as const;
  for (const [typed, shown] of cases) {
    fireEvent.changeText(field(), typed);
    expect(field().props.value).toBe(shown);
  }
});
