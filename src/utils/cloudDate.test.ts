/** @jest-environment ./config/newYorkEnvironment.ts */
import { cloudDate } from './cloudDate';

test.each([
  ['2026-05-01T10:05:07.250Z', '2026-05-01T10:05:07.250Z'],
  ['2026-05-01T10:05:07', '2026-05-01T10:05:07.000Z'],
  ['2026-05-01 10:05:07.123456', '2026-05-01T10:05:07.123Z'],
  ['2026-05-01 10:05:07 UTC', '2026-05-01T10:05:07.000Z'],
  ['2026-05-01 10:05:07+00', '2026-05-01T10:05:07.000Z'],
  ['2026-05-01T10:05-0530', '2026-05-01T15:35:00.000Z'],
  ['2026-05-01T10:05:07+02:00', '2026-05-01T08:05:07.000Z'],
  ['2026-05-01', '2026-05-01T00:00:00.000Z'],
])('%s is %s, wherever the phone is', (text, moment) => {
  expect(cloudDate(text).toISOString()).toBe(moment);
});

test.each([
  ['2026-05-01T10:05:07', '2026-05-01T14:05:07.000Z'],
  ['2026-05-01', '2026-05-01T04:00:00.000Z'],
  ['2026-05-01T10:05:07Z', '2026-05-01T10:05:07.000Z'],
])('%s is %s for a phone in New York, when it is meant for the phone', (text, moment) => {
  expect(cloudDate(text, 'phone').toISOString()).toBe(moment);
});

test.each(['', 'soon', null, undefined])('%p is no date', (text) => {
  expect(cloudDate(text).getTime()).toBeNaN();
});
