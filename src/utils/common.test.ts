import * as common from './common';

jest.mock('@/platform/feedback', () => ({ feedback: { toast: jest.fn(), alert: jest.fn() } }));

test.each([
  ['12:05 AM', '0:05', 0, 5],
  ['9:00 AM', '9:00', 9, 0],
  ['12:30 PM', '12:30', 12, 30],
  ['1:07 PM', '13:07', 13, 7],
])('%s, or %s', (twelve, twentyFour, hour, minute) => {
  const date = common.plainTimeToDate({ hour, minute });
  expect(common.formatDateToTime({ hour, minute })).toBe(twelve);
  expect(common.formatDateToTime(date.getTime())).toBe(twelve);
  expect(common.formatDateToTime(date, true)).toBe(twentyFour);
});

test.each([
  ['65°F/75°F', 0, 1],
  ['65°F/75°F', 1, -1],
  ['65°F/75°F', 2, -1],
  ['MAX', 0, 3],
  ['max', 0, -1],
  [70, 0, 2],
  [undefined, 0, -1],
])('the row of %s, part %d, is %d', (value, part, row) => {
  expect(common.findIndexByValue(['60°F', '65°F', '70°F', 'MAX'], value, part)).toBe(row);
});

test('percentages keep sign and fraction', () => {
  expect([40, '12.5', -3, '40 / 50', ''].map((value) => common.percentFormatter(value))).toEqual([
    '40%',
    '12.5%',
    '-3%',
    '40,50%',
    '',
  ]);
});

test('equipment is found by its side, and only of the known kinds', () => {
  const equipments = [
    { type: 'Indoor', name: 'Coils', prefix: 'C1' },
    { type: 'Indoor', name: 'Air Handler', prefix: 'A1' },
    { type: 'Outdoor', name: 'Heat Pump', prefix: 'H1', refrigerant_type: 'R32' },
  ];
  expect(common.findPrefixByType('Indoor', equipments)).toBe('Air Handler');
  expect(common.findEquipmentModelByType('Outdoor', equipments)).toBe('H1');
  expect(common.findPrefixByType('Outdoor', null)).toBeUndefined();
  expect(common.isR32RefrigerantConnected(equipments)).toBe(true);
  expect(common.isR32RefrigerantConnected(equipments.slice(0, 2))).toBe(false);
});

test('empty texts and records', () => {
  expect([null, '', '   ', '\t', ' a '].map(common.isEmptyOrContainSpaces)).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
  expect([{}, { a: '' }, { a: 0 }].map(common.isObjectEmpty)).toEqual([true, true, false]);
  expect([{}, null, []].map(common.isKeyValueObject)).toEqual([true, false, false]);
});

test('the log of a refused subscription holds messages only', () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation();
  const problem = { message: 'Refused', request: { Authorization: 'secret' } };
  common.logSubscriptionSubscribeError({ errors: [problem] });
  expect(debug).toHaveBeenCalledWith('SUBSCRIPTION SUBSCRIBE ERROR --->', '["Refused"]');
});
