import {
  DatamapDefaults,
  DatamapKeys,
  initialDatamapState,
  initialState,
  Mode,
  ProfileDatamapKeys,
  profileSettings,
  openDatamap,
  setCopyDatamap,
  setDatamap,
  systemProfileReducer,
  typedDatamap,
  wholeDatamap,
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
  const initial = systemProfileReducer(undefined, { type: '' });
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

  expect(systemProfileReducer(edited, openDatamap(initialState))).toEqual({
    datamap: initialState,
    copyDatamap: {},
  });
});

it('reads a record in the types of its keys, whatever its writer sent, and completes it', () => {
  const sent = {
    units: '1',
    tempSPMin: '10',
    ctSystemCapHeat: 'false',
    ctZoneBoardExists: true,
    statModel: 7,
  };
  const typed = { units: 1, tempSPMin: 10, ctSystemCapHeat: false, ctZoneBoardExists: 1, statModel: '7' };
  const asItIs = { AuxHeaterControl: 0, keyOfANewerThermostat: '5' };
  expect(typedDatamap({ ...sent, ...asItIs, tempSPMax: null })).toEqual({ ...typed, ...asItIs });
  expect(wholeDatamap({ ...sent, ...asItIs })).toEqual({ ...initialState, ...typed, ...asItIs });
});

it('takes what a setting cannot be for none', () => {
  const keys = { units: 7, humSP: 65535, tempSPMax: 'high', statFirmware: null };
  expect(wholeDatamap(keys)).toEqual(initialState);
  expect(wholeDatamap({ alertServiceDaysLimit: 255 }).alertServiceDaysLimit).toBe(255);
});
