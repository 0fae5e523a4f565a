import { onThermostatDelete, onThermostatStatusUpdate } from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import { typedDatamap } from '@/datamap';
import type { GraphqlSubscription } from '@/platform/graphql';
import type { ThermostatRecord } from '@/store/records';
import { logFailure } from '../services/answers';
import { EquipmentService } from '../services/equipment';
import { ThermostatService } from '../services/thermostats';
import { close, listen } from './listen';
import { type StatusPush, change, withStatus, without } from './merge';
import { catchUp } from './readAgain';
import { readSystem } from './readSystem';
import { replaceSystem, selected } from './selection';

/** Changes the thermostats of the selected system, if that is the one meant. */
function editThermostats(systemId: string, edit: (thermostats: ThermostatRecord[]) => ThermostatRecord[]) {
  const system = selected.system();
  if (system?.id !== systemId) return;
  replaceSystem(system, { ...system, thermostats: edit(system.thermostats ?? []) });
}

/** Keeps the thermostats of the selected system current. */
export class ThermostatsSubscriptions {
  private readonly streams: GraphqlSubscription[] = [];

  addSubscriptions(OrganizationId: string, SystemId: string): void {
    this.removeSubscriptions();
    const deleted = getGraphqlOperation(onThermostatDelete, { SystemId });
    const statusChanged = getGraphqlOperation(onThermostatStatusUpdate, { OrganizationId, SystemId });
    this.streams.push(
      listen(deleted, 'onThermostatDelete', (record) => this.deleteThermostat(record.id, SystemId), {
        gap: catchUp,
      }),
      listen(statusChanged, 'onThermostatStatusUpdate', (push) => this.updateThermostat(push, SystemId), {
        gap: catchUp,
      }),
    );
  }

  removeSubscriptions(): void {
    close(this.streams);
  }

  /** The status shows at once; the temperature and what it means for the equipment are read. */
  async updateThermostat({ id, status }: StatusPush, systemId: string): Promise<void> {
    if (selected.system()?.id !== systemId) return;
    editThermostats(systemId, (all) => change(all, id, (thermostat) => withStatus(thermostat, status)));
    await Promise.all([readTemperature(id, systemId), readEquipmentStatuses(systemId)]);
  }

  /** Its equipment may have gone with it. */
  async deleteThermostat(id: string, systemId: string): Promise<void> {
    editThermostats(systemId, (all) => without(all, id));
    await readSystem(systemId).catch(logFailure);
  }
}

async function readTemperature(id: string, systemId: string): Promise<void> {
  try {
    const { datamap } = await ThermostatService.getThermostatDetails(id);
    if (!datamap) return;
    const { tempIndoor } = JSON.parse(datamap) as { tempIndoor?: unknown };
    const { tempIndoor: temperature = null } = typedDatamap({ tempIndoor });
    editThermostats(systemId, (all) => change(all, id, (thermostat) => ({ ...thermostat, temperature })));
  } catch (failure) {
    logFailure(failure);
  }
}

async function readEquipmentStatuses(systemId: string): Promise<void> {
  const before = selected.system()?.equipments;
  const answer = await EquipmentService.fetchEquipments(systemId).catch(logFailure);
  const system = selected.system();
  if (!answer || system?.id !== systemId) return;
  // What was pushed meanwhile may be newer than the answer.
  if (system.equipments !== before) return readEquipmentStatuses(systemId);
  const equipments = system.equipments?.map((unit, index) => {
    const current = answer[index];
    return current?.id === unit.id ? { ...unit, status: current.status } : unit;
  });
  replaceSystem(system, { ...system, equipments });
}
