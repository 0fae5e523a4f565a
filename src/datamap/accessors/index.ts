export * as Editor from './editor';
export * as Equipment from './equipment';
export type { Reading, Setting } from './setting';
export * as Thermostat from './thermostat';
