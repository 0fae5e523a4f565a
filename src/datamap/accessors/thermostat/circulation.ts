import { CirculationMode as ModeCode, CirculationSpeed as SpeedCode, Protocol } from '../../enumerations';
import type { Datamap } from '../../record';
import { choice, timeOfDay, toggle } from '../setting';

const speeds = [
  [SpeedCode.Low, 'low'],
  [SpeedCode.Medium, 'medium'],
  [SpeedCode.High, 'high'],
] as const;

/** Ductless equipment says whether its fan can be controlled. */
const supported = ({ equipmentCommunication, Q5Q6R33FanControlExists }: Datamap) =>
  equipmentCommunication === Protocol.CT || Q5Q6R33FanControlExists;

export const CirculationMode = choice<ModeCode>(
  'fanCirculate',
  [
    [ModeCode.Off, 'off'],
    [ModeCode.On, 'always on'],
    [ModeCode.Schedule, 'on a schedule'],
  ],
  { supported },
);

const circulates =
  (...modes: ModeCode[]) =>
  (datamap: Datamap) =>
    supported(datamap) && modes.includes(datamap.fanCirculate);

const scheduled = { supported: circulates(ModeCode.Schedule) };

export const CirculationSpeed = choice<SpeedCode>('fanCirculateSpeed', speeds, {
  supported: circulates(ModeCode.On, ModeCode.Schedule),
});

/** Fan run time in each hour of the schedule. */
export const CirculationDuration = choice(
  'fanCirculateDuration',
  [
    [1, '5 minutes'],
    [2, '15 minutes'],
    [3, '30 minutes'],
    [4, '45 minutes'],
    [0, 'continuous'],
  ],
  scheduled,
);

export const CirculationStart = timeOfDay('fanCirculateStart', scheduled);
export const CirculationStop = timeOfDay('fanCirculateStop', scheduled);

/** A run of the fan that cleans the air. */
export const AxoClean = { Active: toggle('axoCleanFanActive'), Speed: choice('axoCleanFanSpeed', speeds) };
