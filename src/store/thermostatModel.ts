import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const thermostatModelSlice = createSlice({
  name: 'thermostatModel',
  initialState: { thermostatName: '' },
  reducers: {
    setThermostatModel: (state, { payload }: PayloadAction<string>) => {
      state.thermostatName = payload;
    },
  },
});

export const { setThermostatModel } = thermostatModelSlice.actions;
export default thermostatModelSlice.reducer;
