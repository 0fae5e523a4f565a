import type { CreateEquipmentInput } from '@/api/documents/schema.generated';
import { makeGone, makerOfOne } from '@/api/lostAnswer';
import { EquipmentService } from '@/api/services';
import {
  storedSerialNumber,
  type EquipmentFormResult,
} from '@/screens/customers/forms/equipment/equipmentEntry';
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
    change: ({ id }, { unit }) => EquipmentService.updateEquipment({ ...unit, id }),
  });

/** Whether the form has changed the unit that it was opened with. */
export const isOtherUnit = (
  { model_number, serial_number }: EquipmentFormResult,
  opened: EquipmentRecord,
): boolean => model_number !== opened.model_number || serial_number !== storedSerialNumber(opened);

export const deleteUnit = (id: string, systemId: string) =>
  makeGone(
    () => EquipmentService.deleteEquipment(id),
    async () => (await EquipmentService.fetchEquipments(systemId)).every((unit) => unit.id !== id),
  );
