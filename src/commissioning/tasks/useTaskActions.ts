import { useEffect, useState } from 'react';
import { COMPLETE_JOB, LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import {
  completeJobAlertData,
  deleteJobThermostatFailedAlertData,
  genericFailureAlertData,
  networkErrorAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { untilFocused } from '@/components/common/navigation/untilFocused';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { JobStatusName } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { openDatamap, wholeDatamap } from '@/datamap';
import { hand, useFlow, useFlowSelector } from '@/flow';
import { datamapOfJobThermostat } from '@/profiles/apply/readDatamap';
import type { CommissioningScreenProps, ReportUrls } from '@/routes/commissioning';
import type { JobTask } from '@/store/jobRecords';
import { showToast } from '@/utils/common';
import { signedAddress } from '../jobs/report/signedAddress';
import { removeCurrentTask } from '../taskRecords';
import { useInFront } from '../useInFront';

const { Loader, Errors } = StringConstants;

interface Options {
  navigation: CommissioningScreenProps<'JobTasks'>['navigation'];
  isOnline?: boolean;
  load: () => Promise<void>;
}

async function completeJob(id: string): Promise<boolean> {
  const { data } = await GraphqlExecutor.execute(COMPLETE_JOB, { id }, { keepErrors: true });
  return data?.completeJob === true;
}

async function isJobCompleted(jobId: string): Promise<boolean> {
  const { data } = await GraphqlExecutor.execute(LIST_JOBS);
  const job = data?.listJobs?.items.find(({ id }) => id === jobId);
  return job?.status?.name === JobStatusName.completed;
}

/** What can be done with a job and its thermostats besides their steps: one thing at a time, and only online. */
export function useTaskActions({ navigation, isOnline, load }: Options) {
  const flow = useFlow();
  const jobId = useFlowSelector(({ job }) => job.currentJob.id);
  const [busyText, setBusyText] = useState<string>();
  const [alert, setAlert] = useState<AlertData>();
  const { run: runAlone } = useOneAtATime();

  const isInFront = useInFront();
  useEffect(() => {
    if (!isInFront) return;
    if (isOnline === false) setAlert(networkErrorAlertData);
    if (isOnline) setAlert((shown) => (shown === networkErrorAlertData ? undefined : shown));
  }, [isInFront, isOnline]);

  /** What has failed may be about something that a colleague has replaced or deleted. */
  const lookAgain = () => void load();

  /** Shows the alert that the work ends with, if any. */
  const run = (text: string, work: () => Promise<AlertData | void>, onFailure?: AlertData) =>
    runAlone(async () => {
      if (!isOnline) return setAlert(networkErrorAlertData);
      setAlert(undefined);
      setBusyText(text);
      const outcome = await work().catch(() => onFailure);
      setAlert(outcome ?? undefined);
      setBusyText(undefined);
      if (outcome) lookAgain();
    });

  const remove = () =>
    run(Loader.Delete, async () => {
      if (!(await removeCurrentTask(flow))) return deleteJobThermostatFailedAlertData;
      await load();
    });

  const complete = () =>
    run(
      Loader.CompleteJob,
      async () => {
        // The answer may have got lost, or a colleague was faster.
        const isDone = (await completeJob(jobId).catch(() => false)) || (await isJobCompleted(jobId));
        if (!isDone) return completeJobAlertData;
        // The homeowner can be invited only there.
        await untilFocused(navigation);
        navigation.replace('JobComplete', { flow: flow.id });
      },
      completeJobAlertData,
    );

  const openReport = (task: Partial<JobTask>) =>
    run(Loader.ReportLoading, async () => {
      const asked = await Promise.all(
        (task.job_reports ?? []).map(async ({ id, type }) => ({
          type,
          id,
          url: await signedAddress(id).catch(() => ''),
        })),
      );
      const found = asked.filter(({ url }) => url);
      if (!found.length) return genericFailureAlertData;
      const reports: ReportUrls = Object.fromEntries(
        [...asked.filter(({ url }) => !url), ...found].map(({ type, ...report }) => [type, report]),
      );
      if (!navigation.isFocused()) return;
      flow.dispatch(hand({ reports }));
      navigation.navigate('CommissioningReportScreen', { flow: flow.id });
    });

  const openRemoteControl = ({ id = '' }: Partial<JobTask>) =>
    run(Loader.Loading, async () => {
      try {
        const datamap = wholeDatamap(await datamapOfJobThermostat(id));
        if (!navigation.isFocused()) return;
        flow.dispatch(openDatamap(datamap));
        navigation.navigate('RemoteControl', { flow: flow.id, thermostatId: id });
      } catch {
        showToast(Errors.RemoteAccessFailed);
        lookAgain();
      }
    });

  return { busyText, alert, setAlert, remove, complete, openReport, openRemoteControl };
}
