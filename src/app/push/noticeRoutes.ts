import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { CustomerService, JobsService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { NoticeData } from '@/platform/push';
import { AppStore } from '@/store';
import { setCurrentJob } from '@/store/job';
import { setNavStack } from '@/store/navigation';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Opens the screens of a notice whose records have been read. */
type OpenScreens = (navigation: Navigation) => void;

/** A fault with its system, its customer and the customer list beneath it. */
async function faultDetails(notice: NoticeData): Promise<OpenScreens> {
  const customer = await new CustomerService().getCustomer(String(notice.customerId));
  if (!customer?.locations) throw new Error('The customer is gone');
  const location = customer.locations.find(({ systems }) =>
    systems?.some((system) => system.id === notice.systemId),
  );
  const system = location?.systems?.find(({ id }) => id === notice.systemId);

  return (navigation) => {
    AppStore.dispatch(setCustomer(customer));
    if (system) AppStore.dispatch(setSystem(system));
    const systemDetail = location &&
      system && {
        name: Routes.SystemDetail,
        params: { currentSystem: system, currentLocation: location, homeSold: location.home_sold },
      };
    const routes = [
      customerList(navigation),
      {
        name: Routes.CustomerDetail,
        params: { id: customer.id, title: `${customer.first_name} ${customer.last_name}` },
      },
      ...(systemDetail ? [systemDetail] : []),
      { name: Routes.FaultDetails, params: { faultId: notice.faultDetailId, SystemId: notice.systemId } },
    ];
    // As one state: the tab may not have been opened before.
    navigation.navigate(Routes.Customers, { state: { index: routes.length - 1, routes } });
  };
}

/** The list that stands already keeps its place. */
function customerList(navigation: Navigation) {
  const tab = navigation.getRootState()?.routes.find(({ name }) => name === Routes.Customers);
  return tab?.state?.routes[0] ?? { name: Routes.CustomerListing };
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
