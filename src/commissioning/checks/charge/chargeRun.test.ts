import type { VerifyChargeRun } from '@/store/jobRecords';
import {
  elapsedText,
  isAccepted,
  messageLines,
  remainingCharge,
  subCoolStatus,
  withRecord,
} from './chargeRun';

test.each`
  charge_status | current | target       | shown    | accepted | status
  ${6}          | ${10}   | ${11}        | ${true}  | ${true}  | ${'InRange'}
  ${6}          | ${12.5} | ${11}        | ${true}  | ${false} | ${'OutOfRange'}
  ${5}          | ${11}   | ${11}        | ${true}  | ${false} | ${'InRange'}
  ${6}          | ${11}   | ${11}        | ${false} | ${true}  | ${'NotVisible'}
  ${6}          | ${0}    | ${1}         | ${true}  | ${true}  | ${'OutOfRange'}
  ${6}          | ${11}   | ${undefined} | ${true}  | ${false} | ${'OutOfRange'}
`(
  'a sub-cool of $current for $target in state $charge_status, shown: $shown',
  ({ charge_status, current, target, shown, accepted, status }) => {
    const run = { charge_status, current_sub_cool: current, target_sub_cool: target, show_sub_cool: shown };
    expect(isAccepted(run)).toBe(accepted);
    expect(subCoolStatus(run)).toBe(status);
  },
);

test.each([
  [32, 12.5, '20 oz.'],
  ['8', 10, '-2 oz.'],
  [32, undefined, 'N/A'],
  [32, 0, 'N/A'],
  ['N/A', 10, 'N/A'],
])('of %s oz. with %s oz. added, %s remain', (recommended_charge, added_charge, remaining) => {
  expect(remainingCharge({ recommended_charge, added_charge })).toBe(remaining);
});

test.each([
  [0, 'running for 0 minutes (max 120 min.)'],
  [1, 'running for 1 minute (max 120 min.)'],
  [120, 'running for 120 minutes (max 120 min.)'],
  [121, 'charge verification finalizing'],
])('after %d minutes', (minutes, text) => {
  expect(elapsedText(minutes)).toBe(text);
});

test('only "/n" parts the lines of a message', () => {
  expect(messageLines({ message: 'System is Stable/nGo\non' })).toEqual(['system is stable', 'go\non']);
  expect(messageLines({})).toEqual([]);
});

test('what is measured is laid over the run, and a record that lacks some of it changes nothing', () => {
  const started: VerifyChargeRun = { id: 'a', recommended_charge: 32, start_time: '2026-03-05T12:00:00Z' };
  const measured = { id: 'a', charge_status: 1, message: '', comp_speed: 0, outdoor_temp: 84 };
  expect(withRecord(started, measured)).toEqual({ ...started, ...measured });
  expect(withRecord(started, { ...measured, comp_speed: null })).toBe(started);
  // A colleague has started another run meanwhile.
  expect(withRecord(started, { id: 'b' })).toEqual({ id: 'b' });
});
