/** What the thermostat's main screen shows and offers, worked out from its datamap. */
import type { Datamap, PartialDatamap } from '@/datamap';
import { Control, Mode as ModeCode, ScheduleOverride } from '@/datamap/enumerations';
import { Thermostat, type Setting } from '@/datamap/accessors';
import { formatDateToTime } from '@/utils/formats';

const { EquipmentStatus, EquipmentStatusMessages, SetpointsActive } = Thermostat;

export type Tone = 'heat' | 'cool';

export interface Setpoint {
  tone: Tone;
  label: string;
  setting: Setting<number>;
}

const heat: Setpoint = { tone: 'heat', label: 'Heat to', setting: SetpointsActive.Heat };
const cool: Setpoint = { tone: 'cool', label: 'Cool to', setting: SetpointsActive.Cool };

const setpointsOfMode: Partial<Record<ModeCode, readonly Setpoint[]>> = {
  [ModeCode.Heat]: [heat],
  [ModeCode.EmergencyHeat]: [heat],
  [ModeCode.Cool]: [cool],
  [ModeCode.Auto]: [heat, cool],
};

/** The temperatures that the current mode keeps to. */
export const setpointsInUse = ({ mode }: Datamap) => setpointsOfMode[mode as ModeCode] ?? [];

/** The change to the next choice up or down; none at the end of the choices. */
export function step(
  datamap: Datamap,
  setting: Setting<number>,
  direction: 1 | -1,
): PartialDatamap | undefined {
  const value = setting.get(datamap);
  if (value === undefined) return undefined;
  const options = setting.options(datamap);
  const next =
    direction > 0
      ? options.find((option) => option > value)
      : options.filter((option) => option < value).pop();
  return next === undefined ? undefined : setting.set(datamap, next);
}

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const activity = (datamap: Datamap) =>
  upperFirst(EquipmentStatusMessages[EquipmentStatus.get(datamap)]);

export function activityTone(datamap: Datamap): Tone | undefined {
  if (EquipmentStatus.isHeating(datamap)) return 'heat';
  return EquipmentStatus.isCooling(datamap) ? 'cool' : undefined;
}

/** One thing to choose, with the changes that each choice makes. */
export interface Choices {
  title: string;
  options: readonly { label: string; isCurrent: boolean; changes: () => PartialDatamap }[];
}

/** The current choice in a few words. */
export const valueText = <Value>(setting: Setting<Value>, datamap: Datamap) =>
  upperFirst(setting.format(datamap, setting.get(datamap)));

export function choicesOf<Value>(title: string, setting: Setting<Value>, datamap: Datamap): Choices {
  const current = setting.get(datamap);
  return {
    title,
    options: setting
      .options(datamap)
      .filter((option) => !setting.disabled?.(datamap, option))
      .map((option) => ({
        label: upperFirst(setting.format(datamap, option)),
        isCurrent: option === current,
        changes: () => setting.set(datamap, option),
      })),
  };
}

/** The temperatures in force stay until the schedule is followed again, or goes on by itself. */
const holdTemperatures = (datamap: Datamap) =>
  SetpointsActive.Heat.set(datamap, SetpointsActive.Heat.get(datamap) ?? NaN);

/** The time of day in the house, wherever the phone is; the phone's own where the house's zone is unknown. */
function timeInHouse(moment: number, { timeZone, systemTime24 }: Datamap): string {
  try {
    const clock = new Intl.DateTimeFormat('en-GB', { timeZone, hour: '2-digit', minute: '2-digit' });
    const [hour = 0, minute = 0] = clock.format(moment).split(':').map(Number);
    return formatDateToTime({ hour, minute }, systemTime24);
  } catch {
    return formatDateToTime(moment, systemTime24);
  }
}

/** Whether the schedule runs, and when a held one goes on. */
export function scheduleState(datamap: Datamap): { label: string; value: string } {
  const { schedEnabled, schedOverride, schedResumeTime } = datamap;
  if (!schedEnabled) return { label: 'Schedule', value: 'Off' };
  if (schedOverride === ScheduleOverride.Off) return { label: 'Schedule', value: 'On' };
  const resumes = schedResumeTime * 1000;
  const value = resumes > Date.now() ? `Until ${timeInHouse(resumes, datamap)}` : 'On';
  return { label: 'Hold', value };
}

export function scheduleChoices(datamap: Datamap): Choices {
  const { schedEnabled, schedOverride } = datamap;
  const follow = {
    label: 'Follow the schedule',
    isCurrent: Thermostat.getControl(datamap) === Control.Schedule,
    changes: () => Thermostat.setControl(datamap, Control.Schedule),
  };
  const hold = {
    label: 'Hold these temperatures',
    isCurrent: schedEnabled && schedOverride !== ScheduleOverride.Off,
    changes: () => holdTemperatures(datamap),
  };
  const off = {
    label: 'No schedule',
    isCurrent: !schedEnabled,
    changes: () => ({ schedEnabled: false, schedOverride: ScheduleOverride.Off }),
  };
  return {
    title: 'Schedule',
    options: schedEnabled ? [follow, hold, off] : [follow, off],
  };
}

/** Away keeps to temperatures of its own until somebody is home again. */
export const toggleAway = (datamap: Datamap) => {
  const isAway = Thermostat.getControl(datamap) === Control.Away;
  const back = datamap.schedEnabled ? Control.Schedule : Control.Adjust;
  return Thermostat.setControl(datamap, isAway ? back : Control.Away);
};
