/*
 * Starts or skips a system test through one mutation and keeps what a screen shows of it: the run,
 * a busy text, an alert and a way to ask again. While the screen is in front, an effect hands the
 * run's id to watchTask, whose readings and live pushes both end in judge. That function keeps a
 * run that is still running and turns a final status into an alert. An outcome alert suspends the
 * watch until it is closed, and a changed run id opens a new watch for that id.
 */
import { useEffect, useState } from 'react';
import { GET_RUN_TEST_VALUES, JOB_THERMOSTAT_RUN_TEST, RUN_TEST_SUBSCRIPTION } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import {
  eqNotSupportedTestAlertData,
  genericFailureAlertData,
  networkErrorAlertData,
  systemTestFailAlertData,
  systemTestStopAlertData,
  systemTestSuccessfulAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import type { SystemTestRun } from '@/store/jobRecords';
import { followRun, isBegun, readTask } from '../../taskRecords';
import { TaskStatus } from '../../tasks/steps';
import { useInFront } from '../../useInFront';
import { useOnline } from '../../useOnline';
import { watchTask } from '../watchTask';
import { forgetDraft } from './draft';
import { currentTest } from './testValues';

const { StartSystemTest, SkipSystemTest } = StringConstants.Loader;

type Run = Pick<SystemTestRun, 'id' | 'status' | 'created_at'>;

const outcomes: Readonly<Record<string, AlertData | undefined>> = {
  [TaskStatus.Complete]: systemTestSuccessfulAlertData,
  [TaskStatus.Failed]: systemTestFailAlertData,
  [TaskStatus.Stopped]: systemTestStopAlertData,
};

/** Starts the system test of the current task's thermostat, or takes up the one that runs, and follows it to its end. */
export function useSystemTest(onSkipped: () => void) {
  const flow = useFlow();
  const { currentTask, thermostatVerification, orientation } = useFlowSelector(({ job }) => job);
  const isInFront = useInFront();
  const isOnline = useOnline();
  // Only a plain false counts as offline here, whereas start refuses every falsy value, so nothing
  // is sent while the connection is still unknown.
  const isOffline = isOnline === false;
  const [running, setRunning] = useState<Run | undefined>(() => {
    if (!thermostatVerification.system_test_is_runnig) return undefined;
    // One that a colleague has started since the task was read is not known yet.
    const test = currentTask.system_tests?.[0];
    // The empty id means "a test runs, but which one is unknown". It is not undefined, so judge
    // still reports an outcome, yet it is falsy, so watchTask opens no run subscription until a
    // reading brings the real id.
    return test?.status?.name === TaskStatus.Running ? test : { id: '' };
  });
  const [busyText, setBusyText] = useState<string>();
  const [alert, setAlert] = useState<AlertData>();
  const [askNow, setAskNow] = useState<() => void>();
  const { run: runAlone } = useOneAtATime();
  const runningId = running?.id;
  const isTold = Object.values(outcomes).includes(alert);

  useEffect(() => {
    if (!isInFront || isTold) return;
    const judge = (run?: Run | null) => {
      // Merging keeps fields that a push leaves out. As the effect depends on the id alone, an
      // update of the same run doesn't restart the watch.
      if (run?.status?.name === TaskStatus.Running) return setRunning((before) => ({ ...before, ...run }));
      const outcome = outcomes[run?.status?.name ?? ''];
      // Without a test that runs, this is how an earlier one ended.
      if (!outcome || runningId === undefined) return;
      setAlert(outcome);
      if (outcome === systemTestSuccessfulAlertData) setRunning(undefined);
    };
    return watchTask(flow, {
      document: GET_RUN_TEST_VALUES,
      onTask: ({ system_tests }) => judge(followRun(system_tests, runningId)),
      run: {
        document: RUN_TEST_SUBSCRIPTION,
        id: runningId,
        onPush: ({ onSystemTest }) => judge(onSystemTest),
      },
      // React calls a function given to a state setter, so the function to be stored is wrapped in
      // another. An undefined ask clears it.
      onSilence: (ask) => setAskNow(() => ask),
      // A loss alert is not among the outcomes, so the watch goes on beneath it. With the run
      // cleared, an ended run is no longer reported, but one that judge gets as Running is taken
      // up again.
      onLoss: (loss) => {
        setRunning(undefined);
        setAlert(loss);
      },
    });
    // Without a connection the first reading tells so at once.
  }, [flow, isInFront, isTold, isOffline, runningId]);

  const start = async (skip_status: boolean) => {
    if (!isOnline) return setAlert(networkErrorAlertData);
    setBusyText(skip_status ? SkipSystemTest : StartSystemTest);
    const { total_line_set, liquid_line_diameter, suction_diameter, weight, required_trim_charge } =
      currentTest(currentTask);
    const input = {
      job_thermostat_id: currentTask.id ?? '',
      total_line_set,
      liquid_line_diameter,
      suction_diameter,
      weight,
      required_trim_charge,
      skip_status,
      orientation,
    };
    // The second function reads the task and offers its first test if isBegun accepts it. After
    // the catch, an undefined answer means failure, while an answer without a run means that the
    // cloud replied but gave none.
    const answer = await answerOrFound<{ run?: Run | null }>(
      GraphqlExecutor.execute(JOB_THERMOSTAT_RUN_TEST, { input }).then(({ data }) => ({
        run: data?.jobThermostatRunTest,
      })),
      async () => {
        const run = (await readTask(flow, currentTask.id, GET_RUN_TEST_VALUES))?.system_tests?.[0];
        return run && isBegun(run, skip_status) ? { run } : undefined;
      },
    ).catch(() => undefined);
    setBusyText(undefined);
    const run = answer?.run;
    // The draft goes only once a run is there, so a failed start keeps what was entered.
    if (run) forgetDraft(currentTask);
    if (run && skip_status) onSkipped();
    else if (run) setRunning(run);
    else setAlert(answer && !skip_status ? eqNotSupportedTestAlertData : genericFailureAlertData);
  };

  return {
    running,
    askNow,
    busyText,
    alert,
    closeAlert: () => setAlert(undefined),
    start: (isSkip: boolean) => runAlone(() => start(isSkip)),
  };
}
