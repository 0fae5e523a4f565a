import { Dimensions } from 'react-native';
import { hp, wp } from './sizes';

const screen = (width: number, height: number) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });

test.each([
  ['a text size', () => wp(16), 14.49],
  ['a height', () => hp(10), 9.0625],
  ['the whole width', () => wp(414), 375],
  ['a negative margin', () => wp(-10), -9.058],
  ['half the width', () => wp(50, true), 187.5],
  ['half the height', () => hp(50, true), 333.5],
])('on a small phone, %s', (_name, size, expected) => {
  screen(375, 667);
  expect(size()).toBeCloseTo(expected, 2);
});

test('a tablet keeps the sizes of the design, and its percentages are of the real screen', () => {
  screen(1024, 1366);
  expect(wp(16)).toBe(16);
  expect(hp(16)).toBe(16);
  expect(wp(50, true)).toBe(512);
});

test('a phone that lies on its side while styles are made gives them the sizes of one held upright', () => {
  screen(667, 375);
  expect([wp(414), hp(736)]).toEqual([375, 667]);
});
