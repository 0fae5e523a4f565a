import { KeyValueStorage } from '@/api/storage';
import { verifyThermostatDefaultResponse as notReady } from '@/constants/jobs';
import { AppStore } from '@/store';
import { setCurrentTask } from '@/store/job';
import { begunAt, forgetWait, keepWait, recallWait } from './longWaits';

const hoursAgo = (hours: number) => Date.now() - hours * 3_600_000;
const open = (id: string) => AppStore.dispatch(setCurrentTask({ id }));

it('takes up a wait of the same thermostat, unless it has come to its end', async () => {
  const since = hoursAgo(1);
  open('1');
  keepWait('awaitingAccess', since);
  await recallWait(notReady);
  expect(begunAt('awaitingAccess')).toBe(since);
  expect(begunAt('awaitingConnection')).toBeUndefined();

  open('2');
  await recallWait(notReady);
  expect(begunAt('awaitingAccess')).toBeUndefined();

  open('1');
  await recallWait({ ...notReady, is_thermostat_remote_access: true });
  // The access is taken back: that is no answer to the request of before.
  await recallWait(notReady);
  expect(begunAt('awaitingAccess')).toBeUndefined();
});

it.each<[string, () => void]>([
  ['given up', () => forgetWait()],
  ['too old', () => keepWait('searchingEquipment', hoursAgo(4))],
  ['unreadable', () => void KeyValueStorage.setItem('awaited-1', 'yes')],
])('begins anew after a wait that is %s', async (_, spoil) => {
  open('1');
  keepWait('searchingEquipment', hoursAgo(1));
  spoil();
  await recallWait(notReady);
  expect(begunAt('searchingEquipment')).toBeUndefined();
});
