import { initialState, resetCopyDatamap, resetDatamap, setDatamap, type PartialDatamap } from '@/datamap';
import { AppStore } from '@/store';

/** Puts a profile's settings where the unitary editors find them, with nothing changed yet. */
export function startEditing(settings: PartialDatamap): void {
  const { dispatch } = AppStore;
  // Keys that this profile lacks must not keep the values of the one edited before.
  dispatch(resetDatamap());
  dispatch(setDatamap({ ...initialState, ...settings }));
  dispatch(resetCopyDatamap());
}
