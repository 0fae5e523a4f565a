import { SystemService } from '../services/systems';
import { replaceSystem, selected } from './selection';

/** Reads the devices of the selected system. Its name and status come with its customer. */
export async function readSystem(id: string): Promise<void> {
  const before = selected.system();
  const { thermostats, equipments, showReports, organization_id } = await SystemService.getSystem(id);
  const system = selected.system();
  // The user may have opened another system during the wait.
  if (system?.id !== id) return;
  // What was pushed meanwhile may be newer than the answer.
  if (system !== before) return readSystem(id);
  replaceSystem(system, { ...system, thermostats, equipments, showReports, organization_id });
}
