import type { EquipmentModels, ThermostatModel } from './offline/tables';

/** A profile on its way through the settings editors to its name and its saving. */
export interface SystemProfileEditParams {
  id: string;
  /** "add" for a new profile, else its type. */
  profile_type: string;
  thermostat_protocol: { id: string; name: string; original_name: string };
  thermostat_model?: Pick<ThermostatModel, 'id' | 'name' | 'type'>;
  /** What the editor starts from: a datamap, or its JSON text. */
  settings: string | object;
  /** Heads the screen, and says which of the editor's ways is taken. */
  title: string;
  /** Indoor first. */
  equipment_models?: ProfileEquipment[];
  profileDetails: { name: string; description: string; climateZone?: string };
}

export type ProfileEquipment = Pick<EquipmentModels, 'id' | 'prefix' | 'name' | 'type'>;

export interface NameSaveProfileParams extends SystemProfileEditParams {
  originalSettings: string | object;
}
