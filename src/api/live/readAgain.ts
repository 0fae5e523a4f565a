import { CustomerService } from '../services/customers';
import { refreshSystem } from './merge';
import { replaceCustomer, replaceSystem, selected } from './selection';

/** A change is often pushed as several records: one reading serves them all. */
const PAUSE = 300;

const service = new CustomerService();
let newest = 0;

/**
 * Reads the selected customer again, with the selected system, when pushes alone cannot tell what became of them.
 * The service writes a failure to the console; the next push or gap brings the next try.
 */
export async function readAgain(customerId: string): Promise<void> {
  const reading = ++newest;
  const isOvertaken = () => reading !== newest || selected.customer()?.id !== customerId;
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  if (isOvertaken()) return;

  const before = selected.customer();
  const answer = await service.getCustomer(customerId).catch(() => undefined);
  const customer = selected.customer();
  if (answer === undefined || !customer || isOvertaken()) return;
  // What was pushed meanwhile may be newer than the answer.
  if (customer !== before) return readAgain(customerId);
  replaceCustomer(customer, answer ?? { id: customerId });

  const system = selected.system();
  const current = answer?.locations
    ?.flatMap(({ systems }) => systems ?? [])
    .find(({ id }) => id === system?.id);
  if (system) replaceSystem(system, current ? refreshSystem(system, current) : {});
}

/** After a gap in any stream of the selected customer; streams that come back together cause one reading. */
export function catchUp(): void {
  const id = selected.customer()?.id;
  if (id) void readAgain(id);
}
