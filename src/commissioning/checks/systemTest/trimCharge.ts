import { EquipmentEfficiencyTypes, ThermostatEquipmentType } from '@/constants/enumerations';
import type { VerifiedEquipment } from '@/constants/jobs';
import { StringConstants } from '@/constants/strings';
import type { SystemTestOption } from '@/profiles/offline/tables';
import { isR32RefrigerantConnected } from '@/utils/common';
import { cchpCompatibleModelTonnage, cchpMaxLineLength, normalEnhancedLineLength } from '@/utils/validation';

const { MaxLength, MaxLengthCCHP } = StringConstants.TesmorInstaller.TextInputValidation;

/** The coils whose rows of the trim chart are their own begin with these letters. */
const coilPrefix = 'KVXA';

/** The pipes between the units: their length in feet, their diameters in inches such as "1-1/8". */
export interface LineSet {
  lineLength: number;
  liquidPipeDiameter: string;
  suctionPipeDiameter: string;
}

interface LineLimits extends LineSet {
  efficiencyType?: string | null;
  tonnage: number;
}

type Validity = { isValid: true } | { isValid: false; error: string };

export function validateLineLength(line: LineLimits): Validity {
  const isNarrow =
    line.liquidPipeDiameter === '3/8' &&
    line.suctionPipeDiameter === '1-1/8' &&
    line.tonnage === cchpCompatibleModelTonnage;
  const isLong = line.efficiencyType === EquipmentEfficiencyTypes.Cchp && !isNarrow;
  const limit = isLong ? cchpMaxLineLength : normalEnhancedLineLength;
  return line.lineLength > limit
    ? { isValid: false, error: isLong ? MaxLengthCCHP : MaxLength }
    : { isValid: true };
}

/** The refrigerant to add for this line set, in whole ounces; 0 where the chart has nothing to say. */
export function calculateTrimCharge(
  chart: readonly SystemTestOption[],
  { lineLength, liquidPipeDiameter, suctionPipeDiameter }: LineSet,
  equipments: readonly VerifiedEquipment[],
): number {
  const outdoor = equipments.find(({ type }) => type === ThermostatEquipmentType.Outdoor);
  const coil = equipments.find(({ name }) => name === ThermostatEquipmentType.Coils);
  // A coil that doesn't talk to the thermostat may have no number.
  const coilType = coil?.model_number?.startsWith(coilPrefix) ? coilPrefix : null;
  const fitsAnyCoil = isR32RefrigerantConnected(equipments);

  const row = chart.find(
    (each) =>
      each.type === outdoor?.name &&
      each.liquid_pipe === liquidPipeDiameter &&
      each.vapor_pipe === suctionPipeDiameter &&
      each.pipe_length_min <= lineLength &&
      lineLength <= each.pipe_length_max &&
      (fitsAnyCoil ||
        ((each.coil_type ?? null) === coilType && each.indoor_coil_installed === (coilType !== null))),
  );
  if (!row) return 0;
  const charge = row.a * (lineLength - row.b) - row.c * (lineLength - row.d);
  return Math.max(0, Math.round(charge));
}
