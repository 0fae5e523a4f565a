import { useEffect, useRef, useState } from 'react';
import { COMPLETE_VERIFY_CHARGE, GET_RUN_CHARGE_VALUES, ON_RUN_CHARGE } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import {
  chargeVerificationStoppedAlertData,
  chargeVerificationSystemTestFailedAlertData,
  generatingReportAlertData,
  networkErrorAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import type { VerifyChargeRun } from '@/store/jobRecords';
import { followRun, readTask } from '../../taskRecords';
import { TaskStatus } from '../../tasks/steps';
import { useInFront } from '../../useInFront';
import { useOnline } from '../../useOnline';
import { watchTask } from '../watchTask';
import { isMeasured, withRecord } from './chargeRun';
import { endFailure } from './notices';
import { forgetReport, isReportTold, reportTold } from './reportNotice';

async function noticeOf(record: VerifyChargeRun) {
  const { id, status, message, is_report_generated } = record;
  if (is_report_generated && isMeasured(record) && !(await isReportTold(id))) {
    void reportTold(id);
    return generatingReportAlertData;
  }
  if (status?.name !== TaskStatus.Stopped) return undefined;
  return message === StringConstants.Errors.SystemTestFailed
    ? chargeVerificationSystemTestFailedAlertData
    : chargeVerificationStoppedAlertData;
}

/**
 * Follows the verification of the charge that runs on the current task's thermostat, and ends it. `leave`, which must
 * stay the same function, is called when it is ended or when there is none.
 */
export function useChargeRun(leave: () => void) {
  const flow = useFlow();
  const task = useFlowSelector(({ job }) => job.currentTask);
  const isInFront = useInFront();
  const isOnline = useOnline();
  const isOffline = isOnline === false;
  const [run, setRun] = useState(() => {
    // A colleague may have started another one since the task was read.
    const present = task.run_charges?.[0];
    return present?.status?.name === TaskStatus.Running ? present : undefined;
  });
  const [alert, setAlert] = useState<AlertData>();
  const [isEnding, setEnding] = useState(false);
  const [askNow, setAskNow] = useState<() => void>();
  const underWay = useRef(false);
  const id = run?.id;

  useEffect(() => {
    // The end that was asked for here is no news.
    if (!isInFront || isEnding) return;
    let isOver = false;
    const take = async (record: VerifyChargeRun) => {
      // Accepted on another phone.
      if (record.status?.name === TaskStatus.Complete) return leave();
      setRun((shown) => withRecord(shown, record));
      const notice = await noticeOf(record);
      if (notice && !isOver) setAlert(notice);
    };
    const endWatch = watchTask(flow, {
      document: GET_RUN_CHARGE_VALUES,
      onTask: ({ run_charges }) => {
        const record = followRun(run_charges, id);
        if (record) void take(record);
        else if (!id) leave();
      },
      run: {
        document: ON_RUN_CHARGE,
        id,
        onPush: ({ onRunCharge }) => {
          if (onRunCharge) void take(onRunCharge);
        },
      },
      onSilence: (ask) => setAskNow(() => ask),
      onLoss: setAlert,
    });
    return () => {
      isOver = true;
      endWatch();
    };
    // Without a connection the first reading tells so at once.
  }, [flow, isInFront, isOffline, isEnding, id, leave]);

  const end = async (verify_charge_status: 'complete' | 'stop') => {
    if (underWay.current || !id) return;
    if (!isOnline) return setAlert(networkErrorAlertData);
    underWay.current = true;
    setEnding(true);
    const input = { id, job_thermostat_id: task.id ?? '', verify_charge_status };
    try {
      const ending = GraphqlExecutor.execute(COMPLETE_VERIFY_CHARGE, { input }).then(({ data }) => {
        if (!data?.completeVerifyCharge) throw new Error('The cloud has not ended the verification');
      });
      await answerOrFound<unknown>(ending, async () => {
        const task = await readTask(flow, input.job_thermostat_id, GET_RUN_CHARGE_VALUES);
        const ended = task?.run_charges?.find((run) => run.id === id);
        return ended && ended.status?.name !== TaskStatus.Running ? ended : undefined;
      });
      void forgetReport(id);
      leave();
    } catch (failure) {
      underWay.current = false;
      setEnding(false);
      setAlert(endFailure(failure as Error));
    }
  };

  return { run, askNow, alert, setAlert, isEnding, end };
}
