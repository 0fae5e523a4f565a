import { useEffect, useState } from 'react';
import { GET_RUN_CHARGE_VALUES, JOB_THERMOSTAT_VERIFY_CHARGE } from '@/api/documents';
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
import { useFlow, useFlowSelector, type Flow } from '@/flow';
import type { JobTask, VerifyChargeRun } from '@/store/jobRecords';
import { changeTask, isBegun, readTask } from '../../taskRecords';
import { TaskStatus } from '../../tasks/steps';
import { useInFront } from '../../useInFront';
import { useOnline } from '../../useOnline';
import { verify } from '../../verification/requests';
import { startFailure } from './notices';
import { reportAwaited } from './reportNotice';

/**
 * Looks at the thermostat anew. Gives the run that a colleague has started to the flow's task, and completes with
 * whether there is one.
 */
async function findRun(flow: Flow, signal: AbortSignal): Promise<boolean> {
  const { id = '' } = flow.getState().job.currentTask;
  // The weights follow from the last system test, which may be another one by now.
  const answer = await verify(flow, 'JobTasks', signal);
  if (typeof answer === 'string' || !answer.verification.run_charge_is_runnig) return false;
  const task = await readTask(flow, id, GET_RUN_CHARGE_VALUES, signal);
  if (!task || signal.aborted) return false;
  changeTask(flow, task.id, (before) => ({ ...before, ...(task as Partial<JobTask>) }));
  return Boolean(task.run_charges?.[0]?.id);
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
    void findRun(flow, ending.signal)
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
  }, [flow, isInFront, isOnline, newestWays]);

  const start = async (skip_status: boolean) => {
    if (!isOnline) return setAlert(networkErrorAlertData);
    const { added_charge, recommended_charge } = thermostatVerification.run_charge_values;
    const input = {
      job_thermostat_id: currentTask.id ?? '',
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
          const made = (await readTask(flow, currentTask.id, GET_RUN_CHARGE_VALUES))?.run_charges?.[0];
          return made && isBegun(made, skip_status) ? made : undefined;
        },
      );
      if (!run) setAlert(genericFailureAlertData);
      else if (skip_status) ways.onSkipped();
      else {
        void reportAwaited(run.id);
        // The user may be at another thermostat by now.
        changeTask(flow, input.job_thermostat_id, (task) => ({ ...task, run_charges: [run] }));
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
