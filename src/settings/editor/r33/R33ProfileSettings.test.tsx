/*
 * Drives the R33 settings editor as a user would: search for a row, open it, choose or type, then
 * save or go back. Most tests read the outcome from what Continue passes to onContinue, others
 * from toasts, questions and callbacks. Together they pin down when a change counts: at once for
 * some rows, only after Save for the rest. Fake timers run throughout, as the headers ignore
 * presses for a moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSheetBackAction } from '@/components/common/navigation/useBackAction';
import type { Datamap, PartialDatamap } from '@/datamap';
import { feedback } from '@/platform/feedback';
import * as common from '@/utils/common';
import { R33ProfileSettings } from './R33ProfileSettings';

// With these replaced no real back handling is registered; a test can still take the handler from
// the recorded calls and run it.
jest.mock('@/components/common/navigation/useBackAction', () => ({
  useBackAction: jest.fn(),
  useSheetBackAction: jest.fn(),
}));
/**
 * Only records the question. No button of it is pressed, so a test sees that the user was asked,
 * not what follows an answer.
 */
const ask = jest.spyOn(feedback, 'alert').mockImplementation(() => undefined);
const showToast = jest.spyOn(common, 'showToast').mockImplementation(() => undefined);
const navigation = { navigate: jest.fn(), goBack: jest.fn() };

const heatPump = { id: '7', prefix: '', name: 'Heat Pump', type: 'Outdoor' };
const profile = {
  id: '12',
  profile_type: 'add',
  thermostat_protocol: { id: '3', name: 'R33', original_name: 'R33' },
  title: 'Edit Profile',
  profileDetails: { name: 'Attic', description: '' },
  equipment_models: [heatPump],
};
const goOn = jest.fn();

/**
 * Settings reach the component as JSON text. An object is encoded here, while a string goes in as
 * it is, which lets a test pass broken text.
 */
const open = (settings: PartialDatamap | string = {}, equipment_models = [heatPump]) =>
  render(
    <R33ProfileSettings
      navigation={navigation as never}
      profile={{
        ...profile,
        equipment_models,
        settings: typeof settings === 'string' ? settings : JSON.stringify(settings),
      }}
      onContinue={goOn}
    />,
  );

/** The headers' controls rest for a moment after a press. */
const touch = (control: ReturnType<typeof screen.getByText>) =>
  act(async () => {
    // Advancing 500 ms lets that pause pass, so the next press is not swallowed.
    fireEvent.press(control);
    await jest.advanceTimersByTimeAsync(500);
  });
const press = (text: string) => touch(screen.getByText(text));
/**
 * The event carries no value, so the row has to work out its new state from the settings it holds.
 */
const flip = (label: string) => act(async () => fireEvent(screen.getByLabelText(label), 'valueChange'));
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText(field), text));
/** The list draws its first rows only, until it is scrolled. */
async function edit(row: string) {
  // Searching first brings the wanted row among those drawn, wherever it stands in the full list.
  await type('Search', row);
  await press(row);
}
const choose = (option: string) =>
  act(async () => fireEvent.press(screen.getByRole('radio', { name: option })));

/** What the screen hands on. */
async function result(): Promise<Datamap> {
  // Takes the latest call, so a test may continue, edit again and ask for a second result.
  await press('Continue');
  return goOn.mock.lastCall[0];
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but keeps the mock implementations, so alerts and toasts stay silent
  // from test to test.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// Opened with no settings, the timer is filled in as 15. After 45 is chosen and dropped, 15 must
// be both in the result and checked when the row is opened again.
test('a choice counts once it is saved; going back drops it', async () => {
  open();
  await edit('changeover timer');
  await choose('45 min');
  await press('Back');
  expect(await result()).toMatchObject({ Q5Q6R33HeatCoolChangeoverTimer: 15 });

  await edit('changeover timer');
  expect(screen.getByRole('radio', { name: '15 min' })).toBeChecked();
  await choose('45 min');
  await press('save');
  const settings = await result();
  // Lists that copy or store it must get every key.
  expect(JSON.parse(JSON.stringify(settings))).toMatchObject({
    Q5Q6R33HeatCoolChangeoverTimer: 45,
    equipmentCommunication: 2,
    ctSystemCapHeat: true,
    humSP: 40,
  });
  // The second argument holds the settings as they were opened, here an empty object, without the
  // values that were filled in.
  expect(goOn).toHaveBeenLastCalledWith(settings, {});
});

// 55°F is (55 - 32) × 5 / 9, about 12.8 °C, and is kept although the sheet is left by Back. The
// 0°F chosen for the lockout would be about -17.8 °C; flipping the switch off and on drops it, so
// the filled-in -9.5 is what gets saved.
test('setpoint limits and lockout switches count at once and drop what else was chosen', async () => {
  open({ AuxHeaterConnection: 1, AuxHeaterHeatPumpLockoutEnable: 1 });
  await edit('min/max setpoints');
  await choose('55°F');
  await press('Back');
  await edit('heat pump lockout');
  await choose('0°F');
  await flip('enable heat pump lockout');
  // With the lockout off its temperatures are not offered at all.
  expect(screen.queryByRole('radio', { name: '0°F' })).toBeNull();
  await flip('enable heat pump lockout');
  await press('save');
  expect(await result()).toMatchObject({
    tempSPMin: 12.8,
    AuxHeaterHeatPumpLockoutEnable: 1,
    AuxHeaterHeatPumpLockout: -9.5,
  });
});

test.each(['Den', 'Other'])('a device name of its own must be typed, after "%s" too', async (before) => {
  open({ deviceName: 7, deviceNameCustom: before });
  await edit('device name');
  await choose('other');
  // 'Den' would count as a name, so it is cleared first. A stored 'Other' is left untouched, and
  // saving must be refused all the same.
  if (before !== 'Other') await type('Name', '');
  await press('save');
  expect(showToast).toHaveBeenCalledWith('Please enter valid device name');
  await type('Name', 'Study');
  await press('save');
  expect(await result()).toMatchObject({ deviceName: 0, deviceNameCustom: 'Study' });
});

test.each([
  ['Heat Pump', ['auto (cool & heat)', 'cool', 'heat', 'off']],
  ['Air Conditioner', ['cool', 'off']],
])('the modes are those of the outdoor unit: %s', async (name, modes) => {
  open({}, [{ ...heatPump, name }]);
  await edit('system mode');
  // The count rules out extra modes, and the names checked next rule out missing ones.
  expect(screen.getAllByRole('radio')).toHaveLength(modes.length);
  modes.forEach((mode) => expect(screen.getByRole('radio', { name: mode })).toBeOnTheScreen());
});

// The stored number has bare digits but is shown and saved formatted. Going back after the refused
// save must bring back the stored number, not the unfinished one.
test('a text is saved once it is right, and starts from the stored one each time', async () => {
  open({ dealerPhone: '7135550001' });
  await edit('phone');
  await type('Enter phone', '+1 (713) 555');
  await press('save');
  expect(showToast).toHaveBeenCalledWith('Enter valid phone number', 100);
  await press('Back');
  await edit('phone');
  expect(screen.getByDisplayValue('+1 (713) 555-0001')).toBeOnTheScreen();
  await type('Enter phone', '7135550002');
  await press('save');
  expect(await result()).toMatchObject({ dealerPhone: '+1 (713) 555-0002' });
});

test('the back key asks before a typed text is lost', async () => {
  open();
  // The handler is the second argument of the hook. It is looked up at the moment of the press, so
  // it belongs to the latest render and knows the typed text.
  const pressBackKey = () => act(async () => jest.mocked(useSheetBackAction).mock.lastCall?.[1]());
  await edit('phone');
  // Nothing has been typed yet, so the sheet goes without a question.
  await pressBackKey();
  expect(ask).not.toHaveBeenCalled();
  await edit('phone');
  await type('Enter phone', '+1 (713) 555');
  await pressBackKey();
  expect(ask).toHaveBeenCalledTimes(1);
});

// The humidifier already uses the connection, so the heat source must stay at 0.
test('a switch that is refused says why and changes nothing', async () => {
  open({ ctHumidifierConnection: 1 });
  await flip('aux heat source');
  expect(showToast).toHaveBeenCalledWith('Aux connection already in use.');
  expect(await result()).toMatchObject({ AuxHeaterConnection: 0 });
});

// The first text does not parse. The other two are valid JSON but not an object of settings, so
// catching parse errors alone would not be enough.
test.each(['{"units":', 'null', '[]'])('settings that read %s are left alone', async (settings) => {
  open(settings);
  expect(showToast).toHaveBeenCalledWith('Something went wrong');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Continue')).toBeNull();
});

// Hosted in a modal, the editor gets neither navigation nor a profile, only a name and its
// settings. A choice is not reported until Save; then onSelect receives the whole datamap, in
// which the stored false survives and absent keys such as humSP are filled in.
test('within another screen it tells of everything saved and leaves the rest to its host', async () => {
  const onSelect = jest.fn();
  const onCtaButtonPress = jest.fn();
  const settings = JSON.stringify({ ctSystemCapCool: true, ctSystemCapHeat: false });
  render(
    <R33ProfileSettings
      inModal
      selectedProfile={{ name: 'Attic', settings }}
      buttonText="Send to Thermostat"
      {...{ onSelect, onCtaButtonPress }}
    />,
  );
  expect(screen.getByText('Settings for: Attic')).toBeOnTheScreen();
  await edit('language');
  await choose('español');
  expect(onSelect).not.toHaveBeenCalled();
  await press('save');
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(onSelect.mock.lastCall[0]).toMatchObject({ language: 1, ctSystemCapHeat: false, humSP: 40 });
  await press('Send to Thermostat');
  expect(onCtaButtonPress).toHaveBeenCalledTimes(1);
});

// The first leave goes straight back. After the flip the count of goBack must stay at 1, which
// shows that the question holds the user on the screen.
test('changed settings are not left unasked', async () => {
  const leave = () => touch(screen.getByLabelText('Back'));
  open();
  await leave();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  await flip('aux heat source');
  await leave();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenCalledWith('Leave without saving?', expect.anything(), expect.anything());
});
