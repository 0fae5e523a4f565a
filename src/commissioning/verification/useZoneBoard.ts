import { useEffect, useRef, useState } from 'react';
import { UPDATE_ZONE_BOARD_SETTING, VERIFY_THERMOSTAT_STATUS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { useReading } from '@/components/common/useReading';
import { useFlow, useFlowSelector } from '@/tools/flow';
import { changeTask } from '../taskRecords';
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

/** The zone settings of the current task's thermostat: as the job has them, or as they are at the thermostat. */
export function useZoneBoard(startsFromThermostat: boolean) {
  const flow = useFlow();
  const task = useFlowSelector(({ job }) => job.currentTask);
  const id = task.id ?? '';
  const recorded: Zones = { is_zone_board: task.is_zone_board === true, is_zone_1: task.is_zone_1 === true };
  const [chosen, choose] = useState<Zones>();
  const [isSaving, setSaving] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const underWay = useRef(false);

  const { shown, failed, awaited, load } = useReading(checkThermostat);
  useEffect(() => void load(id), [load, id]);
  const found = shown?.answer;

  /** Completes with whether the thermostat has taken them. */
  const save = async (zones: Zones): Promise<boolean> => {
    if (underWay.current) return false;
    underWay.current = true;
    setSaving(true);
    const answer = await GraphqlExecutor.execute(
      UPDATE_ZONE_BOARD_SETTING,
      { id, ...zones },
      { keepErrors: true },
    ).catch(() => undefined);
    underWay.current = false;
    setSaving(false);
    const isSaved = answer?.data?.updateJobThermostat === true;
    if (isSaved) changeTask(flow, id, (before) => ({ ...before, ...zones }));
    else setFailed(true);
    return isSaved;
  };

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
