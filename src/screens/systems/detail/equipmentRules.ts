import { Status } from '@/components/common/StatusComponent';
import type { EquipmentRecord } from '@/store/records';

/** Stands for a serial number that could not be read from the equipment. */
const UNREAD_SERIAL = '----------';

const isOffline = ({ status }: EquipmentRecord) => status?.name === Status.Offline;

/** Equipment that does not tell its serial number has it typed in. */
const isOnlineEquipmentEditable = ({ serial_number }: EquipmentRecord): boolean =>
  !serial_number || serial_number === UNREAD_SERIAL;

export function handleDisplaySerialNumber(equipment: EquipmentRecord): string | null {
  const { serial_number, manual_serial_number } = equipment;
  if (isOffline(equipment) || !isOnlineEquipmentEditable(equipment)) return serial_number;
  return manual_serial_number ?? serial_number;
}

export const handleShowEquipmentEditAction = (equipment: EquipmentRecord): boolean =>
  isOffline(equipment) || isOnlineEquipmentEditable(equipment);

export const isDeletable = isOffline;
