/*
 * Renders the picker with three small families and drives it as a user would, checking what
 * reaches `onSelect` with and without a model being asked for. The last two tests go on into the
 * form for unlisted models.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { feedback } from '@/platform/feedback';
import { openPastSheets } from '@/platform/openSheets';
import type { FamilyOption } from '@/routes/profiles';
import { FamilyPicker } from './FamilyPicker';

/**
 * The title serves as id and as stem of the single model: 'ABC12' gets the member 'ABC12 1' with
 * model number 'ABC12-24'.
 */
const family = (title: string, name: string): FamilyOption => ({
  id: title,
  title,
  name,
  type: 'Outdoor',
  data: [{ id: `${title} 1`, model_number: `${title}-24`, name: '' }],
});
/**
 * The two heat pumps stand next to each other, so they share one heading and two headings are
 * expected in all.
 */
const families = [
  family('ABC12', 'Heat Pump'),
  family('ABD12', 'Heat Pump'),
  family('XYZ9', 'Air Conditioner'),
];
const press = (text: string) => fireEvent.press(screen.getByText(text));

function open(asksModel: boolean) {
  const onSelect = jest.fn();
  render(<FamilyPicker side="Outdoor" families={families} asksModel={asksModel} onSelect={onSelect} />);
  return onSelect;
}

test('a new profile asks for a family alone, found by its name', () => {
  const onSelect = open(false);
  // A heading's children are the name and the colon as separate pieces, hence the flattening and
  // joining before the comparison.
  expect(screen.getAllByText(/:$/).map(({ props }) => [props.children].flat().join(''))).toEqual([
    'heat pump:',
    'air conditioner:',
  ]);
  // Lower case on purpose: 'bd1' is found inside 'abd12' but not inside 'abc12'.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'bd1');
  expect(screen.queryByText('ABC12')).toBeNull();
  press('ABD12');
  expect(screen.queryByText('other')).toBeNull();
  press('Select');
  expect(onSelect).toHaveBeenCalledWith({ model: families[1], subModel: undefined });
});

test('an installed unit is chosen by its model, which stays chosen while another family is looked at', () => {
  const onSelect = open(true);
  press('ABC12');
  press('ABC12-24');
  press('XYZ9');
  // Opening XYZ9 folds ABC12 and hides its model row, yet the selection below still reports that
  // model.
  expect(screen.queryByText('ABC12-24')).toBeNull();
  press('Select');
  expect(onSelect).toHaveBeenCalledWith({ model: families[0], subModel: families[0]?.data[0] });
});

test('a model that is not listed is typed, with its kind of unit', () => {
  const onSelect = open(true);
  press('other');
  const field = () => screen.getByPlaceholderText('enter model name');
  // Space and underscore are stripped, which leaves 'ABC12'. The next text has a lower-case letter
  // and is refused, so 'ABC12' stays.
  fireEvent.changeText(field(), 'AB C_12');
  fireEvent.changeText(field(), 'AB12x');
  press('Select');
  // A name without a kind of unit is not enough.
  expect(onSelect).not.toHaveBeenCalled();
  press('heat pump');
  press('Select');
  // The id '1' is the position of 'heat pump' among the outdoor kinds.
  expect(onSelect).toHaveBeenCalledWith({
    model: { id: '1', name: 'heat pump', type: 'Outdoor', title: 'ABC12', data: [] },
    subModel: { id: '1', name: 'heat pump', model_number: 'ABC12' },
  });
});

test('a notice asks before a typed model is lost', async () => {
  const ask = jest.spyOn(feedback, 'alert').mockImplementation();
  const openNotice = jest.fn();
  open(true);
  press('other');
  fireEvent.changeText(screen.getByPlaceholderText('enter model name'), 'AB12');
  act(() => openPastSheets(openNotice));
  expect(openNotice).not.toHaveBeenCalled();
  // The third argument of the alert call holds its buttons; pressing 'Leave' lets the notice go
  // ahead.
  act(() => ask.mock.lastCall?.[2]?.find(({ text }) => text === 'Leave')?.onPress?.());
  await waitFor(() => expect(openNotice).toHaveBeenCalled());
});
