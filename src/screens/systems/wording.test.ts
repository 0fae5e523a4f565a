/*
 * Checks the words and answers that the rules behind the system screens give, from thermostat
 * temperatures to firmware and access. The functions are called directly with plain values, and no
 * screen is drawn. The brand's name is mocked, so that the expected texts don't depend on the real
 * one.
 */
import { getBrandName } from '@/constants/brand';
import { accessText, isUniversal } from '@/remoteControl/access';
import type { EquipmentRecord } from '@/store/records';
import { handleDisplaySerialNumber, handleShowEquipmentEditAction } from './detail/equipmentRules';
import { shownTemperature } from './detail/shownTemperature';
import { formatMoment, getCorrectiveActionText, statusLine } from './faults/faultTexts';

jest.mock('@/constants/brand', () => ({
  ...jest.requireActual<object>('@/constants/brand'),
  getBrandName: jest.fn(() => 'Tovrel'),
}));

// Rounding comes after the conversion: 21.5 °C is 70.7 °F and shows 71°. Halves go away from zero,
// so -0.5 shows -1°. The unit's case counts: 'Celsius' gives Fahrenheit. A reading of exactly 0
// shows nothing, as null does.
test.each([
  [21.5, 'celsius', '22°'],
  [21.5, 'fahrenheit', '71°'],
  [22.5, 'celsius', '23°'],
  [22.5, 'Celsius', '73°'],
  [-0.5, 'celsius', '-1°'],
  [-17.8, '', '0°'],
  [0, 'celsius', undefined],
  [null, 'celsius', undefined],
  // What a broken sensor reports.
  [255, 'celsius', undefined],
])('a thermostat at %p in %p shows %p', (celsius, unit, shown) =>
  expect(shownTemperature(celsius, unit)).toBe(shown),
);

// Ten hyphens count as no serial number, so the typed one stands in. The match is exact: one space
// after them makes a number that can't be edited while online.
test.each([
  ['online', 'E1', 'M1', 'E1', false],
  ['online', '----------', 'M1', 'M1', true],
  ['online', '----------', null, '----------', true],
  ['online', '---------- ', 'M1', '---------- ', false],
  ['online', null, 'M1', 'M1', true],
  ['offline', 'E1', 'M1', 'E1', true],
])('%s equipment with the serial numbers %p and %p shows %p', (status, serial, typed, shown, isEditable) => {
  const unit = { serial_number: serial, manual_serial_number: typed, status: { name: status } };
  expect(handleDisplaySerialNumber(unit as EquipmentRecord)).toBe(shown);
  expect(handleShowEquipmentEditAction(unit as EquipmentRecord)).toBe(isEditable);
});

test.each([
  ['critical', 'Furnace', 'Critical Error | Code 57 | Furnace'],
  ['needsAttention', 'Heat Pump', 'Needs Attention | Heat Pump'],
  ['needsAttention', 'Custom', 'Needs Attention | Outdoor Unit'],
])('a %s fault of a %s', (status, name, line) =>
  expect(statusLine({ code: '57', name, status: { name: status } })).toBe(line),
);

// The advice names the brand twice, and just the mention before "chart" changes. A critical fault
// gets the text back untouched.
test("the brand's name stands in what the cloud's analysis advises, and nowhere else", () => {
  jest.mocked(getBrandName).mockReturnValue('Orvik');
  const advice = 'Use the Tovrel chart of Tovrel.';
  expect(getCorrectiveActionText({ status: { name: 'needsAttention' } }, advice)).toBe(
    'Use the Orvik chart of Tovrel.',
  );
  expect(getCorrectiveActionText({ status: { name: 'critical' } }, advice)).toBe(advice);
});

// Both dates are built from local parts, so the expected hours hold in any time zone. Months count
// from 0: 2 is March.
test('a moment is told in local time', () =>
  expect([new Date(2025, 2, 5, 13, 7), new Date(2025, 10, 12, 0, 30)].map(String).map(formatMoment)).toEqual([
    'March 5, 2025, 1:07 pm',
    'November 12, 2025, 12:30 am',
  ]));

// Parts of a version compare as numbers, and the model must match as a whole: AXOPLUS2 fails with
// the firmware that AXOPLUS passes with.
test.each([
  ['AXOPLUS', '3.1.9.40', false],
  ['AXOPLUS', '3.2.0', true],
  ['AXOPLUS', '3.2.0.5', true],
  ['AXOTOUCH', '3.10.1', true],
  ['AXOTOUCH', '', false],
  ['AXOTOUCH', 'new', false],
  ['AXOLITE_R33', '1.0.0', true],
  ['AXOPLUS2', '3.2.0', false],
  [undefined, undefined, false],
])('%s with firmware %p has the universal screen: %p', (statModel, statFirmware, expected) =>
  expect(isUniversal({ statModel, statFirmware })).toBe(expected),
);

test.each([
  ['Temp', new Date(2025, 2, 5, 13, 7), 'You can view and edit this thermostat until 1:07 PM.'],
  ['Temp', undefined, 'You can view and edit this thermostat.'],
  ['Full', new Date(0), 'You can view and edit this thermostat.'],
  ['Noaccess', undefined, 'You have no access to this thermostat.'],
])('access %s', (level, expiration, text) => expect(accessText(level, expiration)).toBe(text));
