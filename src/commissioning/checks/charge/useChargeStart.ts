import { useEffect, useState } from 'react';
import {
  GET_RUN_CHARGE_VALUES,
  JOB_THERMOSTAT_VERIFY_CHARGE,
  VERIFY_THERMOSTAT_STATUS,
} from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import {
  eqNotSupportedTestAlertData,
  genericFailureAlertData,
  networkErrorAlertData,
  systemTestIsRunningAlert,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useNewest } from '@/components/common/reading/useNewest';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { JobSteps } from '@/constants/enumerations';
import { useFlow, useFlowSelector } from '@/flow';
import type { VerifyChargeRun } from '@/store/jobRecords';
import { changeTask, isBegun, readTask } from '../../taskRecords';
import { TaskStatus } from '../../tasks/steps';
import { useInFront } from '../../useInFront';
import { useOnline } from '../../useOnline';
import { startFailure } from './notices';
import { reportAwaited } from './reportNotice';

async function isRunGoingOn(job_thermostat_id: string, signal: AbortSignal): Promise<boolean> {
  const { data } = await GraphqlExecutor.execute(
    VERIFY_THERMOSTAT_STATUS,
    { job_thermostat_id, step: JobSteps.RunCharges },
    { keepErrors: true, signal },
  );
  return data?.verifyThermostatStatus?.run_charge_is_runnig === true;
}

interface Ways {
  /** The task has a run that goes on. */
  onRun: () => void;
  onSkipped: () => void;
}

/** Starts the verification of the charge, unless one is going on already. */
export function useChargeStart(ways: Ways) {
  const flow = useFlow();
  const { currentTask, thermostatVerification } = useFlowSelector(({ job }) => job);
  const taskId = currentTask.id ?? '';
  const isInFront = useInFront();
  const isOnline = useOnline();
  const [isLooking, setLooking] = useState(false);
  const { isBusy: isStarting, run } = useOneAtATime();
  const [alert, setAlert] = useState<AlertData>();
  const newestWays = useNewest(ways);

  useEffect(() => {
    if (!isInFront || isOnline === undefined) return;
    setAlert(isOnline ? undefined : networkErrorAlertData);
    if (!isOnline) return;
    const ending = new AbortController();
    setLooking(true);
    void isRunGoingOn(taskId, ending.signal)
      .catch(() => false)
      .then((isRunning) => {
        if (ending.signal.aborted) return;
        setLooking(false);
        if (isRunning) newestWays.current.onRun();
      });
    return () => {
      ending.abort();
      setLooking(false);
    };
  }, [taskId, isInFront, isOnline, newestWays]);

  const start = async (skip_status: boolean) => {
    if (!isOnline) return setAlert(networkErrorAlertData);
    const { added_charge, recommended_charge } = thermostatVerification.run_charge_values;
    const input = {
      job_thermostat_id: taskId,
      added_charge,
      recommended_charge,
      skip_status,
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    };
    try {
      const run = await answerOrFound<VerifyChargeRun | null | undefined>(
        GraphqlExecutor.execute(JOB_THERMOSTAT_VERIFY_CHARGE, { input }).then(
          ({ data }) => data?.jobThermostatVerifyCharge,
        ),
        async () => {
          const made = (await readTask(flow, taskId, GET_RUN_CHARGE_VALUES))?.run_charges?.[0];
          return made && isBegun(made, skip_status) ? made : undefined;
        },
      );
      if (!run) setAlert(genericFailureAlertData);
      else if (skip_status) ways.onSkipped();
      else {
        void reportAwaited(run.id);
        // The user may be at another thermostat by now.
        changeTask(flow, taskId, (task) => ({ ...task, run_charges: [run] }));
        ways.onRun();
      }
    } catch (failure) {
      setAlert(startFailure(failure as Error));
    }
  };

  const startVerification = () => {
    const { equipments, is_equipment_ready, is_equipment_supported } = thermostatVerification;
    if (!equipments.length || !is_equipment_ready || !is_equipment_supported) {
      return setAlert(eqNotSupportedTestAlertData);
    }
    if (currentTask.system_tests?.[0]?.status?.name === TaskStatus.Running) {
      return setAlert(systemTestIsRunningAlert);
    }
    void run(() => start(false));
  };

  return {
    isBusy: isLooking || isStarting,
    alert,
    closeAlert: () => setAlert(undefined),
    verify: startVerification,
    skip: () => void run(() => start(true)),
  };
}
