import {
  DatamapDefaults,
  DatamapKeys,
  initialDatamapState,
  initialState,
  Mode,
  ProfileDatamapKeys,
  profileSettings,
  resetCopyDatamap,
  resetDatamap,
  setCopyDatamap,
  setDatamap,
  systemProfileReducer,
} from '.';
import type { PartialDatamap } from '.';

it('knows every key of the record', () => {
  expect(Object.keys(DatamapDefaults)).toHaveLength(3519);
  expect(DatamapDefaults).toMatchObject({
    schedSunPart2Time: 92,
    Zone6schedFriPart1Label: 'awake',
    Zone2schedMonPart6Mode: 9,
    RFtempHumSensor8tempIndoor: 255,
    ZoneInt5deviceNameCustom: 'Other',
    alertHumPadRuntimeLimit: 0,
    fault25Code: 255,
  });
  expect(DatamapDefaults).not.toHaveProperty('RFtempHumSensor9Temp');
  expect(DatamapDefaults).not.toHaveProperty('Zone1hspHome');
  expect(DatamapDefaults).not.toHaveProperty('alertServiceRuntime');
});

it('names keys and coded values', () => {
  expect(DatamapKeys.targetHumidity).toBe('targetHumidity');
  expect(ProfileDatamapKeys.tempSPMin).toBe('tempSPMin');
  expect(Object.keys(ProfileDatamapKeys)).toHaveLength(212);
  expect(Mode[4]).toBe('EmergencyHeat');
});

it('lets only the keys of a profile leave the app, with the overcool amount that Fahrenheit can show', () => {
  expect(Object.keys(initialDatamapState)).toHaveLength(220);
  const datamap = { mode: 0, dealerName: 'x'.repeat(70), overcoolAmount: 2.2, tempIndoor: 21, units: 0 };
  expect(profileSettings(datamap)).toEqual({
    mode: 0,
    dealerName: 'x'.repeat(64),
    overcoolAmount: 2,
    units: 0,
  });
  expect(profileSettings({ ...datamap, units: 1 }).overcoolAmount).toBe(2.2);
});

it('keeps the datamap being edited and what was changed in it', () => {
  const initial = systemProfileReducer(undefined, resetDatamap());
  expect(initial.datamap).toMatchObject({ tempIndoor: 24.8, timeZone: 'America/Adak', ctAHUnitType: 4 });

  const foreign = { keyOfANewerThermostat: 1 } as PartialDatamap;
  const edited = [
    setDatamap(foreign),
    setDatamap({ mode: 1 }),
    setCopyDatamap({ mode: 1 }),
    setCopyDatamap({ mode: 2 }),
  ].reduce(systemProfileReducer, initial);
  expect(edited.datamap).toEqual({ ...initial.datamap, ...foreign, mode: 1 });
  expect(edited.copyDatamap).toEqual({ mode: 2 });

  const reset = [resetDatamap(), resetCopyDatamap()].reduce(systemProfileReducer, edited);
  expect(reset).toEqual(initial);
  expect(initialState.tempIndoor).toBe(255);
});
