import { KeyValueStorage } from '@/api/storage';
import type { ThermostatVerification } from '@/constants/jobs';
import { AppStore } from '@/store';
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

const currentKey = () => `awaited-${AppStore.getState().job.currentTask.id}`;

let recalled: LongWait | undefined;

/** When the user began to wait at this stage, if the wait is still on. */
export const begunAt = (stage?: Stage): number | undefined =>
  stage && recalled?.stage === stage ? recalled.since : undefined;

/** Keeps a wait for the current task, so that it is taken up where it stood when the app has been closed meanwhile. */
export function keepWait(stage: Stage, since: number): void {
  if (aims[stage]) void KeyValueStorage.setItem(currentKey(), { stage, since } satisfies LongWait);
}

/** The user has given up, or the thermostat's owner has declined. */
export function forgetWait(): void {
  recalled = undefined;
  void KeyValueStorage.deleteItem(currentKey());
}

/** Looks whether the current task was waited for, and still has to be. */
export async function recallWait(verification: ThermostatVerification): Promise<void> {
  const wait = await readStored<LongWait>(currentKey());
  const aim = wait && aims[wait.stage];
  const isOn = aim && !verification[aim] && Date.now() - wait.since < LONGEST_WAIT;
  if (wait && !isOn) forgetWait();
  recalled = isOn ? wait : undefined;
}
