import type { NavigationHelpers, ParamListBase } from '@react-navigation/native';
import { CustomerService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { Routes } from '@/constants/routes';
import { AppStore } from '@/store';
import type { CustomerRecord, LocationRecord, SystemRecord } from '@/store/records';
import type { FaultDetailsParams } from './routes';

/** The navigation of the tabs, or of the whole app. */
type TabNavigation = Pick<NavigationHelpers<ParamListBase>, 'navigate' | 'getState'>;

/** A customer with one of the systems, unless that system is gone. */
export interface FoundSystem {
  customer: CustomerRecord;
  place?: { location: LocationRecord; system: SystemRecord };
}

const service = new CustomerService();

export async function findSystem(customerId: string, systemId: string): Promise<FoundSystem> {
  const customer = await service.getCustomer(customerId);
  if (!customer?.locations) throw new Error('The customer is gone');
  for (const location of customer.locations) {
    const system = location.systems?.find(({ id }) => id === systemId);
    if (system) return { customer, place: { location, system } };
  }
  return { customer };
}

/** Opens a system, or one of its faults, above its customer and the customer list, wherever the user is. */
export function openSystem(
  navigation: TabNavigation,
  { customer, place }: FoundSystem,
  fault?: FaultDetailsParams,
): void {
  AppStore.dispatch(setCustomer(customer));
  if (place) AppStore.dispatch(setSystem(place.system));
  const routes = [
    customerList(navigation),
    {
      name: Routes.CustomerDetail,
      params: { id: customer.id, title: `${customer.first_name} ${customer.last_name}` },
    },
  ];
  if (place) {
    const { location, system } = place;
    routes.push({
      name: Routes.SystemDetail,
      params: { currentSystem: system, currentLocation: location, homeSold: location.home_sold },
    });
  }
  if (fault) routes.push({ name: Routes.FaultDetails, params: fault });
  // As one state: the tab may not have been opened before.
  navigation.navigate(Routes.Customers, { state: { index: routes.length - 1, routes } });
}

/** The list that stands already keeps its place. */
function customerList(navigation: TabNavigation): { name: string; params?: object } {
  const tab = navigation.getState()?.routes.find(({ name }) => name === Routes.Customers);
  return tab?.state?.routes[0] ?? { name: Routes.CustomerListing };
}
