import { CustomerService, SystemService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import type { CreateSystemInput } from '@/api/schema.generated';
import { failureMessage } from '@/components/common/failureMessage';
import type { AppDispatch } from '@/store';
import type { SystemRecord } from '@/store/records';
import type { SystemDetailParams } from '../routes';
import type { FormPayload } from './types';

const CREATION_FAILED = 'System creation faild';
const NAME_TAKEN = 'System name already taken';

/** What the cloud is sent; it knows the rest of a thermostat and of an equipment by itself. */
const systemInput = ({
  customer,
  location,
  name,
  thermostats,
  equipments,
}: FormPayload): CreateSystemInput => ({
  ...(customer && ('id' in customer ? { customer_id: customer.id } : { customer })),
  ...(location && ('id' in location ? { location_id: location.id } : { location })),
  name,
  thermostats: thermostats.map(({ certificate_id, serial_number, thermostat_model_id }) => ({
    certificate_id,
    serial_number,
    thermostat_model_id,
  })),
  equipments: equipments.map(({ model_number, type, name, serial_number }) => ({
    model_number,
    type,
    name,
    serial_number,
  })),
});

export const createSystem = (payload: FormPayload) => SystemService.createSystem(systemInput(payload));

export function creationFailureText(failure: unknown): string {
  const message = failureMessage(failure, CREATION_FAILED);
  return message === 'actions_unique must be unique' ? NAME_TAKEN : message;
}

/**
 * Puts a new system and its customer into the store and gives what its screen is opened with. Nothing when they
 * cannot be read: the system is there all the same.
 */
export async function loadCreatedSystem(
  system: SystemRecord,
  dispatch: AppDispatch,
): Promise<SystemDetailParams | undefined> {
  try {
    const customer = await new CustomerService().getCustomer(system.customer_id);
    const location = customer?.locations?.find(({ id }) => id === system.location_id);
    if (!customer || !location) return undefined;
    dispatch(setCustomer(customer));
    dispatch(setSystem(system));
    return { currentSystem: system, currentLocation: location, homeSold: location.home_sold };
  } catch {
    return undefined;
  }
}
