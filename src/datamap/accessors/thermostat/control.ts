import { Control, Mode as ModeCode, ModeLimit, ScheduleOverride } from '../../enumerations';
import type { Datamap, PartialDatamap } from '../../record';
import { choice, toggle } from '../setting';

const modesOf: Record<number, readonly ModeCode[]> = {
  [ModeLimit.All]: [ModeCode.Auto, ModeCode.Cool, ModeCode.Heat],
  [ModeLimit.Cool]: [ModeCode.Cool],
  [ModeLimit.Heat]: [ModeCode.Heat],
  [ModeLimit.Auto]: [ModeCode.Auto],
};

const supportedModes = ({ modeLimit, modeEmHeatAvailable }: Datamap): ModeCode[] => [
  ...(modesOf[modeLimit] ?? []),
  ModeCode.Off,
  ...(modeEmHeatAvailable ? [ModeCode.EmergencyHeat] : []),
];

/** The system mode. */
export const Mode = choice<ModeCode>(
  'mode',
  [
    [ModeCode.Auto, 'auto (cool & heat)'],
    [ModeCode.Cool, 'cool'],
    [ModeCode.Heat, 'heat'],
    [ModeCode.Off, 'off'],
    [ModeCode.EmergencyHeat, 'emergency heat'],
  ],
  {
    options: supportedModes,
    set(datamap, mode) {
      if (!supportedModes(datamap).includes(mode)) throw new RangeError('Invalid mode');
      return { mode };
    },
  },
);

/** The thermostat follows the phones of the household. */
export const Geofencing = toggle('geofencingEnabled');

export const scheduleInForce = ({ schedEnabled, schedOverride }: Datamap) =>
  schedEnabled && schedOverride === ScheduleOverride.Off;

/** Which pair of setpoints is in force. */
export function getControl(datamap: Datamap): Control {
  if (datamap.geofencingAway) return Control.Away;
  return scheduleInForce(datamap) ? Control.Schedule : Control.Adjust;
}

/** Puts a pair of setpoints in force. A running schedule is paused, not switched off. */
export function setControl({ schedEnabled }: Datamap, control: Control): PartialDatamap {
  switch (control) {
    case Control.Away:
      return { geofencingAway: true, ...(schedEnabled && { schedOverride: ScheduleOverride.Away }) };
    case Control.Schedule:
      return { geofencingAway: false, schedEnabled: true, schedOverride: ScheduleOverride.Off };
    case Control.Adjust:
      return { geofencingAway: false, ...(schedEnabled && { schedOverride: ScheduleOverride.Adjust }) };
  }
}
