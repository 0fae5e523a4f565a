import { interpolateNumeric, limitValue } from './gaugeScale';

test.each([
  [-1, 0],
  [0, 0],
  [5, 45],
  [15, 135],
  [20, 180],
  [21, 180],
])('%d on the scale', (x, angle) => {
  expect(interpolateNumeric(x, [0, 10, 20], [0, 90, 180])).toBe(angle);
});

test('a scale without width or with unpaired points gives a number', () => {
  expect(interpolateNumeric(0, [0, 0, 0], [-90, 0, 90])).toBe(-90);
  expect(interpolateNumeric(5, [0, 10], [7])).toBe(7);
  expect(interpolateNumeric(5, [], [])).toBe(0);
});

test.each([
  ['none', 2],
  [undefined, 2],
  ['7.5', 7.5],
  [1, 2],
  [11, 10],
])('%s is held between 2 and 10', (value, held) => {
  expect(limitValue(value, 2, 10)).toBe(held);
});
