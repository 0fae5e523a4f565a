import { MathUtils } from '@/utils/math';
import { Protocol } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { amount, choice, percent, toggle, unit } from '../setting';
import { portConnection } from './ports';
import { output } from './readings';

const count = (key: KeyOf<number>) => amount(key, [0, 1, 2], unit(''));

export const AirFilterMedia = count('NumMediafilters');
export const AirFilterElectronic = count('NumElectronicfilters');
export const AirFilterHEPA = count('NumHEPAfilters');
export const UltravioletBulbs = count('NumUVBulbs');
export const AirQualitySensor = toggle('ctIAQsensorExists');

export const fanSpeeds = MathUtils.fill(20, 100, 10);

/** A fan speed that is stored in half percents: 200 is full speed. */
export const fanSpeed = (key: KeyOf<number>) =>
  amount(key, fanSpeeds, percent, {
    get: (datamap) => (datamap[key] <= 200 ? datamap[key] / 2 : undefined),
    set: (_datamap, speed) => ({ [key]: speed * 2 }),
  });

export const humidificationModes = [
  [1, 'with heating only'],
  [2, 'independent of heating'],
] as const;

const supported = ({ equipmentCommunication }: Datamap) => equipmentCommunication !== Protocol.R33;

export const AuxHumidifier = {
  supported,
  Connection: portConnection('ctHumidifierConnection'),
  Control: choice('ctHumidifierControl', humidificationModes),
  FanSpeed: fanSpeed('ctHumidifierFanSpeed'),
  PadCount: count('ctHumidifierNumPads'),
  Status: output('AuxHumidifierStatus'),
};

export const AuxDehumidifier = {
  supported,
  Connection: portConnection('ctDehumidifierConnection'),
  Control: choice('ctDehumidifierControl', [
    [1, 'with cooling only'],
    [2, 'independent of cooling'],
    [3, 'before cooling'],
  ]),
  FanSpeed: fanSpeed('ctDehumidifierFanSpeed'),
  Status: output('AuxDehumidifierStatus'),
};
