import { air } from './air';
import { device } from './device';
import { fan } from './fan';
import { schedule } from './schedule';
import { sensors } from './sensors';
import { setpoints } from './setpoints';
import { status } from './status';

/** The thermostat's keys of which zones and sensors hold their own value, and who holds which. */
export const thermostat = { ...status, ...setpoints, ...fan, ...air, ...device, ...schedule, ...sensors };

export const shownByZone = [
  'equipmentStatus',
  'tempIndoor',
  'humIndoor',
  'mode',
  'cspHome',
  'hspHome',
  'cspAway',
  'hspAway',
  'cspSched',
  'hspSched',
  'tempSPMin',
  'tempSPMax',
  'tempDeltaMin',
  'geofencingAway',
  'schedEnabled',
  'schedOverride',
  'fanCirculate',
  'fanCirculateActive',
] as const;

export const heldByInterface = [
  'cspActive',
  'hspActive',
  'control',
  'deviceName',
  'deviceNameCustom',
  'schedResumeTime',
  'humSP',
  'dehumSP',
  'overcoolAmount',
  'fanCirculateDuration',
  'fanCirculateSpeed',
  'fanCirculateStart',
  'fanCirculateStop',
] as const;

export const heldByZone = [
  'humDeltaMin',
  'homeSystemMode',
  'homeControlSensorMAC',
  'homeSensorAvgMethod',
  'awaySystemMode',
  'awayControlSensorMAC',
  'awaySensorAvgMethod',
  'axoCleanFanActive',
  'axoCleanFanSpeed',
  'schedOverrideDuration',
  'sched{Day}Part{1-6}Enabled',
  'sched{Day}Part1Label',
  'sched{Day}Part2Label',
  'sched{Day}Part{3-6}Label',
  'sched{Weekday}Part1Time',
  'sched{Weekday}Part2Time',
  'sched{WeekendDay}Part1Time',
  'sched{WeekendDay}Part2Time',
  'sched{Day}Part{3-6}Time',
  'sched{Day}Part{1-6}Action',
  'sched{Day}Part1csp',
  'sched{Day}Part2csp',
  'sched{Day}Part{3-6}csp',
  'sched{Day}Part1hsp',
  'sched{Day}Part2hsp',
  'sched{Day}Part{3-6}hsp',
] as const;
