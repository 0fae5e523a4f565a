import type { CreateSystemInput } from '@/api/documents/schema.generated';
import { makerOfOne } from '@/api/lostAnswer';
import { CustomerService, SystemService } from '@/api/services';
import { setCustomer, setSystem } from '@/api/services/actions';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import type { SystemDetailParams } from '@/routes/customers';
import type { AppDispatch } from '@/store';
import type { SystemRecord } from '@/store/records';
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

const customerService = new CustomerService();

async function customerOf({ customer }: FormPayload) {
  if (!customer) return undefined;
  if ('id' in customer) return customerService.getCustomer(customer.id);
  const found = await customerService.getCustomers({ query: customer.email, pageSize: 10, page: 1 });
  const created = found?.items.find(({ email }) => email?.toLowerCase() === customer.email.toLowerCase());
  return created && customerService.getCustomer(created.id);
}

/** The system that was made of these entries. Another one can bear the same name, but not hold the same thermostats. */
async function findCreated(payload: FormPayload): Promise<SystemRecord | undefined> {
  const { name, location: wanted, thermostats } = payload;
  const ids = thermostats.map(({ certificate_id }) => certificate_id);
  for (const location of (await customerOf(payload))?.locations ?? []) {
    const isWanted =
      wanted && ('id' in wanted ? wanted.id === location.id : wanted.address_1 === location.address_1);
    const created = location.systems?.find(
      (system) =>
        system.name === name &&
        system.thermostats?.length === ids.length &&
        system.thermostats.every(({ certificate_id }) => ids.includes(certificate_id)),
    );
    if (isWanted && created) return created;
  }
  return undefined;
}

interface Created {
  system: SystemRecord;
  /** What it was made of. Of what the user changes afterwards, only the name reaches it. */
  entries: FormPayload;
}

/** Gives what creates one system. */
export const systemCreator = () =>
  makerOfOne<FormPayload, Created>({
    make: async (entries) => ({ system: await SystemService.createSystem(systemInput(entries)), entries }),
    find: async (entries) => {
      const system = await findCreated(entries);
      return system && { system, entries };
    },
    change: async ({ system, entries }, { name }) => ({
      system: name === system.name ? system : await SystemService.updateSystem(system.id, name),
      entries,
    }),
  });

const withoutName = (entries: FormPayload) => JSON.stringify({ ...systemInput(entries), name: undefined });

export const isMadeOf = ({ entries }: Created, wanted: FormPayload): boolean =>
  withoutName(entries) === withoutName(wanted);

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
    return { currentSystem: system.id, customerId: customer.id };
  } catch {
    return undefined;
  }
}
