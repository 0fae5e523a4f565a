/**
 * The profile editor of ductless equipment: the settings that it alone offers, and those that it offers or stores
 * differently. For all others it uses `Thermostat` and `Equipment`.
 */
export * as AuxHeat from './auxHeat';
export * as Changeover from './changeover';
export * from './deviceName';
export * from './display';
export * from './reminders';
export * from './setpointLimits';
