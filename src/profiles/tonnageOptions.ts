import { EquipmentEfficiencyTypes, ThermostatEquipmentType } from '@/constants/enumerations';
import type { ThermostatVerification } from '@/constants/jobs';
import { buildSettings } from '@/platform/settings';
import { cchpCompatibleModelTonnage } from '@/utils/validation';
import { getSystemTestOptionsList } from './offline/database';
import type { SystemTestOption } from './offline/tables';

/** The cloud sends null where the offline database leaves a field out. */
const isSame = (a?: string | null, b?: string | null) => (a ?? null) === (b ?? null);

/** The options of the system test that fit the equipment found; none without an outdoor unit. */
export async function getValidTonnageOptions({
  equipment_tonnage,
  equipments,
}: Pick<ThermostatVerification, 'equipment_tonnage' | 'equipments'>): Promise<SystemTestOption[]> {
  const outdoor = equipments.find(({ type }) => type === ThermostatEquipmentType.Outdoor);
  if (!outdoor) return [];
  const isColdClimate =
    buildSettings.coldClimateModels.includes(outdoor.prefix) &&
    equipment_tonnage === cchpCompatibleModelTonnage;
  const efficiency = isColdClimate ? EquipmentEfficiencyTypes.Cchp : outdoor.efficiency_type;

  const options = await getSystemTestOptionsList();
  return options.filter(
    (option) =>
      option.tonnage === equipment_tonnage &&
      option.type === outdoor.name &&
      isSame(option.refrigerant_type, outdoor.refrigerant_type) &&
      isSame(option.efficiency_type, efficiency),
  );
}
