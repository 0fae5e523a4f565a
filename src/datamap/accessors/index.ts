export * as Editor from './editor';
export * as Equipment from './equipment';
export { MINUTES_PER_SLOT } from './setting';
export type { Reading, Setting } from './setting';
export * as Thermostat from './thermostat';
