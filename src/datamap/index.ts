export { BaseDatamap, DatamapDefaults, initialDatamap, initialState } from './defaults';
export * from './enumerations';
export { DatamapKeys, ProfileDatamapKeys } from './keys';
export { layOver } from './layer';
export type { ProfileKey } from './profile';
export { initialDatamapState, profileSettings } from './profile';
export type { Datamap, DatamapKey, Day, PartialDatamap } from './record';
export type { SystemProfileState } from './systemProfile';
export {
  resetCopyDatamap,
  openDatamap,
  resetDatamap,
  setCopyDatamap,
  setDatamap,
  systemProfileReducer,
} from './systemProfile';
