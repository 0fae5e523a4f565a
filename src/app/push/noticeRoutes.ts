import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { CustomerService, JobsService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { Routes } from '@/constants/routes';
import type { NoticeData } from '@/platform/push';
import { AppStore } from '@/store';
import { setCurrentJob } from '@/store/job';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Opens a fault with its system, its customer and the customer list beneath it. */
export async function navigateToFaultDetails(notice: NoticeData, navigation: Navigation): Promise<void> {
  const customer = await new CustomerService().getCustomer(String(notice.customerId));
  if (!customer) throw new Error('The customer is gone');
  AppStore.dispatch(setCustomer(customer));

  const location = customer.locations?.find(({ systems }) =>
    systems?.some((system) => system.id === notice.systemId),
  );
  const system = location?.systems?.find(({ id }) => id === notice.systemId);

  navigation.navigate(Routes.Customers);
  // The screens of whatever customer was open go first.
  navigation.navigate(Routes.CustomerListing, undefined, { pop: true });
  navigation.navigate(Routes.CustomerDetail, {
    id: customer.id,
    title: `${customer.first_name} ${customer.last_name}`,
  });
  if (location && system) {
    AppStore.dispatch(setSystem(system));
    navigation.navigate(Routes.SystemDetail, {
      currentSystem: system,
      currentLocation: location,
      homeSold: location.home_sold,
    });
  }
  navigation.navigate(Routes.FaultDetails, { faultId: notice.faultDetailId, SystemId: notice.systemId });
}

/** Opens a job's tasks above the list of jobs. */
export async function navigateToJobTasks(notice: NoticeData, navigation: Navigation): Promise<void> {
  const jobs = await new JobsService().getJobs();
  const job = jobs?.items?.find(({ id }) => id === notice.jobId);
  if (!job) return;
  AppStore.dispatch(setCurrentJob(job));
  navigation.navigate(Routes.CloudCommissioningJobs.CloudCommissioningJobsNavigator, {
    screen: Routes.CloudCommissioningJobs.JobTasks,
    initial: false,
  });
}
