/** The outdoor unit runs more quietly at chosen hours. */
import { QuietMode as QuietModeCode } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { choice, freeText, isReported, timeOfDay, toggle } from '../setting';

/** Some switches of the outdoor unit are stored so. */
export const offOn = { off: QuietModeCode.Off, on: QuietModeCode.On };

/** Offered once the installer has chosen how quiet the unit shall be. */
export const QuietMode = toggle('ctOutdoorQuietModeEnabled', offOn, {
  supported: (datamap) => isReported(datamap, 'ctOutdoorNoiseDownLevel'),
});
export const QuietModeHours = {
  Start: timeOfDay('quietModeStartTime'),
  Stop: timeOfDay('quietModeStopTime'),
};
/** The homeowner may change quiet mode on the thermostat. */
export const QuietModeHomeownerChanges = toggle('ctQuietModeHODisplayEnable', undefined, {
  supported: QuietMode.supported,
});

const level = (key: KeyOf<number>) =>
  choice(key, [
    [1, 'quiet'],
    [2, 'quieter'],
    [3, 'quietest'],
  ]);

/** On, quiet mode gives way while the temperature stays too far from the setpoint. */
const capacityFirst = (key: KeyOf<number>) =>
  toggle(key, offOn, { supported: (datamap) => isReported(datamap, key) });

export const SoundSuppression = level('ctOutdoorNoiseDownLevel');
export const CapacityPriority = capacityFirst('ctOutdoorCapacityPriority');

const events = [1, 2, 3, 4] as const;
type Event = (typeof events)[number];

const used = (event: Event) => {
  const inUse = toggle(`quietModeSched${event}Enabled`);
  const isLast = (datamap: Datamap) =>
    events.every((other) => Boolean(datamap[`quietModeSched${other}Enabled`]) === (other === event));
  return {
    ...inUse,
    disabled: (datamap: Datamap, on: boolean) => !on && isLast(datamap),
    set(datamap: Datamap, on: boolean) {
      if (!on && isLast(datamap)) throw new Error('One quiet mode event must stay in use.');
      return inUse.set(datamap, on);
    },
  };
};

const members = (event: Event) => ({
  Used: used(event),
  Name: freeText(`quietModeSched${event}Name`),
  /** Off, the event ends quiet mode. */
  Quiet: toggle(`quietSched${event}SupressOnOff`),
});

/** Up to four events a day. The first two share their times, and the first its level, with the quiet hours above. */
export const QuietModeSchedules = [
  { ...members(1), Start: QuietModeHours.Start, SoundSuppression, CapacityPriority },
  {
    ...members(2),
    Start: QuietModeHours.Stop,
    SoundSuppression: level('quietSched2NoiseDownLevel'),
    CapacityPriority: capacityFirst('quietSched2CapacityPriority'),
  },
  ...([3, 4] as const).map((event) => ({
    ...members(event),
    Start: timeOfDay(`quietModeSched${event}StartTime`),
    SoundSuppression: level(`quietSched${event}NoiseDownLevel`),
    CapacityPriority: capacityFirst(`quietSched${event}CapacityPriority`),
  })),
];
