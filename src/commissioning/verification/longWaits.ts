import { KeyValueStorage } from '@/api/storage';
import type { ThermostatVerification } from '@/constants/jobs';
import type { Flow } from '@/flow';
import { readStored } from '../stored';
import type { Stage } from './machine';

interface LongWait {
  stage: Stage;
  since: number;
}

/** An access that was granted has run out by then, so that the lack of one no longer tells how the wait ended. */
const LONGEST_WAIT = 3 * 3_600_000;

/** What each wait is for. */
const aims: { readonly [Name in Stage]?: keyof ThermostatVerification } = {
  awaitingConnection: 'is_thermostat_online',
  awaitingAccess: 'is_thermostat_remote_access',
  searchingEquipment: 'is_equipment_ready',
};

const keyOf = (flow: Flow) => `awaited-${flow.getState().job.currentTask.id}`;

const recalled = new Map<string, LongWait>();

/** When the user began to wait at this stage, if the wait is still on. */
export const begunAt = (flow: Flow, stage?: Stage): number | undefined => {
  const wait = recalled.get(keyOf(flow));
  return wait?.stage === stage ? wait?.since : undefined;
};

/** Keeps a wait for the current task, so that it is taken up where it stood when the app has been closed meanwhile. */
export function keepWait(flow: Flow, stage: Stage, since: number): void {
  if (aims[stage]) void KeyValueStorage.setItem(keyOf(flow), { stage, since } satisfies LongWait);
}

/** The user has given up, or the thermostat's owner has declined. */
export function forgetWait(flow: Flow): void {
  recalled.delete(keyOf(flow));
  void KeyValueStorage.deleteItem(keyOf(flow));
}

/** Looks whether the current task was waited for, and still has to be. */
export async function recallWait(flow: Flow, verification: ThermostatVerification): Promise<void> {
  const key = keyOf(flow);
  const wait = await readStored<LongWait>(key);
  const aim = wait && aims[wait.stage];
  const isOn = aim && !verification[aim] && Date.now() - wait.since < LONGEST_WAIT;
  if (isOn) recalled.set(key, wait);
  else recalled.delete(key);
  if (wait && !isOn) void KeyValueStorage.deleteItem(key);
}
