import type { EquipmentService } from '@/api/services';
import { Status } from '@/components/common/StatusComponent';
import { StringConstants } from '@/constants/strings';
import type { EquipmentRecord } from '@/store/records';
import { STRICT_ALPHANUMERIC } from '@/utils/validation';

export type EquipmentModel = Awaited<ReturnType<typeof EquipmentService.getEquipmentModels>>[number];

export interface EquipmentFormResult {
  /** Only when an equipment was edited. */
  id?: string;
  model_number: string;
  type: string;
  name: string;
  serial_number: string;
  manual_serial_number: string;
}

export const LONGEST_SERIAL_NUMBER = 20;

const { Form } = StringConstants.AddEquipment;

/** What is wrong with a serial number; nothing when it is valid. */
export function serialNumberError(serialNumber: string): string | undefined {
  if (serialNumber.trim() === '' || serialNumber.length > LONGEST_SERIAL_NUMBER)
    return Form.SerialNumRequired;
  return STRICT_ALPHANUMERIC.test(serialNumber) ? undefined : Form.InvalidSerial;
}

export const storedSerialNumber = (equipment: Partial<EquipmentRecord> | null): string =>
  equipment?.manual_serial_number || equipment?.serial_number || '';

/** Equipment that reports itself says which model it is: only its serial number can be changed. */
export const isModelFixed = (equipment: Partial<EquipmentRecord> | null): boolean =>
  equipment !== null && Object.keys(equipment).length > 0 && equipment.status?.name !== Status.Offline;

/** The listed model of an equipment, or one made from the equipment itself when the cloud lists none. */
export function modelOfEquipment(
  equipment: Partial<EquipmentRecord> | null,
  models: readonly EquipmentModel[],
): EquipmentModel | undefined {
  if (!equipment?.id) return undefined;
  const { id, name = '', model_number = '', type = '' } = equipment;
  return models.find(({ prefix }) => prefix === model_number) ?? { id, name, prefix: model_number, type };
}

/** The models whose number or name holds every word of the query. */
export function searchModels(models: readonly EquipmentModel[], query: string): EquipmentModel[] {
  const words = query.toLowerCase().split(/\s+/);
  return models.filter(({ prefix, name }) => {
    const texts = `${prefix} ${name}`.toLowerCase();
    return words.every((word) => texts.includes(word));
  });
}
