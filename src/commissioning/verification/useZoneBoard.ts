import { useEffect, useState } from 'react';
import { LIST_JOB_TASKS, UPDATE_ZONE_BOARD_SETTING, VERIFY_THERMOSTAT_STATUS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import { useReading } from '@/components/common/reading/useReading';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { useFlow, useFlowSelector } from '@/flow';
import { changeTask, readTask } from '../taskRecords';
import type { Zones } from './ZoneSwitches';

async function checkThermostat(job_thermostat_id: string) {
  const { data } = await GraphqlExecutor.execute(
    VERIFY_THERMOSTAT_STATUS,
    { job_thermostat_id },
    { keepErrors: true },
  );
  if (!data?.verifyThermostatStatus) throw new Error('No verification');
  return data.verifyThermostatStatus;
}

async function setZones(id: string, zones: Zones): Promise<boolean> {
  const variables = { id, ...zones };
  const { data } = await GraphqlExecutor.execute(UPDATE_ZONE_BOARD_SETTING, variables, { keepErrors: true });
  return data?.updateJobThermostat === true;
}

/** The zone settings of the current task's thermostat: as the job has them, or as they are at the thermostat. */
export function useZoneBoard(startsFromThermostat: boolean) {
  const flow = useFlow();
  const task = useFlowSelector(({ job }) => job.currentTask);
  const id = task.id ?? '';
  const recorded: Zones = { is_zone_board: task.is_zone_board === true, is_zone_1: task.is_zone_1 === true };
  const [chosen, choose] = useState<Zones>();
  const [hasFailed, setFailed] = useState(false);
  const { isBusy: isSaving, run } = useOneAtATime();

  const { shown, failed, awaited, load } = useReading(checkThermostat);
  useEffect(() => void load(id), [load, id]);
  const found = shown?.answer;

  /** Completes with whether the thermostat has taken them. */
  const save = (zones: Zones) =>
    run(async () => {
      const isSaved = await answerOrFound(setZones(id, zones), async () => {
        const stored = await readTask(flow, id, LIST_JOB_TASKS);
        const isSet = stored?.is_zone_board === zones.is_zone_board && stored.is_zone_1 === zones.is_zone_1;
        return isSet || undefined;
      }).catch(() => false);
      if (isSaved) changeTask(flow, id, (before) => ({ ...before, ...zones }));
      else setFailed(true);
      return isSaved;
    });

  return {
    recorded,
    zones: chosen ?? (startsFromThermostat && found ? found.zone_settings : recorded),
    choose,
    isReachable: found?.is_thermostat_online === true && found.is_thermostat_remote_access,
    checkAgain: failed && !awaited ? () => void load(id) : undefined,
    isBusy: awaited !== undefined || isSaving,
    save,
    hasFailed,
    closeAlert: () => setFailed(false),
  };
}
