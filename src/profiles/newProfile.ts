import { AppBrand, getBrandName } from '@/constants/brand';
import { ThermostatModelType } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { Protocol } from '@/datamap';
import { randomUUID } from '@/platform/randomId';
import type {
  FamilyOption,
  ModelSelection,
  ProfileUploadParams,
  SystemProfileEditParams,
  ProtocolOption,
} from '@/routes/profiles';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { getThermostatModelType } from '@/utils/common';
import { generateFinalSettings } from './generation/generateSystemProfile';
import { ReducerType } from './offline/changes';
import { getThermostatModels, getThermostatProtocolId } from './offline/profileStore';
import type { Model, SystemProfile } from './offline/tables';

export interface ChosenEquipment {
  protocol: ProtocolOption;
  outdoor: ModelSelection;
  indoor: ModelSelection;
}

const modelOf = ({ id, title, name, type, data }: FamilyOption): Model => ({
  id,
  prefix: title,
  name,
  type,
  equipment_model_members: data,
});

const thermostatModelOf = (protocolName: string) => {
  const isTovrel = getBrandName() === AppBrand.Tovrel;
  const type = isTovrel ? getThermostatModelType(protocolName) : ThermostatModelType.Orvik;
  return getThermostatModels().find((model) => model.type === type);
};

/** A new profile for the chosen equipment, which starts from the protocol's standard one. */
export function newProfile(
  standard: SystemProfile,
  { protocol, outdoor, indoor }: ChosenEquipment,
): SystemProfileEditParams {
  const isUnitary = protocol.original_name === ThermostatProtocolTypes.Unitary;
  return {
    id: randomUUID(),
    profile_type: ReducerType.Add,
    thermostat_protocol: protocol,
    thermostat_model: isUnitary
      ? thermostatModelOf(protocol.original_name)
      : (standard.thermostat_model ?? undefined),
    settings: isUnitary ? generateFinalSettings(outdoor.model, standard) : standard.settings,
    title: StringConstants.NavigationTitle.SystemProfile,
    equipment_models: [modelOf(indoor.model), modelOf(outdoor.model)],
    profileDetails: {
      name: StringConstants.Tools.SetupThermostat.SystemProfile.NewProfileTitle,
      description: '',
    },
  };
}

/** The equipment that the R33 thermostat with this access point is to be told of. */
export const profileUpload = (
  { protocol, outdoor, indoor }: ChosenEquipment,
  accessPoint: string,
): ProfileUploadParams => ({
  accessPoint,
  thermostatProtocolId: getThermostatProtocolId(protocol.original_name),
  equipmentType: { equipmentName: protocol.name, id: protocol.id, thermostatValue: Protocol.R33 },
  outdoorFamilyId: outdoor.model.id,
  outdoorFamilyName: outdoor.model.title,
  outdoorUnitSelectedModel: outdoor.subModel?.model_number,
  indoorFamilyId: indoor.model.id,
  indoorFamilyName: indoor.model.title,
  indoorUnitSelectedModel: indoor.subModel?.model_number,
  indoorSelectedUnit: indoor.model.name,
});
