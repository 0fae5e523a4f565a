import { TemperatureUnit } from '@/utils/math';
import type { Datamap } from '../../record';
import { choice, degrees, percent, reading } from '../setting';

const slots = [1, 2, 3, 4, 5, 6, 7, 8] as const;

const OUTDOOR = 1;
const MAIN_ZONE = 1;

const sensorIn = (datamap: Datamap, slot: (typeof slots)[number]) => {
  const key = `RFtempHumSensor${slot}` as const;
  return {
    slot,
    address: datamap[`${key}MAC`],
    name: datamap[`${key}Name`],
    outdoor: datamap[`${key}Type`] === OUTDOOR,
    online: datamap[`${key}Online`],
    zone: datamap[`${key}Zone`] || MAIN_ZONE,
    temperature: reading(`${key}Temp`, degrees, TemperatureUnit.deserializeSetpoint).get(datamap),
    humidity: reading(`${key}Hum`, percent).get(datamap),
    battery: reading(`${key}Battery`, percent).get(datamap),
    signal: reading(`${key}Signal`, percent).get(datamap),
  };
};

/** The wireless sensors that the thermostat knows, and which of them measure for it. */
export const RemoteSensors = {
  get: (datamap: Datamap) =>
    slots.map((slot) => sensorIn(datamap, slot)).filter(({ address }) => address !== ''),
  Averaging: choice('indoorRemoteSensorAveragingMethod', [
    [0, 'thermostat'],
    [1, 'one sensor'],
    [2, 'one sensor and thermostat'],
    [3, 'all sensors'],
    [4, 'all sensors and thermostat'],
  ]),
};
