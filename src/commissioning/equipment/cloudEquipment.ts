import type { VerifiedEquipment } from '@/constants/jobs';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { EquipmentModelsTable, type EquipmentModels } from '@/profiles/offline/tables';
import type { InstalledEquipment } from '@/routes/commissioning';

function getEquipmentModelById(id: string): EquipmentModels[] {
  try {
    return OfflineDB.read(EquipmentModelsTable, { where: [['id', '=', id]] });
  } catch {
    return [];
  }
}

/** The units that the cloud has found, as the families that profiles are made for. Unknown families are left out. */
export async function familiesOf(units: readonly VerifiedEquipment[]): Promise<InstalledEquipment[]> {
  await prepareOfflineDB();
  return units.flatMap(({ equipment_id, serial_number, model_number }) => {
    const [family] = getEquipmentModelById(equipment_id);
    return family ? [{ ...family, serial_number, model_number }] : [];
  });
}
