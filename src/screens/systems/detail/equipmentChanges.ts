import type { CreateEquipmentInput } from '@/api/documents/schema.generated';
import { EquipmentService } from '@/api/services';
import { makeGone } from '@/api/services/makeGone';
import { losesAnswer } from '@/platform/graphql';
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

/**
 * Gives what adds one unit. When the answer is lost, the cloud may have done it all the same: the unit is looked for, at
 * once and again before the next attempt, which then changes it in place of adding a second one.
 */
export function equipmentAdder() {
  let inDoubt: Attempt | undefined;
  return async (unit: CreateEquipmentInput, known: readonly EquipmentRecord[] = []): Promise<void> => {
    const added = inDoubt && (await findUnit(inDoubt));
    const attempt = { unit, known: inDoubt?.known ?? known };
    try {
      if (added) await EquipmentService.updateEquipment({ ...unit, id: added.id });
      else await EquipmentService.addEquipments(unit);
    } catch (failure) {
      if (!losesAnswer(failure)) throw failure;
      inDoubt = attempt;
      if (!(await findUnit(attempt).catch(() => undefined))) throw failure;
    }
  };
}

export const deleteUnit = (id: string, systemId: string) =>
  makeGone(
    () => EquipmentService.deleteEquipment(id),
    async () => (await EquipmentService.fetchEquipments(systemId)).every((unit) => unit.id !== id),
  );
