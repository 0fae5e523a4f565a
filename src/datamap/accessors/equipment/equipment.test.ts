import { initialState, UNSET_EQUIPMENT_TEXT } from '../../defaults';
import { Protocol } from '../../enumerations';
import { layOver } from '../../layer';
import type { PartialDatamap } from '../../record';
import { AirHandler, AuxAirConditioner, AuxHeatSource, AuxHumidifier, Furnace, Outdoor, ZoneBoard } from '.';

const datamap = (keys: PartialDatamap) => layOver(initialState, keys);

// prettier-ignore
it.each<[string, PartialDatamap, typeof Outdoor.AuxHeatLockout, number, PartialDatamap]>([
  ['a close aux lockout moves up', { auxHeatLockoutTemp: 10, AuxHeaterLockout: 4 }, AuxHeatSource.HeatPumpLockout, 0,
    { AuxHeaterHeatPumpLockout: 0, heatPumpLockoutTemp: 0, AuxHeaterLockout: 5.6 }],
  ['far lockouts stay', { heatPumpLockoutTemp: -9.5, AuxHeaterHeatPumpLockout: -9.5 }, AuxHeatSource.AuxHeatLockout, 0,
    { AuxHeaterLockout: 0 }],
  ['a close heat pump lockout moves down', { heatPumpLockoutTemp: -2, auxHeatLockoutTemp: -1, AuxHeaterHeatPumpLockout: -9.5 },
    AuxHeatSource.AuxHeatLockout, 0, { AuxHeaterLockout: 0, heatPumpLockoutTemp: -5.6, auxHeatLockoutTemp: 0 }],
  ['the outdoor aux lockout stays where it is above', { heatPumpLockoutTemp: -2, auxHeatLockoutTemp: 10, AuxHeaterHeatPumpLockout: -9.5 },
    AuxHeatSource.AuxHeatLockout, 0, { AuxHeaterLockout: 0, heatPumpLockoutTemp: -5.6 }],
  ['the outdoor pair moves together', { heatPumpLockoutTemp: 8 }, Outdoor.AuxHeatLockout, 10,
    { AuxHeaterLockout: 10, auxHeatLockoutTemp: 10, AuxHeaterHeatPumpLockout: 4.4, heatPumpLockoutTemp: 4.4 }],
  ['the outdoor pair is far apart', { heatPumpLockoutTemp: -9.5 }, Outdoor.AuxHeatLockout, 10,
    { AuxHeaterLockout: 10, auxHeatLockoutTemp: 10 }],
])('lockouts stay 10 °F apart: %s', (_case, keys, lockout, value, written) => {
  expect(lockout.set(datamap({ units: 1, ...keys }), value)).toEqual(written);
});

it('reads a lockout no nearer than the gap to its partner', () => {
  const keys = { auxHeatLockoutTemp: 10, heatPumpLockoutTemp: 10 };
  expect(Outdoor.HeatPumpLockout.get(datamap({ ...keys, units: 1 }))).toBe(5);
  expect(Outdoor.HeatPumpLockout.get(datamap({ ...keys, units: 0 }))).toBe(40);
});

describe('the differentials of an aux heater', () => {
  const { TemperatureOn, TemperatureOff } = AuxHeatSource;

  it.each([
    [{ units: 0 }, [-7, -6, -5, -4, -3], [-4, -3, -2, -1, 0, 1]],
    [{ units: 1 }, [-4, -3.5, -3, -2.5, -2, -1.5], [-2, -1.5, -1, -0.5, 0, 0.5]],
    [{ units: 0, AuxHeaterControl: true }, [-2, -1], [1]],
  ])('are offered by unit and primary heat source: %j', (keys, on, off) => {
    expect(TemperatureOn.options(datamap(keys))).toEqual(on);
    expect(TemperatureOff.options(datamap(keys))).toEqual(off);
  });

  it('keep one step apart and leave the partner alone while it is further away', () => {
    const fahrenheit = datamap({ units: 0 });
    expect(TemperatureOff.set(fahrenheit, -4)).toEqual({
      AuxHeaterControlTonSecondaryAux: 3,
      AuxHeaterControlToffSecondaryAux: 5,
    });
    expect(TemperatureOff.set(fahrenheit, -2)).toEqual({ AuxHeaterControlToffSecondaryAux: 3 });
  });

  it('store the first of two codes for one Fahrenheit value', () => {
    expect(TemperatureOn.set(datamap({ units: 0 }), -4)).toEqual({ AuxHeaterControlTonSecondaryAux: 1 });
  });
});

it('gives a port to one accessory only', () => {
  const taken = datamap({ AuxHeaterConnection: 1 });
  expect(() => AuxHumidifier.Connection.set(taken, 1)).toThrow('Aux connection already in use.');
  expect(() => AuxHumidifier.Connection.set(taken, 2)).toThrow('Invalid aux connection');
  expect(AuxHumidifier.Connection.disabled(taken, 1)).toBe(true);
  const larger = layOver(taken, { statModel: 'AXOPLUS_CT' });
  expect(AuxHumidifier.Connection.set(larger, 2)).toEqual({ ctHumidifierConnection: 2 });
  expect(AuxHumidifier.Connection.get(datamap({ ctHumidifierConnection: 2 }))).toBe(2);
});

it.each([
  [false, 1, { AuxHeaterConnection: 1, AuxHeaterHeatPumpLockoutEnable: true }],
  [true, 0, { AuxHeaterConnection: 0, AuxHeaterHeatPumpLockoutEnable: false }],
  [true, 1, { AuxHeaterConnection: 1 }],
])('takes the heat pump lockout (%s) along when the aux heater goes to port %i', (enabled, port, written) => {
  const record = datamap({ AuxHeaterHeatPumpLockoutEnable: enabled });
  expect(AuxHeatSource.ConnectionWithLockout.set(record, port)).toEqual(written);
});

it.each([
  [{ equipmentCommunication: Protocol.CT, ctAHUnitType: 4 }, true],
  [{ equipmentCommunication: Protocol.CT, ctIFCUnitType: 3 }, true],
  [{ equipmentCommunication: Protocol.CT, Q5Q6R33FanControlExists: true }, false],
  [{ equipmentCommunication: Protocol.R33, Q5Q6R33FanControlExists: true }, true],
  [{ equipmentCommunication: Protocol.R33, ctAHUnitType: 4 }, false],
])('offers the fan of an aux heater where the indoor unit has one: %j', (keys, offered) => {
  const { FanEnabled, FanSpeed } = AuxHeatSource;
  expect(FanEnabled.supported(datamap(keys))).toBe(offered);
  expect(FanSpeed.supported(datamap({ ...keys, AuxHeaterIndoorFanEnable: 1 }))).toBe(offered);
  expect(FanSpeed.supported(datamap(keys))).toBe(false);
});

it.each([
  [AirHandler.HumidificationFanSpeed, { ctAHHumidificationFanSpeedPercent: 70 }],
  [Furnace.HumidificationFanSpeed, { ctIFCHumidityFanSpeed: 140 }],
  [AuxHumidifier.FanSpeed, { ctHumidifierFanSpeed: 140 }],
])('stores a fan speed in the percents or half percents of its key (case %#)', (setting, written) => {
  expect(setting.set(initialState, 70)).toEqual(written);
  expect(setting.get(datamap(written))).toBe(70);
});

it.each([
  [{ ctIFCUnitType: 3 }, true],
  [{ ctIFCUnitType: 3, ctIFCModelNoCharacter1_15: UNSET_EQUIPMENT_TEXT }, false],
  [{ ctIFCUnitType: 3, ctOutdoorUnitType: 5 }, false],
  [{}, false],
])('offers the 24 V condenser beside a furnace that stands alone: %j', (keys, supported) => {
  expect(AuxAirConditioner.supported(datamap(keys))).toBe(supported);
});

it('offers the airflow of a 24 V condenser before any was chosen', () => {
  const furnace = datamap({ ctIFCUnitType: 3, ctIFC24ACExists: 1 });
  expect(AuxAirConditioner.AirflowVolume.get(furnace)).toBeUndefined();
  expect(AuxAirConditioner.AirflowVolume.supported(furnace)).toBe(true);
});

it('leads from the modes of backup defrost heat to its temperatures', () => {
  const { BackupDefrostHeat } = Outdoor;
  const record = datamap({ units: 1 });
  const words = (codes: readonly number[]) => codes.map((code) => BackupDefrostHeat.format(record, code));
  expect(words(BackupDefrostHeat.modes)).toEqual(['always on', 'always off', 'below temperature']);
  expect(new Set(words(BackupDefrostHeat.belowTemperatureOptions)).size).toBe(8);
  expect(BackupDefrostHeat.format(record, 7)).toBe('10°C');
  expect(() => BackupDefrostHeat.set(record, BackupDefrostHeat.BELOW_TEMPERATURE)).toThrow();
});

it.each([
  [1, 1, 'activo'],
  [2, 0, 'pas actif'],
  [0, undefined, 'not active'],
])('tells in language %i that powerful heating is %s: %s', (language, ctPowerfulHeatingStatus, text) => {
  const record = datamap({ language, ctPowerfulHeatingStatus });
  expect(Outdoor.PowerfulHeatingStatus.format(record, Outdoor.PowerfulHeatingStatus.get(record))).toBe(text);
});

it('keeps one quiet mode event in use', () => {
  const [night, day] = Outdoor.QuietModeSchedules;
  const both = datamap({ quietModeSched1Enabled: 1, quietModeSched2Enabled: true });
  const alone = layOver(both, day!.Used.set(both, false));
  expect(night!.Used.disabled(alone, false)).toBe(true);
  expect(() => night!.Used.set(alone, false)).toThrow('One quiet mode event must stay in use.');
  expect(day!.Used.disabled(alone, false)).toBe(false);
});

it('takes 255 for a value where the key has room for more', () => {
  expect(Outdoor.OutdoorPower.get(datamap({ ctOutdoorPower: 255 }))).toBe(255);
  expect(Outdoor.OutdoorPower.get(datamap({ ctOutdoorPower: 65535 }))).toBeUndefined();
  expect(Outdoor.DefrostInterval.get(datamap({ ctOutdoorDefrostInterval: 255 }))).toBeUndefined();
});

it('reads the superheat of the coil that reports one, in the unit of the thermostat', () => {
  const { IndoorSuperheat } = Outdoor;
  const words = (keys: PartialDatamap) => {
    const record = datamap(keys);
    return IndoorSuperheat.format(record, IndoorSuperheat.get(record));
  };
  expect(words({ ctAHSuperHeatValue: 90 })).toBe('9°F');
  expect(words({ ctAHSuperHeatValue: 32767, ctEEVCoilSuperHeatValue: 90, units: 1 })).toBe('5°C');
  expect(words({})).toBe('--');
});

describe('the zone board', () => {
  it('names each zone by the keys that its thermostat reads', () => {
    const zoned = datamap({
      Zone1Name: 'ground floor',
      Zone3deviceName: 7,
      Zone4deviceName: 0,
      Zone4deviceNameCustom: 'attic',
    });
    expect(([1, 3, 4] as const).map((zone) => ZoneBoard.ZoneName[zone].get(zoned))).toEqual([
      'ground floor',
      'kitchen',
      'attic',
    ]);
    const renamed = layOver(zoned, ZoneBoard.ZoneName[3].set(zoned, 'studio'));
    expect(ZoneBoard.ZoneName[3].get(renamed)).toBe('studio');
  });

  it('is connected once it tells its model', () => {
    const models = ['DIZ6', ' DIZ6\uFFFD\uFFFD', '0xFF', '\uFFFD \uFFFD'];
    const connected = models.map((zoneBoardModel) => ZoneBoard.connected(datamap({ zoneBoardModel })));
    expect(connected).toEqual([true, true, false, false]);
  });

  it('reads zero as a measurement and the markers as none', () => {
    const zero = datamap({
      units: 1,
      Zone1ScaledDamperPosition: 0,
      zoneBoardDiffPressure: 255,
      zoneBoardSupplyAirTemp: 0,
    });
    expect(ZoneBoard.damperPosition(zero, 1)).toBe(0);
    expect(ZoneBoard.differentialPressure(zero)).toBe(255);
    expect(ZoneBoard.supplyAirTemp(zero)).toBe(0);
    expect(ZoneBoard.damperPosition(initialState, 1)).toBeUndefined();
    expect(ZoneBoard.criticalFault(datamap({ zoneBoardCriticalFault: 10 }))).toBe('0A');
    expect(ZoneBoard.criticalFault(datamap({ zoneBoardCriticalFault: 0 }))).toBeUndefined();
  });

  it('names the enabled zones that nothing measures', () => {
    const zoned = datamap({
      zoneBoardModel: 'DIZ6',
      Zone2Enable: 1,
      Zone4Enable: 1,
      Zone5Enable: 1,
      ZoneInt1AssignedZone: 5,
    });
    expect(ZoneBoard.enabledZones(zoned)).toEqual([1, 2, 4, 5]);
    expect(ZoneBoard.zoneFailures(zoned).map(({ message }) => message)).toEqual([
      'No devices assigned to zone 2',
      'No devices assigned to zone 4',
    ]);
  });
});
