/*
 * Renders form fields and list rows and drives them as a user would, by focus, typing and presses.
 * The checks look at what is on the screen, at props that reach the text input and at calls to
 * mocked handlers. Platform, AppState and the timers are shared by the tests, so a test that
 * changes one puts it back at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { useForm } from 'react-hook-form';
import { AccessibilityInfo, AppState, Platform, type TextInput } from 'react-native';
import { kitLabels } from '../kitLabels';
import { ListRow } from '../lists/ListRow';
import { SwipeableRow } from '../lists/SwipeableRow';
import { PasswordField } from './PasswordField';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { useFormField } from './useFormField';

test('a form field shows its message once it was left, and a phone says it', async () => {
  const Form = () => {
    const { control } = useForm({ defaultValues: { city: '' }, mode: 'onTouched' });
    const city = useFormField({ control, name: 'city', rules: { required: 'City is required' } });
    return <TextField placeholder="City" {...city} />;
  };
  render(<Form />);
  const field = screen.getByLabelText('City');
  // In the onTouched mode the first check of a value comes with the blur, so focus alone must
  // leave the empty city without a message.
  await act(async () => fireEvent(field, 'focus'));
  expect(screen.queryByText('City is required')).toBeNull();
  await act(async () => fireEvent(field, 'blur'));
  expect(screen.getByText('City is required')).toBeOnTheScreen();
  // Comparing the whole list of calls also shows that the message was spoken once, not again with
  // each render.
  expect(jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls).toEqual([
    ['City is required', { queue: true }],
  ]);
  // After the first blur each change is checked at once, so the message goes without a second
  // blur.
  await act(async () => fireEvent.changeText(field, 'Duluth'));
  expect(screen.queryByText('City is required')).toBeNull();
});

test("a field that takes the focus by itself asks for Android's keyboard once its sheet has opened", () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  const field = createRef<TextInput>();
  render(<TextField placeholder="City" autoFocus ref={field} />);
  // Set up after the render, so it counts just the focus calls that the timers bring later.
  const focus = jest.spyOn(field.current as TextInput, 'focus');
  expect(screen.getByLabelText('City')).toHaveProp('autoFocus', false);
  act(() => jest.advanceTimersByTime(1000));
  expect(focus).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a password that is looked at is hidden while the app is left', () => {
  const { currentState } = AppState;
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<PasswordField placeholder="Password" value="secret" />);
  fireEvent.press(screen.getByLabelText(kitLabels.showPassword));
  for (const [state, isHidden] of [
    ['inactive', true],
    ['background', true],
    ['active', false],
  ] as const) {
    // Has to change before the listeners are told, because PasswordField reads the state from
    // AppState and ignores what the event carries.
    AppState.currentState = state;
    act(() => listen.mock.calls.forEach(([, tell]) => tell(state)));
    // The last round, active, expects the text in view again without another press: the choice to
    // show it outlives the absence.
    expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', isHidden);
  }
  AppState.currentState = currentState;
  listen.mockRestore();
});

test('a choice from a select field closes its list', () => {
  const select = jest.fn();
  const states = [
    { id: 'MN', name: 'Minnesota' },
    { id: 'TX', name: 'Texas' },
  ];
  render(<SelectField placeholder="State" options={states} selectedId="MN" onSelect={select} />);
  expect(screen.queryByText('Texas')).toBeNull();
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText('Texas'));
  expect(select).toHaveBeenCalledWith(states[1]);
  // The mocked handler leaves selectedId at MN, so the field goes on showing Minnesota and Texas
  // could only come from a list still open.
  expect(screen.queryByText('Texas')).toBeNull();
});

test('a row offers the action beyond its end unless it is locked', () => {
  const remove = jest.fn();
  const row = (enabled: boolean) => (
    <SwipeableRow actionText="Delete" onAction={remove} enabled={enabled}>
      <ListRow title="Axo Touch" />
    </SwipeableRow>
  );
  const { rerender } = render(row(true));
  fireEvent.press(screen.getByText('Delete', { includeHiddenElements: true }));
  expect(remove).toHaveBeenCalledTimes(1);
  rerender(row(false));
  // Hidden elements are searched too, so null means that the action isn't rendered at all, not
  // merely out of reach of screen readers.
  expect(screen.queryByText('Delete', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Axo Touch')).toBeOnTheScreen();
});
