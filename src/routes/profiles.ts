import type { Model, ModelMember, ThermostatModel } from '@/profiles/offline/tables';

/** A protocol as the profile screens know it: under its name on the screen, and the one that is stored. */
export interface ProtocolOption {
  id: string;
  name: string;
  original_name: string;
  is_tovrel_brand?: boolean | null;
  is_orvik_brand?: boolean | null;
  is_halvern_brand?: boolean | null;
}

/** A profile on its way through the settings editors to its name and its saving. */
export interface SystemProfileEditParams {
  id: string;
  /** "add" for a new profile, else its type. */
  profile_type: string;
  thermostat_protocol: ProtocolOption;
  thermostat_model?: Pick<ThermostatModel, 'id' | 'name' | 'type'>;
  /** What the editor starts from: a datamap, or its JSON text. */
  settings: string | object;
  /** Heads the screen. */
  title: string;
  /** Indoor first. */
  equipment_models?: ProfileEquipment[];
  profileDetails: { name: string; description: string; climateZone?: string };
}

/** A unit that the thermostat has found, as a family where the reference data know it. */
export interface FoundEquipment {
  id?: string;
  prefix?: string;
  name: string;
  type: string;
  model_number?: string;
}

/** A family as a profile holds it. */
export type ProfileEquipment = Omit<Model, 'equipment_model_members'> & Partial<Model>;

export interface NameSaveProfileParams extends SystemProfileEditParams {
  originalSettings: string | object;
}

/** An equipment family as it is picked, or an unlisted model under the kind of unit that it is. */
export interface FamilyOption {
  id: string;
  /** What the row shows: the family's prefix, or the typed model. */
  title: string;
  /** The kind, such as "Heat Pump". */
  name: string;
  type: string;
  data: ModelMember[];
}

/** What is chosen for one side of a system. */
export interface ModelSelection {
  model: FamilyOption;
  /** The installed model, where it is asked for. */
  subModel?: Pick<ModelMember, 'id' | 'model_number' | 'name'>;
}

/** A profile for an R33 thermostat on site. */
export interface ProfileUploadParams {
  /** The thermostat's own network. */
  accessPoint: string;
  thermostatProtocolId?: string;
  /** `thermostatValue` goes into the datamap's `equipmentCommunication`. */
  equipmentType: { equipmentName: string; id: string; thermostatValue: number };
  outdoorFamilyId: string;
  outdoorFamilyName: string;
  outdoorUnitSelectedModel?: string;
  indoorFamilyId: string;
  indoorFamilyName: string;
  indoorUnitSelectedModel?: string;
  /** The kind of indoor unit, such as "wall-mount unit". */
  indoorSelectedUnit: string;
}
