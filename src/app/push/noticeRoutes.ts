import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { JobsService } from '@/api/services';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { NoticeData } from '@/platform/push';
import { findSystem, openSystem } from '@/screens/customers/openFromElsewhere';
import { AppStore } from '@/store';
import { setCurrentJob } from '@/store/job';
import { setNavStack } from '@/store/navigation';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Opens the screens of a notice whose records have been read. */
type OpenScreens = (navigation: Navigation) => void;

/** A fault with its system, its customer and the customer list beneath it. */
async function faultDetails({ customerId, systemId, faultDetailId }: NoticeData): Promise<OpenScreens> {
  const found = await findSystem(String(customerId), String(systemId));
  return (navigation) =>
    openSystem(navigation, found, { faultId: String(faultDetailId), SystemId: String(systemId) });
}

/** A job's tasks above the list of jobs, in the Tools tab. */
async function jobTasks(notice: NoticeData): Promise<OpenScreens> {
  const jobs = await new JobsService().getJobs();
  const job = jobs?.items?.find(({ id }) => id === notice.jobId);
  return (navigation) => {
    if (!job) return;
    // The screens that several tools share go by it.
    AppStore.dispatch(setNavStack(StringConstants.TesmorInstaller.NavigationCard.Cloudcommission.Title));
    AppStore.dispatch(setCurrentJob(job));
    navigation.navigate(Routes.Tools, {
      screen: Routes.CloudCommissioningJobs.CloudCommissioningJobsNavigator,
      initial: false,
      pop: true,
      params: { screen: Routes.CloudCommissioningJobs.JobTasks, initial: false },
    });
  };
}

/** Reads what a notice is about. Its screens open when the result is called. */
export const readNotice = (notice: NoticeData): Promise<OpenScreens> =>
  notice.customerId ? faultDetails(notice) : jobTasks(notice);
