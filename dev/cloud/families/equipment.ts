import { type Call, Role, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { equipmentFamilies, protocols } from '../fixtures/equipmentFamilies';
import { changeWithStatus, equipmentStatus } from '../statuses';
import type { System } from './systems';
import type { Thermostat } from './thermostats';

export interface Equipment {
  id: string;
  organization_id: string;
  system_id: string;
  thermostat_id: string | null;
  model_number: string;
  serial_number: string | null;
  manual_serial_number: string | null;
  name: string;
  type: string;
}

declare module '../engine/family' {
  interface State {
    equipment: Table<Equipment>;
  }
}

type Unit = Pick<Equipment, 'model_number' | 'name' | 'type'> & {
  serial_number?: string | null;
  manual_serial_number?: string | null;
};

/** A unit belongs to the thermostat that reported it; one that was typed in has none. */
export function addEquipment(
  { state }: Call,
  { system, thermostat, ...unit }: Unit & { system: System; thermostat?: Thermostat },
): Equipment {
  return state.equipment.add({
    serial_number: null,
    manual_serial_number: null,
    ...unit,
    id: `equipment-${crypto.randomUUID()}`,
    organization_id: system.organization_id,
    system_id: system.id,
    thermostat_id: thermostat?.id ?? null,
  });
}

export default family({
  access: Role.Technician,
  exceptions: { getEquipmentModels: 'everyone' },

  tables: () => ({ equipment: new Table() }),

  queries: {
    getEquipments: ({ id }: { id: string }, call) =>
      call.state.equipment.where('system_id', own(call, call.state.systems, id, 'System').id),
    getEquipmentModels: ({ input }: { input?: { protocolName?: string } | null }) => {
      const protocol = protocols.find(({ name }) => name === input?.protocolName);
      return equipmentFamilies.filter((each) => !protocol || each.thermostat_protocol_id === protocol.id);
    },
  },

  mutations: {
    createEquipment: (
      { equipment: { system_id, ...unit } }: { equipment: Unit & { system_id: string } },
      call,
    ) => {
      const added = addEquipment(call, {
        ...unit,
        system: own(call, call.state.systems, system_id, 'System'),
      });
      call.push('onEquipmentCreate', added);
      return added;
    },
    updateEquipment: (
      {
        equipment: { id, system_id: _stays, ...changes },
      }: { equipment: Unit & { id: string; system_id?: string } },
      call,
    ) => {
      own(call, call.state.equipment, id, 'Equipment');
      const changed = call.state.equipment.update(id, changes);
      call.push('onEquipmentUpdate', changed);
      return changed;
    },
    deleteEquipment: ({ id }: { id: string }, call) => {
      const equipment = own(call, call.state.equipment, id, 'Equipment');
      changeWithStatus(call, equipment.system_id, () => call.state.equipment.remove(id));
      call.push('onEquipmentDelete', equipment);
      return equipment;
    },
  },

  subscriptions: ['onEquipmentCreate', 'onEquipmentUpdate', 'onEquipmentStatusUpdate', 'onEquipmentDelete'],

  records: {
    Equipment: {
      status: (equipment: Equipment, { state }) =>
        'status' in equipment ? equipment.status : equipmentStatus(state, equipment),
      equipment_model: ({ model_number }: Equipment) =>
        equipmentFamilies.find(({ prefix }) => prefix === model_number),
    },
  },
});
