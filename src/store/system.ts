import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SystemRecord } from './records';

/** The empty record while none is selected. */
export type SelectedSystem = Partial<SystemRecord>;

/** The selected system as `data`, with the outcome of the last change. */
interface SystemState {
  data?: SelectedSystem;
  status?: 'success' | 'failure';
  error?: unknown;
  system?: Record<string, never>;
}

const initialState: SystemState = { system: {} };

const systemSlice = createSlice({
  name: 'system',
  initialState,
  reducers: {
    setSystem: (_state, { payload }: PayloadAction<SelectedSystem>): SystemState => ({ data: payload }),
    reportSystemChange: (_state, { payload }: PayloadAction<SystemState>) => payload,
  },
});

export const { setSystem, reportSystemChange } = systemSlice.actions;
export default systemSlice.reducer;
