import {
  createEquipment,
  deleteEquipment,
  getEquipmentModels,
  getEquipments,
  updateEquipment,
} from '@/api/documents';
import type { CreateEquipmentInput, UpdateEquipmentInput } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { filled, present } from './answers';

export const EquipmentService = {
  async getEquipmentModels() {
    const { data } = await GraphqlExecutor.execute(getEquipmentModels);
    return filled(data?.getEquipmentModels, 'Failed to Fetch Thermostat Models');
  },

  /** The equipment of a system. */
  async fetchEquipments(id: string) {
    const { data } = await GraphqlExecutor.execute(getEquipments, { id });
    return present(data?.getEquipments, 'Failed to Fetch Equipments');
  },

  async addEquipments(equipment: CreateEquipmentInput) {
    const { data } = await GraphqlExecutor.execute(createEquipment, { equipment });
    return present(data?.createEquipment, 'Failed to add equipment');
  },

  async updateEquipment(equipment: UpdateEquipmentInput) {
    const { data } = await GraphqlExecutor.execute(updateEquipment, { equipment });
    return present(data?.updateEquipment, 'Failed to update equipment');
  },

  async deleteEquipment(id: string) {
    const { data } = await GraphqlExecutor.execute(deleteEquipment, { id });
    return present(data?.deleteEquipment, 'Failed to delete equipment');
  },
};
