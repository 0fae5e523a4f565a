import type { PartialDatamap } from '@/datamap';
import { initialState } from '@/datamap/defaults';
import { scheduleChoices, scheduleState, setpointsInUse, step, toggleAway } from './controls';

const scheduled = { schedEnabled: true, hspSched: 18, cspSched: 26, hspHome: 21, cspHome: 23 };
const record = (keys: PartialDatamap) => ({ ...initialState, units: 1, modeLimit: 1, ...keys });

it.each([
  [0, []],
  [1, ['Heat to']],
  [2, ['Cool to']],
  [3, ['Heat to', 'Cool to']],
  [6, []],
])('offers the setpoints that mode %i keeps to', (mode, labels) => {
  expect(setpointsInUse(record({ mode })).map(({ label }) => label)).toEqual(labels);
});

it('steps a setpoint to its next choice, up to the limits', () => {
  const [heat] = setpointsInUse(record({ mode: 1 }));
  const change = (keys: PartialDatamap, direction: 1 | -1) =>
    heat && step(record(keys), heat.setting, direction);
  expect(change({ hspHome: 20, cspHome: 25 }, 1)).toMatchObject({ hspHome: 20.5, cspHome: 25 });
  expect(change({ hspHome: 20, cspHome: 25 }, -1)).toMatchObject({ hspHome: 19.5 });
  expect(change({ hspHome: 10, cspHome: 25 }, -1)).toBeUndefined();
});

it('holds the temperatures of the schedule, and follows it again', () => {
  const running = record(scheduled);
  const [, hold] = scheduleChoices(running).options;
  const held = { ...running, ...hold?.changes() };
  expect(held).toMatchObject({ hspHome: 18, cspHome: 26 });
  expect(scheduleState(held)).toEqual({ label: 'Hold', value: 'On' });
  const [follow] = scheduleChoices(held).options;
  expect(scheduleState({ ...held, ...follow?.changes() })).toEqual({ label: 'Schedule', value: 'On' });
});

it.each([
  ['America/New_York', false, 'Until 1:30 PM'],
  ['America/Los_Angeles', true, 'Until 10:30'],
  ['Nowhere', true, /^Until /],
])(
  'tells by the clock of a house in %s until when the temperatures are held',
  (timeZone, systemTime24, value) => {
    jest.useFakeTimers({ now: Date.parse('2026-07-01T12:00:00Z') });
    const schedResumeTime = Date.parse('2026-07-01T17:30:00Z') / 1000;
    const held = record({ ...scheduled, schedOverride: 1, schedResumeTime, timeZone, systemTime24 });
    expect(scheduleState(held).value).toEqual(
      typeof value === 'string' ? value : expect.stringMatching(value),
    );
    jest.useRealTimers();
  },
);

it('comes back from away to what was in force', () => {
  const running = record(scheduled);
  const away = { ...running, ...toggleAway(running) };
  expect(away.geofencingAway).toBe(true);
  expect(scheduleState({ ...away, ...toggleAway(away) }).value).toBe('On');
});
