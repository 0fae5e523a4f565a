import type { NavigationHelpers, NavigationState, ParamListBase } from '@react-navigation/native';
import { selected } from '@/api/live/selection';
import { CustomerService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { askBeforeLoss } from '@/components/common/askBeforeLoss';
import { Routes } from '@/constants/routes';
import { GraphqlFailure } from '@/platform/graphql';
import { AppStore } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { CustomerRecord, LocationRecord, SystemRecord } from '@/store/records';
import type { FaultDetailsParams } from './routes';

/** The navigation of the tabs, or of the whole app. */
type TabNavigation = Pick<NavigationHelpers<ParamListBase>, 'navigate' | 'getState'>;

interface SystemPlace {
  location: LocationRecord;
  system: SystemRecord;
}

/** A customer with one of the systems, unless that system is gone. */
interface FoundSystem {
  customer: CustomerRecord;
  place?: SystemPlace;
}

const service = new CustomerService();

function placeOf(systemId: string, { locations }: SelectedCustomer): SystemPlace | undefined {
  for (const location of locations ?? []) {
    const system = location.systems?.find(({ id }) => id === systemId);
    if (system) return { location, system };
  }
  return undefined;
}

export async function findSystem(customerId: string, systemId: string): Promise<FoundSystem> {
  const customer = await service.getCustomer(customerId);
  if (!customer?.locations) throw new GraphqlFailure([{ message: 'This customer is no longer there.' }]);
  return { customer, place: placeOf(systemId, customer) };
}

/** The system as the store holds it, when its customer is the selected one. */
export function heldSystem(customerId: string, systemId: string): SystemPlace | undefined {
  const customer = selected.customer();
  return customer?.id === customerId ? placeOf(systemId, customer) : undefined;
}

/** The detail screens show the selected records. */
export function selectSystem({ customer, place }: FoundSystem): void {
  AppStore.dispatch(setCustomer(customer));
  if (place) AppStore.dispatch(setSystem(place.system));
}

const reportSteps: readonly string[] = Object.values(Routes.Report);

/**
 * Opens a system, or one of its faults, above its customer and the customer list, wherever the user is. A report that
 * is being made there is shown before it has to go.
 */
export function openSystem(navigation: TabNavigation, found: FoundSystem, fault?: FaultDetailsParams): void {
  const { customer, place } = found;
  const tab = navigation.getState()?.routes.find(({ name }) => name === Routes.Customers);
  const open = (tab?.state as NavigationState | undefined)?.routes ?? [];
  const routes = [
    // The list that stands already keeps its place.
    open[0] ?? { name: Routes.CustomerListing },
    {
      name: Routes.CustomerDetail,
      params: { id: customer.id, title: `${customer.first_name} ${customer.last_name}` },
    },
    ...(place
      ? [{ name: Routes.SystemDetail, params: { currentSystem: place.system.id, customerId: customer.id } }]
      : []),
    ...(fault ? [{ name: Routes.FaultDetails, params: fault }] : []),
  ];
  const isReporting = open.some(({ name }) => reportSteps.includes(name));
  if (isReporting) navigation.navigate(Routes.Customers);
  const openScreens = () => {
    selectSystem(found);
    // As one state: the tab may not have been opened before.
    navigation.navigate(Routes.Customers, { state: { index: routes.length - 1, routes } });
  };
  askBeforeLoss(isReporting, openScreens, 'Your entries wait for the next report of the same system.');
}
