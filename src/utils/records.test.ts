import { haversineDistanceBetweenLoc } from './distance';
import {
  getAlertTitle,
  getEquipmentNames,
  removeDuplicatesById,
  renameDuplicateProfileNames,
  timestampToDate,
} from './records';

test.each([
  [
    ['Heat', 'Heat', 'Heat'],
    ['Heat(copy 1)', 'Heat(copy)', 'Heat'],
  ],
  [
    ['Heat', 'Heat(copy)', 'Heat'],
    ['Heat(copy)(copy)', 'Heat(copy)', 'Heat'],
  ],
  [
    ['Heat', 'heat'],
    ['Heat', 'heat'],
  ],
])('profiles named %j become %j', (names, expected) => {
  const profiles = names.map((name) => ({ name }));
  expect(renameDuplicateProfileNames(profiles).map(({ name }) => name)).toEqual(expected);
});

test.each([
  [
    [
      { type: 'Indoor', prefix: 'B' },
      { type: 'Outdoor', model_number: 'A1', prefix: 'A' },
      { type: 'Indoor', model_number: null, prefix: 'C' },
    ],
    'A1 + B + C',
  ],
  [[{ type: 'Indoor' }], '-'],
  [[], ''],
  [null, ''],
])('equipment %j is called %j', (equipments, name) => {
  expect(getEquipmentNames(equipments)).toBe(name);
});

test('lists, titles and dates', () => {
  const entries = [1, 2, 1, 3].map((id, place) => ({ id, place }));
  expect(removeDuplicatesById(entries).map(({ place }) => place)).toEqual([0, 1, 3]);
  expect(getAlertTitle({ code: 'LOC', header: 'Low charge' })).toBe('Low charge');
  expect(getAlertTitle({ code: 'E12', header: 'Low charge' })).toBe('E12 - Low charge');
  expect(timestampToDate(new Date(2025, 2, 5).getTime())).toBe('March 5, 2025');
  expect(timestampToDate('')).toBe('');
});

test('distances are in miles', () => {
  expect(haversineDistanceBetweenLoc(45, -93, 45, -93)).toBe(0);
  expect(haversineDistanceBetweenLoc(45, -93, 46, -93)).toBeCloseTo(69.17, 2);
});
