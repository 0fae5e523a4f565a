export { Range } from './range';
export type { Reading, Setting, SwitchedSetting } from './setting';
export * as Thermostat from './thermostat';
