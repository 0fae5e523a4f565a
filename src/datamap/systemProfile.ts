import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice, original } from '@reduxjs/toolkit';
import { initialDatamap } from './defaults';
import type { Datamap, PartialDatamap } from './record';

export interface SystemProfileState {
  /** The datamap shown or edited. */
  datamap: Readonly<Datamap>;
  /** The keys set since the datamap was opened for editing. */
  copyDatamap: Readonly<PartialDatamap>;
}

/** The datamap has thousands of keys: it is built when it is first read, not when the app starts. */
const initialState: SystemProfileState = Object.freeze({
  get datamap() {
    return initialDatamap;
  },
  copyDatamap: {},
});

/** A frozen result spares the store from walking thousands of keys after every change. */
const merge = <Target extends PartialDatamap>(target: Target | undefined, partial: PartialDatamap) =>
  Object.freeze({ ...target, ...partial }) as Target;

const slice = createSlice({
  name: 'systemProfile',
  initialState,
  reducers: {
    /** Begins with a whole datamap, which all stores share: copies of its thousands of keys take longer than the screen. */
    openDatamap(_state, { payload }: PayloadAction<Datamap>): SystemProfileState {
      return { datamap: Object.freeze(payload), copyDatamap: {} };
    },
    setDatamap(state, { payload }: PayloadAction<PartialDatamap>) {
      state.datamap = merge(original(state)?.datamap, payload);
    },
    setCopyDatamap(state, { payload }: PayloadAction<PartialDatamap>) {
      state.copyDatamap = merge(original(state)?.copyDatamap, payload);
    },
  },
});

export const { openDatamap, setDatamap, setCopyDatamap } = slice.actions;
export const systemProfileReducer = slice.reducer;
