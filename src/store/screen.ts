import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const screenSlice = createSlice({
  name: 'screen',
  initialState: { name: '', params: {}, path: '' },
  reducers: {
    setScreenName: (state, { payload }: PayloadAction<{ name: string }>) => {
      state.name = payload.name;
    },
  },
  selectors: { getScreenName: (screen) => screen.name },
});

export const { setScreenName } = screenSlice.actions;
export const { getScreenName } = screenSlice.selectors;
export default screenSlice.reducer;
