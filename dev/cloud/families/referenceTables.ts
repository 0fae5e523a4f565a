/*
 * Answers lookup queries with constants from the fixtures, open to everyone; nothing is computed
 * or stored here, so a change to a table belongs in the fixtures.
 */
import { family } from '../engine/family';
import { protocols } from '../fixtures/equipmentFamilies';
import {
  climateZoneMapping,
  climateZoneSettings,
  equipmentSettings,
  systemTestOptions,
} from '../fixtures/referenceTables';

export default family({
  access: 'everyone',
  queries: {
    getClimateZoneSettings: () => climateZoneSettings,
    getClimateZoneMapping: () => climateZoneMapping,
    getThermostatProtocol: () => protocols,
    getEquipmentSettings: () => equipmentSettings,
    listOptions: () => systemTestOptions,
  },
});
