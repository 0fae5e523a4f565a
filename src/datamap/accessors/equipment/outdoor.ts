import { MathUtils, TemperatureUnit } from '@/utils/math';
import { Language } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import type { Reading, Setting } from '../setting';
import {
  amount,
  choice,
  degrees,
  describedChoice,
  isReported,
  percent,
  place,
  reading,
  setting,
  toggle,
  unit,
  withSwitch,
} from '../setting';
import { airflowTrims, blowerOffDelays, blowerOnDelays, coolProfiles } from './airflow';
import { offOn } from './quietMode';

export { AuxHeatLockout, BalancePoint, HeatPumpLockout } from './lockouts';
export * from './outdoorReadings';
export {
  CapacityPriority,
  QuietMode,
  QuietModeHomeownerChanges,
  QuietModeHours,
  QuietModeSchedules,
  SoundSuppression,
} from './quietMode';

/** The stage count by which a unit says that its speed varies. */
const VARIABLE = 15;

export const connected = (datamap: Datamap) => isReported(datamap, 'ctOutdoorUnitType');
export const isInverter = ({ ctOutdoorNoofCoolStages }: Datamap) => ctOutdoorNoofCoolStages === VARIABLE;

const trim = (key: KeyOf<number>) => place(key, airflowTrims, percent);

/** An outdoor unit trims its airflow at up to three speeds. */
export const CoolAirflowTrimLow = trim('ctOutdoorCoolTrimFactorLow');
export const CoolAirflowTrimInt = trim('ctOutdoorCoolTrimFactorInt');
export const CoolAirflowTrimHigh = trim('ctOutdoorCoolTrimFactorHigh');
export const HeatAirflowTrimLow = trim('ctOutdoorHPTrimFactorLow');
export const HeatAirflowTrimInt = trim('ctOutdoorHPTrimFactorInt');
export const HeatAirflowTrimHigh = trim('ctOutdoorHPTrimFactorHigh');

const delay = (key: KeyOf<number>, delays: readonly number[]) => place(key, delays, unit(' sec'));

export const CoolAirflowOnDelay = delay('ctOutdoorCoolBlowerOnDelay', blowerOnDelays);
export const CoolAirflowOffDelay = delay('ctOutdoorCoolBlowerOffDelay', blowerOffDelays);
export const HeatAirflowOnDelay = delay('ctOutdoorHPBlowerOnDelay', blowerOnDelays);
export const HeatAirflowOffDelay = delay('ctOutdoorHPBlowerOffDelay', blowerOffDelays);

export const CoolAirflowProfile = describedChoice('ctOutdoorCoolAirflowProfiles', coolProfiles);

/** The compressor's top speed, reported in tenths of a revolution per second. */
const topSpeed = (key: KeyOf<number>) => reading(key, unit(' RPS'), (_datamap, tenths) => tenths / 10);
const topSpeedOffset = (key: KeyOf<number>) => place(key, MathUtils.fill(-20, 20, 5), unit(' RPS'));

export const CoolMaxCompressorSpeed = topSpeed('ctOutdoorCoolMaxRPS');
export const CoolMaxCompressorSpeedOffset = topSpeedOffset('ctOutdoorCoolMaxRPSOffset');
export const HeatMaxCompressorSpeed = topSpeed('ctOutdoorHeatMaxRPS');
export const HeatMaxCompressorSpeedOffset = topSpeedOffset('ctOutdoorHeatMaxRPSOffset');

const fahrenheit: Setting<number>['format'] = (datamap, value) =>
  degrees(
    datamap,
    value === undefined
      ? undefined
      : TemperatureUnit.snapToPrecision(datamap, TemperatureUnit.temperatureFahrenheitToUser(datamap, value)),
  );

/** More cooling above an outdoor temperature, in Fahrenheit. */
export const CoolingBoostMode = withSwitch(
  place('ctOutdoorBoostTemperature', MathUtils.fill(85, 110, 5), fahrenheit, {
    supported: (datamap) => isReported(datamap, 'ctOutdoorBoostModeEnable'),
  }),
  'ctOutdoorBoostModeEnable',
  offOn,
);
export const HeatingBoostMode = toggle('ctOutdoorHeatBoostModeEnable', offOn, {
  supported: (datamap) => isReported(datamap, 'ctOutdoorHeatBoostModeEnable'),
});
export const PowerfulHeating = setting<boolean>({
  get: ({ ctPowerfulHeatingEnable }) => ctPowerfulHeatingEnable === 1,
  set: (_datamap, on) => ({ ctPowerfulHeatingEnable: on ? 1 : 0 }),
  options: () => [false, true],
  supported: ({ ctPowerfulHeatingEnable = 255 }) => ctPowerfulHeatingEnable !== 255,
});

const activity: Record<number, readonly [inactive: string, active: string]> = {
  [Language.Spanish]: ['no activo', 'activo'],
  [Language.French]: ['pas actif', 'actif'],
};

/** Whether powerful heating runs now, in the thermostat's language. */
export const PowerfulHeatingStatus: Reading<boolean> = {
  get: ({ ctPowerfulHeatingStatus }) =>
    ctPowerfulHeatingStatus === 255 ? undefined : ctPowerfulHeatingStatus === 1,
  format({ language }, active) {
    const [inactiveText, activeText] = activity[language] ?? ['not active', 'active'];
    return active ? activeText : inactiveText;
  },
  supported: ({ ctPowerfulHeatingStatus }) => ctPowerfulHeatingStatus !== 255,
};

const dehumidification = describedChoice('ctOutdoorDehumidificationEnable', [
  [1, 'off', 'The unit cools without regard to humidity.'],
  [2, 'standard', 'Less airflow while the house is too humid.'],
  [3, 'enhanced', 'The least airflow while the house is too humid.'],
]);

export const DehumidificationProfile = {
  ...dehumidification,
  disabled: ({ ctOutdoorDehumidificationCapable }: Datamap, profile: number) =>
    profile !== 1 && ctOutdoorDehumidificationCapable !== 1,
};

export const CirculationSelection = choice('ctCirculationSelection', [
  [1, 'calling zones'],
  [2, 'whole house'],
]);

/** Shown as "disable humidification". */
export const HumidificationDisabled = toggle(
  'humEnable',
  { off: true, on: false },
  { supported: ({ ctSystemCapHumidification }) => ctSystemCapHumidification },
);

const ALWAYS_ON = 1;
const ALWAYS_OFF = 2;
/** Stands for all the temperatures, of which one is then chosen; it is never stored. */
const BELOW_TEMPERATURE = 0;

const defrostTexts = new Map([
  [ALWAYS_ON, 'always on'],
  [ALWAYS_OFF, 'always off'],
  [BELOW_TEMPERATURE, 'below temperature'],
]);

/** The outdoor temperatures, in Fahrenheit, by their codes from 3. */
const defrostTemperatures = MathUtils.fill(30, 65, 5);
const defrostTemperatureCodes = defrostTemperatures.map((_temperature, index) => index + 3);

/** Backup heat while the outdoor unit defrosts: always, never, or below an outdoor temperature. */
export const BackupDefrostHeat = {
  ALWAYS_ON,
  ALWAYS_OFF,
  BELOW_TEMPERATURE,
  modes: [ALWAYS_ON, ALWAYS_OFF, BELOW_TEMPERATURE],
  belowTemperatureOptions: defrostTemperatureCodes,
  ...choice(
    'ctOutdoorDefrostHeat',
    [ALWAYS_ON, ALWAYS_OFF, ...defrostTemperatureCodes].map((code) => [code, ''] as const),
    {
      format: (datamap, code = NaN) =>
        defrostTexts.get(code) ?? fahrenheit(datamap, defrostTemperatures[code - 3]),
    },
  ),
};

export const DefrostInterval = amount('ctOutdoorDefrostInterval', [30, 60, 90, 120], unit(' min'));
export const DefrostCompressorDelay = amount(
  'ctOutdoorCompressorDelay',
  MathUtils.fill(0, 60, 10),
  unit(' sec'),
);
