import { EquipmentName } from './strings/values';

/** The kinds of equipment that count as indoor and as outdoor units. */
export const indoorEquipments: readonly string[] = [EquipmentName.Furnace, EquipmentName.Air_Handler];
export const outdoorEquipments: readonly string[] = [EquipmentName.Heat_Pump, EquipmentName.Air_Conditioner];
