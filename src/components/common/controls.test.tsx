/*
 * Tests several shared controls through what a user sees and presses: a carousel, a label, a
 * switch, a status and a telephone field. Controls that leave their value to the screen get either
 * a mock, which changes nothing, or a small form that stores what they report.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Images } from '@/constants/images';
import { Label } from './buttons/Label';
import { SwitchView } from './buttons/SwitchView';
import { PhoneField } from './fields/PhoneField';
import { Carousel } from './lists/Carousel';
import { StatusComponent } from './StatusComponent';

const slides = ['First', 'Second', 'Third'].map((title) => ({
  id: title,
  title,
  imageURL: Images.SVGs.Close,
  description: '',
}));

// Starts at the first slide, so Previous has to wrap to the third, and Next has to wrap from there
// back to the first.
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
  // Label is disabled unless told otherwise and then renders a plain View, so no button may be
  // found.
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.press(screen.getByText('Learn more...'));
  // Comparing all calls proves that there was exactly one, with the id as its only argument.
  expect(pressed.mock.calls).toEqual([[7]]);
});

test('a switch reports a toggle and leaves its position to the screen', () => {
  const toggled = jest.fn();
  render(
    <SwitchView name="Quiet mode" isEnabled={false} enableKey="quiet" onSwitchValueChangeKey={toggled} />,
  );
  fireEvent.press(screen.getByText('Quiet mode'));
  expect(toggled.mock.calls).toEqual([['quiet']]);
  // The mock leaves `isEnabled` false, so a switch that moved by itself would fail here.
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test.each([
  ['critical', 'Critical Error'],
  ['online', 'OK'],
])('the status "%s" reads "%s"', (status, label) => {
  render(<StatusComponent status={status} showText />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

// Matching is exact, including case. `toString` stands for names that every plain object inherits,
// which a careless lookup would find.
test.each(['Critical', 'online_thermostat', 'toString', undefined])(
  'the status %s shows nothing',
  (status) => {
    render(<StatusComponent status={status} showText />);
    expect(screen.root).toHaveTextContent('');
  },
);

test.each([
  ['6125550143', '+1 (612) 555-0143'],
  ['1 713 555 0188', '+1 (713) 555-0188'],
  ['+1 713-555-0188', '+1 (713) 555-0188'],
  // Not another number in silence: the form refuses it.
  ['(713) 555-01889', '+1 (713) 555-01889'],
  ['+44 20 7946 0958', '+44 20 7946 0958'],
])('the telephone number %s is taken as %s, typed or pasted, and can be erased', (number, taken) => {
  const Form = () => {
    const [stored, setStored] = useState('');
    return <PhoneField placeholder="Phone Number" value={stored} onChangeText={setStored} />;
  };
  render(<Form />);
  const shown = (): string => screen.getByLabelText('Phone Number').props.value;
  const enter = (text: string) => fireEvent.changeText(screen.getByLabelText('Phone Number'), text);

  // Each key is added to what the field shows by then, which may already have been reformatted, as
  // in real typing.
  for (const key of number) enter(shown() + key);
  expect(shown()).toBe(taken);
  // Bounded by the length, so formatting that puts back an erased character fails the check below
  // instead of looping forever.
  for (let left = taken.length; shown() && left > 0; left--) enter(shown().slice(0, -1));
  expect(shown()).toBe('');
  enter(number);
  expect(shown()).toBe(taken);
});

test('what is corrected within a number stays under the caret, while its value has the usual form', () => {
  // Copied out of the form on each render, so the test can compare the stored value with the text
  // on show.
  let stored = '7135550123';
  const Form = () => {
    const [value, setValue] = useState(stored);
    stored = value;
    return <PhoneField placeholder="Phone Number" value={value} onChangeText={setValue} />;
  };
  render(<Form />);
  const field = screen.getByLabelText('Phone Number');
  // Each pair is the text typed and the value stored. In the first, a digit is gone from the area
  // code: 71, 555 and 0123 regroup as 715, 550 and 123, while the field keeps the text as typed.
  for (const [text, value] of [
    ['+1 (71) 555-0123', '+1 (715) 550-123'],
    ['+1 (7) 555-0123', '+1 (755) 501-23'],
    ['+1 (78) 555-0123', '+1 (785) 550-123'],
    ['+1 (781) 555-0123', '+1 (781) 555-0123'],
    ['+1 (7812) 555-0123', '+1 (781) 255-50123'],
  ]) {
    fireEvent.changeText(field, text);
    expect([field.props.value, stored]).toEqual([text, value]);
  }
  // Leaving the field ends the correction, so the stored form replaces the typed text.
  fireEvent(field, 'blur');
  expect(field).toHaveProp('value', '+1 (781) 255-50123');
});
