import { MathUtils, TemperatureUnit } from './math';

const fahrenheit = { units: 0 };
const celsius = { units: 1 };

test.each([
  ['round', 2.5, 1, 3],
  ['round', -31.5, 1, -31],
  ['round', -0.4, 1, 0],
  ['round', 0.35, 0.1, 0.4],
  ['round', 1.005, 0.01, 1],
  ['round', 7, 5, 5],
  ['ceil', 0.21, 0.1, 0.3],
  ['ceil', -0.5, 1, 0],
  ['floor', 0.29, 0.1, 0.2],
  ['floor', -0.5, 1, -1],
] as const)('%s(%d, %d) is %d', (name, value, step, result) => {
  expect(MathUtils[name](value, step)).toBe(result);
});

test.each([
  [0.1, 1],
  [0.25, 2],
  [0.01, 2],
  [12, 0],
  [Infinity, 0],
])('%d has %d fraction digits', (value, digits) => {
  expect(MathUtils.countFractionDigits(value)).toBe(digits);
});

test.each([
  ['temperatureCelsiusToUser', fahrenheit, 22.5, 73],
  ['temperatureCelsiusToUser', fahrenheit, -17.5, 1],
  ['temperatureCelsiusToUser', fahrenheit, 0.25, 32],
  ['temperatureCelsiusToUser', celsius, 20.3, 20.3],
  ['temperatureFahrenheitToUser', celsius, 32, 0],
  ['temperatureFahrenheitToUser', fahrenheit, 70, 70],
  ['temperatureUserToCelsius', fahrenheit, 70, 21.1],
  ['temperatureUserToCelsius', fahrenheit, 71, 21.7],
  ['temperatureUserToCelsius', fahrenheit, 0, -17.8],
  ['temperatureUserToFahrenheit', celsius, 21, 70],
  ['intervalCelsiusToUser', fahrenheit, 2.5, 5],
  ['intervalCelsiusToUser', fahrenheit, -0.1, 0],
  ['intervalFahrenheitToUser', celsius, 9, 5],
  ['intervalUserToCelsius', fahrenheit, 1, 0.6],
  ['intervalUserToFahrenheit', celsius, 3, 5],
  ['intervalUserToFahrenheit', fahrenheit, -0, 0],
  ['deserializeSetpoint', fahrenheit, 21, 70],
  ['deserializeSetpoint', celsius, 20.25, 20.5],
  ['deserializeSetpoint', celsius, 20.8, 21],
  ['deserializeSetpoint', celsius, -0.25, 0],
] as const)('%s(%j, %d) is %d', (name, datamap, value, result) => {
  expect(TemperatureUnit[name](datamap, value)).toBe(result);
});

test('the unit is read from and written to the datamap, and an unknown one fails', () => {
  for (const id of TemperatureUnit.options()) {
    expect(TemperatureUnit.get(TemperatureUnit.set(id))).toBe(id);
    expect(TemperatureUnit.format(id)).toBe(id);
  }
  for (const units of [2, '0', undefined]) {
    expect(() => TemperatureUnit.get({ units })).toThrow('Unknown temperature unit');
  }
  expect(() => TemperatureUnit.set('kelvin' as 'celsius')).toThrow('Unknown temperature unit');
  expect(TemperatureUnit.format('kelvin')).toBeUndefined();
});

test('value lists', () => {
  expect(MathUtils.fill(-10, 75, 5)).toHaveLength(18);
  expect(MathUtils.fill(-22.5, 22.5, 2.5).at(-1)).toBe(22.5);
  expect(MathUtils.fill(0, 1, 0.1)).toHaveLength(11);
  expect(MathUtils.fill(5, 1)).toEqual([]);
  expect(MathUtils.snap(2, [1, 3])).toBe(1);
  expect(MathUtils.snap(2.1, [1, 3])).toBe(3);
  expect(MathUtils.snap(2, [])).toBeUndefined();
  expect(MathUtils.unique([1, 2, 1, NaN, NaN])).toEqual([2, 1, NaN]);
  expect(MathUtils.unique([{ id: 1 }, { id: 1 }], (a, b) => a.id === b.id)).toHaveLength(1);
});

test('texts, durations and records', () => {
  expect([10, 300, NaN].map((value) => MathUtils.hexString(value))).toEqual(['0A', '12C', undefined]);
  expect(MathUtils.deserializeDuration(135)).toEqual({ hours: 2, minutes: 15 });
  expect(MathUtils.serializeDuration({ hours: 2 })).toBe(120);
  expect(MathUtils.serializePlainTime(MathUtils.deserializePlainTime(427))).toBe(427);
  expect(MathUtils.diff({ a: 1, b: 2 }, { a: 1, b: 3 })).toEqual({ b: 3 });
  expect(['\uFFFD\uFFFD', 'A\uFFFD'].map(MathUtils.parseNullEquipmentString)).toEqual(['', 'A\uFFFD']);
});

describe('operations that are held back', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('debounce runs the latest call after the pause, at once on flush, and never after cancel', () => {
    const save = jest.fn();
    const debounced = MathUtils.debounce(save);
    debounced(1);
    jest.advanceTimersByTime(200);
    debounced(2);
    jest.advanceTimersByTime(249);
    expect(save).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    debounced(3);
    debounced.flush();
    debounced(4);
    debounced.cancel();
    debounced.flush();
    jest.runAllTimers();
    expect(save.mock.calls).toEqual([[2], [3]]);
  });

  test('throttle runs the first call and drops those that follow too soon', () => {
    const send = jest.fn();
    const throttled = MathUtils.throttle(send, 100);
    throttled(1);
    jest.advanceTimersByTime(99);
    throttled(2);
    jest.advanceTimersByTime(1);
    throttled(3);
    expect(send.mock.calls).toEqual([[1], [3]]);
  });
});
