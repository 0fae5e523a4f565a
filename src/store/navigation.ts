import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const navigationSlice = createSlice({
  name: 'navigation',
  /** The title of the Tools card whose flow the user entered last. */
  initialState: { navigationStack: '' },
  reducers: {
    setNavStack: (state, { payload }: PayloadAction<string>) => {
      state.navigationStack = payload;
    },
  },
});

export const { setNavStack } = navigationSlice.actions;
export default navigationSlice.reducer;
