/** The units that a thermostat has found on its bus. */
import { StringConstants } from '@/constants/strings';
import { Protocol, UnitType, type Datamap } from '@/datamap';
import { Equipment } from '@/datamap/accessors';

const { EquipmentName, EquipmentType } = StringConstants;

export interface DetectedEquipment {
  model_number: string;
  serial_number: string;
  type: string;
  name: string;
}

const isFound = (unitType: UnitType) => unitType !== UnitType.Reserved && unitType !== UnitType.NotAvailable;

/** Characters that got lost on the bus arrive as question marks or replacement characters. */
const isGarbled = (text: string) => /\?\?|(o\?=){5}/.test(text);
const hasUnreadCharacters = (text: string) => /o\?=|\uFFFD\uFFFD/.test(text);

/** As wide as the field. */
const UNREADABLE = '-'.repeat(10).padEnd(15);

const readable = (text: string) => (hasUnreadCharacters(text) ? UNREADABLE : text.trim());

/** A unit that cannot tell who it is yet is left out: it may answer the next time. */
export function parseEquipments(datamap: Datamap): DetectedEquipment[] {
  const { Outdoor, Indoor } = EquipmentType;
  const units = [
    {
      unitType: datamap.ctOutdoorUnitType,
      model: datamap.ctOutdoorModelNoCharacter1_15,
      serial: datamap.ctOutdoorSerialNoCharacter1_15,
      type: Outdoor,
      name:
        datamap.ctOutdoorUnitType === UnitType.AirConditioner
          ? EquipmentName.Air_Conditioner
          : EquipmentName.Heat_Pump,
    },
    {
      unitType: datamap.ctAHUnitType,
      model: datamap.ctAHModelNoCharacter1_15,
      serial: datamap.ctAHSerialNoCharacter1_15,
      type: Indoor,
      name: EquipmentName.Air_Handler,
    },
    {
      unitType: datamap.ctIFCUnitType,
      model: datamap.ctIFCModelNoCharacter1_15,
      serial: datamap.ctIFCSerialNoCharacter1_15,
      type: Indoor,
      name: EquipmentName.Furnace,
    },
    {
      unitType: datamap.ctCoilUnitType,
      // Coils have no model number.
      model: '-',
      serial: datamap.ctCoilSerialNoCharacter1_15,
      type: Indoor,
      name: EquipmentName.Coils,
    },
  ];
  return units
    .filter(({ unitType, model, serial }) => isFound(unitType) && !isGarbled(model) && !isGarbled(serial))
    .map(({ model, serial, type, name }) => ({
      model_number: readable(model),
      serial_number: readable(serial),
      type,
      name,
    }));
}

/** A thermostat of another zone hears of the equipment from the one of zone 1 and never reports it as ready. */
export const equipmentSettingsReadySelector = (datamap: Datamap): boolean =>
  datamap.equipmentCommunication !== Protocol.CT ||
  datamap.equipmentSettingsReady ||
  Equipment.ZoneBoard.isSecondary(datamap);
