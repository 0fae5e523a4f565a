import { selected } from '@/api/live/selection';
import { CustomerService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { customerName } from '@/components/customers/customers';
import { openAboveCustomers, type TabNavigation } from '@/components/customers/openAboveCustomers';
import { Routes } from '@/constants/routes';
import { GraphqlFailure } from '@/platform/graphql';
import type { FaultDetailsParams } from '@/routes/customers';
import { AppStore } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { CustomerRecord, LocationRecord, SystemRecord } from '@/store/records';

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

/** Opens a system, or one of its faults, above its customer and the customer list, wherever the user is. */
export function openSystem(tabs: TabNavigation, found: FoundSystem, fault?: FaultDetailsParams): void {
  const { customer, place } = found;
  const screens = [
    { name: Routes.CustomerDetail, params: { id: customer.id, title: customerName(customer) } },
    ...(place
      ? [{ name: Routes.SystemDetail, params: { currentSystem: place.system.id, customerId: customer.id } }]
      : []),
    ...(fault ? [{ name: Routes.FaultDetails, params: fault }] : []),
  ];
  openAboveCustomers(tabs, screens, () => selectSystem(found));
}
