import type { VerifiedEquipment } from '@/constants/jobs';
import type { SystemTestOption } from '@/profiles/offline/tables';
import { calculateTrimCharge, validateLineLength } from './trimCharge';

test.each`
  efficiencyType | tonnage | suctionPipeDiameter | lineLength | error
  ${'normal'}    | ${3}    | ${'7/8'}            | ${100}     | ${undefined}
  ${'enhanced'}  | ${3}    | ${'7/8'}            | ${101}     | ${'Length can not exceed 100 feet'}
  ${'cchp'}      | ${5}    | ${'7/8'}            | ${150}     | ${undefined}
  ${'cchp'}      | ${5}    | ${'7/8'}            | ${151}     | ${'Length can not exceed 150 feet'}
  ${'cchp'}      | ${5}    | ${'1-1/8'}          | ${101}     | ${'Length can not exceed 100 feet'}
  ${'cchp'}      | ${4}    | ${'1-1/8'}          | ${150}     | ${undefined}
  ${'normal'}    | ${3}    | ${'7/8'}            | ${NaN}     | ${undefined}
`(
  '$lineLength feet of $suctionPipeDiameter at a $efficiencyType unit of $tonnage tons',
  ({ error, ...line }) => {
    expect(validateLineLength({ liquidPipeDiameter: '3/8', ...line })).toEqual(
      error ? { isValid: false, error } : { isValid: true },
    );
  },
);

const row = (given: Partial<SystemTestOption>): SystemTestOption => ({
  id: '',
  type: 'Heat Pump',
  tonnage: 3,
  liquid_pipe: '3/8',
  vapor_pipe: '7/8',
  pipe_length_min: 0,
  pipe_length_max: 60,
  indoor_coil_installed: false,
  coil_type: null,
  refrigerant_type: 'R410A',
  efficiency_type: 'normal',
  a: 0.25,
  b: 15,
  c: 0,
  d: 0,
  ...given,
});
const chart = [
  row({ vapor_pipe: '3/4', a: 9 }),
  row({}),
  row({ a: 7 }),
  row({ a: 1, coil_type: 'KVXA', indoor_coil_installed: true }),
  row({ pipe_length_min: 61, pipe_length_max: 100, c: 1, d: 10 }),
];
const unit = (given: Partial<VerifiedEquipment>) => given as VerifiedEquipment;
const outdoor = unit({ type: 'Outdoor', name: 'Heat Pump', refrigerant_type: 'R410A' });
const coil = (model_number?: string) => unit({ type: 'Indoor', name: 'Coils', model_number });

test.each([
  ['half an ounce rounds up, by the first row that fits', 45, [outdoor], 8],
  ["a coil of the maker's line has its own row", 45, [outdoor, coil('KVXA36')], 30],
  ['another coil counts as none', 45, [outdoor, coil('KVX')], 8],
  ['so does one without a number', 45, [outdoor, coil()], 8],
  ['a short line needs no more', 5, [outdoor], 0],
  ['nor does one that would give a negative charge', 70, [outdoor], 0],
  ['a length outside the chart', 101, [outdoor], 0],
  ['R32 fits any coil', 45, [unit({ ...outdoor, refrigerant_type: 'R32' }), coil('KVXA36')], 8],
])('%s', (_, lineLength, equipments, charge) => {
  const line = { lineLength, liquidPipeDiameter: '3/8', suctionPipeDiameter: '7/8' };
  expect(calculateTrimCharge(chart, line, equipments)).toBe(charge);
});

test.each([
  [30, 30],
  [31, 62],
  [60, 120],
  [61, 0],
])('%s feet at the bounds of two rows need %s ounces', (lineLength, charge) => {
  const bounded = [
    row({ pipe_length_max: 30, a: 1, b: 0 }),
    row({ pipe_length_min: 31, pipe_length_max: 60, a: 2, b: 0 }),
  ];
  const line = { lineLength, liquidPipeDiameter: '3/8', suctionPipeDiameter: '7/8' };
  expect(calculateTrimCharge(bounded, line, [outdoor])).toBe(charge);
});
