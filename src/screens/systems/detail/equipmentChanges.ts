import type { CreateEquipmentInput } from '@/api/documents/schema.generated';
import { makeGone, makerOfOne } from '@/api/lostAnswer';
import { EquipmentService } from '@/api/services';
import type { EquipmentRecord } from '@/store/records';

interface Attempt {
  unit: CreateEquipmentInput;
  /** The units that were there before. */
  known: readonly EquipmentRecord[];
}

const findUnit = async ({ unit, known }: Attempt) =>
  (await EquipmentService.fetchEquipments(String(unit.system_id))).find(
    ({ id, model_number, serial_number }) =>
      model_number === unit.model_number &&
      serial_number === unit.serial_number &&
      !known.some((other) => other.id === id),
  );

/** Gives what adds one unit. */
export const equipmentAdder = () =>
  makerOfOne<Attempt, Pick<EquipmentRecord, 'id'>>({
    make: ({ unit }) => EquipmentService.addEquipments(unit),
    find: findUnit,
    change: ({ id }, { unit }) =>
      EquipmentService.updateEquipment({ ...unit, id, manual_serial_number: unit.serial_number }),
  });

export const deleteUnit = (id: string, systemId: string) =>
  makeGone(
    () => EquipmentService.deleteEquipment(id),
    async () => (await EquipmentService.fetchEquipments(systemId)).every((unit) => unit.id !== id),
  );
