import {
  CommonActions,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { JobsService } from '@/api/services';
import { openJob } from '@/commissioning/openJob';
import { Routes } from '@/constants/routes';
import { GraphqlFailure } from '@/platform/graphql';
import type { NoticeData } from '@/platform/push';
import { findSystem, openSystem } from '@/screens/customers/openFromElsewhere';
import type { Job } from '@/store/jobRecords';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Opens the screens of a notice whose records have been read. */
export type OpenScreens = (navigation: Navigation) => void;

/** A fault with its system, its customer and the customer list beneath it. */
async function faultDetails({ customerId, systemId, faultDetailId }: NoticeData): Promise<OpenScreens> {
  const found = await findSystem(String(customerId), String(systemId));
  return (navigation) =>
    openSystem(navigation, found, { faultId: String(faultDetailId), SystemId: String(systemId) });
}

async function jobTasks({ jobId }: NoticeData): Promise<OpenScreens> {
  const jobs = await new JobsService().getJobs();
  const job = jobs.items.find(({ id }) => id === jobId);
  if (!job) throw new GraphqlFailure([{ message: 'This job is no longer there.' }]);
  return (navigation) => openTasks(navigation, job);
}

const { CloudCommissioningJobsNavigator, JobList, JobTasks } = Routes.CloudCommissioningJobs;
const overviews: readonly string[] = [JobList, JobTasks];

/**
 * A job's tasks above the list of jobs, in the Tools tab. What is open there stays beneath, with all that was entered;
 * only another job's overview makes room.
 */
function openTasks(navigation: Navigation, job: Job): void {
  const tabs = navigation.getRootState();
  if (!tabs) return;
  const tools = tabs.routes.find(({ name }) => name === Routes.Tools)?.state as NavigationState | undefined;
  const open = tools?.routes ?? [{ name: Routes.Tools }];
  const top = open.at(-1);
  const isInJob = top?.name === CloudCommissioningJobsNavigator;
  const jobScreens = (isInJob && (top.state as NavigationState | undefined)?.routes) || [{ name: JobList }];
  const isOverview = jobScreens.every(({ name }) => overviews.includes(name));
  const tasks = [
    ...(isOverview ? jobScreens.slice(0, 1) : jobScreens),
    { name: JobTasks, params: openJob(job) },
  ];
  const routes = [
    ...(isInJob ? open.slice(0, -1) : open),
    {
      ...(isInJob ? top : { name: CloudCommissioningJobsNavigator }),
      state: { index: tasks.length - 1, routes: tasks },
    },
  ];
  // The tab shares its name with its first screen, which would be nearer.
  navigation.dispatch({
    ...CommonActions.navigate(Routes.Tools, { state: { index: routes.length - 1, routes } }),
    target: tabs.key,
  });
}

/** Reads what a notice is about. Its screens open when the result is called. */
export const readNotice = (notice: NoticeData): Promise<OpenScreens> =>
  notice.customerId ? faultDetails(notice) : jobTasks(notice);
