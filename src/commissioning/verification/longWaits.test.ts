/*
 * Checks that a wait survives in storage per task and is dropped once it is answered, given up,
 * too old or unreadable. keepWait only writes to storage, and begunAt only reads what recallWait
 * has put in memory, so each test recalls before it looks.
 */
import { KeyValueStorage } from '@/api/storage';
import { verifyThermostatDefaultResponse as notReady } from '@/constants/jobs';
import { setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { begunAt, forgetWait, keepWait, recallWait } from './longWaits';

const hoursAgo = (hours: number) => Date.now() - hours * 3_600_000;
const { flow } = testFlow();
const open = (id: string) => flow.dispatch(setCurrentTask({ id }));

it('takes up a wait of the same thermostat, unless it has come to its end', async () => {
  const since = hoursAgo(1);
  open('1');
  keepWait(flow, 'awaitingAccess', since);
  await recallWait(flow, notReady);
  expect(begunAt(flow, 'awaitingAccess')).toBe(since);
  expect(begunAt(flow, 'awaitingConnection')).toBeUndefined();

  // Another id means another storage key, under which nothing was kept.
  open('2');
  await recallWait(flow, notReady);
  expect(begunAt(flow, 'awaitingAccess')).toBeUndefined();

  open('1');
  // An answer with the access granted ends the wait and deletes its record, so the next recall
  // finds none.
  await recallWait(flow, { ...notReady, is_thermostat_remote_access: true });
  // The access is taken back: that is no answer to the request of before.
  await recallWait(flow, notReady);
  expect(begunAt(flow, 'awaitingAccess')).toBeUndefined();
});

it.each<[string, () => void]>([
  ['given up', () => forgetWait(flow)],
  ['too old', () => keepWait(flow, 'searchingEquipment', hoursAgo(4))],
  ['unreadable', () => void KeyValueStorage.setItem('awaited-1', 'yes')],
])('begins anew after a wait that is %s', async (_, spoil) => {
  // The unreadable case writes straight to the key of this id, so the two must match.
  open('1');
  keepWait(flow, 'searchingEquipment', hoursAgo(1));
  spoil();
  await recallWait(flow, notReady);
  expect(begunAt(flow, 'searchingEquipment')).toBeUndefined();
});
