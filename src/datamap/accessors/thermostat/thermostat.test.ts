import { initialState } from '../../defaults';
import { Control, ModeLimit } from '../../enumerations';
import { layOver } from '../../layer';
import type { PartialDatamap } from '../../record';
import {
  AirQualityHistory,
  Alerts,
  CirculationMode,
  CirculationSpeed,
  CirculationStart,
  CirculationStop,
  DealerService,
  DemandResponseFixedSetpoint,
  DeviceNamePreset,
  EquipmentStatus,
  formatTemperature,
  getControl,
  getProtocolLimits,
  getScheduleEventsForDay,
  getSetpointLimits,
  SetpointLimits,
  SetpointsHumidity,
  Mode,
  OvercoolAmount,
  RemoteSensors,
  setControl,
  setScheduleEventsForDay,
  SetpointsActive,
  SetpointsHome,
  TemperatureDeadband,
  Weather,
} from '.';

const fahrenheit = { units: 0, tempSPMax: 32.2, humDeltaMin: 10, humSP: 40, dehumSP: 50 };
const celsius = { ...fahrenheit, units: 1 };
const datamap = (keys: PartialDatamap) => layOver(initialState, keys);

const { Heat, Cool } = SetpointsHome;
const { MinHeat, MaxCool } = SetpointLimits;
const { Humidification, Dehumidification } = SetpointsHumidity;

// prettier-ignore
it.each([
  // A choice pushes its partner away, and stops at the limits.
  [fahrenheit, Cool, 72, { cspHome: 22.2, hspHome: 20 }],
  [fahrenheit, Heat, 71, { cspHome: 23.9, hspHome: 21.7 }],
  [fahrenheit, Cool, 40, { cspHome: 12.2, hspHome: 10 }],
  [celsius, Cool, 22.5, { cspHome: 22.5, hspHome: 20.5 }],
  // No schedule is paused where none runs.
  [celsius, SetpointsActive.Cool, 22.5, { cspHome: 22.5, hspHome: 20.5 }],
  [fahrenheit, MaxCool, 70, { tempSPMax: 21.1, tempSPMin: 10 }],
  [fahrenheit, MinHeat, 88, { tempSPMax: 32.2, tempSPMin: 30 }],
  [celsius, MinHeat, 31, { tempSPMax: 32, tempSPMin: 30 }],
  [{ ...celsius, tempDeltaMin: 3, overcoolAmount: 2 }, TemperatureDeadband, 2.5, { tempDeltaMin: 2.5, overcoolAmount: 1.5 }],
  [{ ...celsius, tempDeltaMin: 3, overcoolAmount: 2 }, TemperatureDeadband, 7, { tempDeltaMin: 5, overcoolAmount: 2 }],
  [{ ...fahrenheit, overcoolAmount: 1 }, TemperatureDeadband, 3, { tempDeltaMin: 1.7, overcoolAmount: 0.6 }],
  [celsius, OvercoolAmount, 3, { overcoolAmount: 2, tempDeltaMin: 4 }],
  [fahrenheit, OvercoolAmount, 4, { overcoolAmount: 2, tempDeltaMin: 3.3 }],
  [fahrenheit, Humidification, 45, { humSP: 45, dehumSP: 55 }],
  [fahrenheit, Humidification, 70, { humSP: 65, dehumSP: 75 }],
  [fahrenheit, Dehumidification, 30, { humSP: 25, dehumSP: 35 }],
])('%j: choosing writes the pair (case %#)', (keys, setting, value, written) => {
  expect(setting.set(datamap(keys), value)).toEqual(written);
});

it.each([
  [
    0,
    0,
    { minHeat: 50, maxHeat: 90, minCool: 50, maxCool: 90 },
    { minHeat: 50, maxHeat: 86, minCool: 54, maxCool: 90 },
  ],
  [
    1,
    0,
    { minHeat: 61, maxHeat: 88, minCool: 62, maxCool: 90 },
    { minHeat: 61, maxHeat: 86, minCool: 65, maxCool: 90 },
  ],
  [
    2,
    1,
    { minHeat: 14, maxHeat: 30, minCool: 18, maxCool: 32 },
    { minHeat: 14, maxHeat: 30, minCool: 18, maxCool: 32 },
  ],
])('protocol %i in unit %i limits the setpoints', (equipmentCommunication, units, protocol, chosen) => {
  const record = datamap({ ...fahrenheit, equipmentCommunication, units });
  expect(getProtocolLimits(record)).toEqual(protocol);
  expect(getSetpointLimits(record)).toEqual(chosen);
});

it.each([
  [0, 0, [50, 88], [52, 90]],
  [1, 1, [16, 30], [18, 32]],
  [2, 0, [57, 84], [66, 90]],
])('offers limits for the user with protocol %i in unit %i', (equipmentCommunication, units, min, max) => {
  const record = datamap({ equipmentCommunication, units });
  const ends = [MinHeat, MaxCool]
    .map((setting) => setting.options(record))
    .map((options) => [options[0], options.at(-1)]);
  expect(ends).toEqual([min, max]);
});

it('offers no deadband that the setpoint limits have no room for', () => {
  const record = datamap({ ...fahrenheit, tempSPMin: 21.1, tempSPMax: 23.9 });
  const free = [TemperatureDeadband, OvercoolAmount].map(({ options, disabled }) =>
    options(record).filter((value) => !disabled?.(record, value)),
  );
  expect(free).toEqual([
    [2, 3, 4, 5],
    [0, 1, 2, 3],
  ]);
  expect(TemperatureDeadband.set(record, 9)).toMatchObject({ tempDeltaMin: 2.8 });
});

it('writes temperatures as the language does', () => {
  expect(formatTemperature(datamap(fahrenheit), 72)).toBe('72');
  expect(formatTemperature(datamap(celsius), 22)).toBe('22.0');
  expect(formatTemperature(datamap({ ...celsius, language: 2 }), 22.5)).toBe('22,5');
});

it('offers and takes only the modes of the equipment', () => {
  const heating = datamap({ modeLimit: ModeLimit.Heat, modeEmHeatAvailable: true });
  expect(Mode.options(heating).map((mode) => Mode.format(heating, mode))).toEqual([
    'heat',
    'off',
    'emergency heat',
  ]);
  expect(() => Mode.set(heating, 3)).toThrow('Invalid mode');
});

it('ends away and pauses the schedule when a setpoint is changed by hand', () => {
  const scheduled = datamap({ schedEnabled: true });
  expect(getControl(scheduled)).toBe(Control.Schedule);
  const away = layOver(scheduled, setControl(scheduled, Control.Away));
  expect(getControl(away)).toBe(Control.Away);
  expect(getControl(layOver(away, setControl(away, Control.Schedule)))).toBe(Control.Schedule);
  const changed = layOver(away, SetpointsActive.Heat.set(away, 65));
  expect(getControl(changed)).toBe(Control.Adjust);
  expect(SetpointsActive.Heat.get(changed)).toBe(65);
  expect(changed.schedEnabled).toBe(true);
});

describe('the events of a day', () => {
  const event = (hour: number, minute = 0) => ({
    time: { hour, minute },
    label: `${hour}`,
    action: 0,
    csp: 95,
    hsp: 40,
  });

  it('are kept in the order of their times, within the allowed setpoints, the rest cleared', () => {
    const record = datamap({ units: 0 });
    const written = setScheduleEventsForDay(record, 'Sat', [event(22, 30), event(6)]);
    expect(Object.keys(written)).toHaveLength(36);
    expect(written).toMatchObject({ schedSatPart1Time: 24, schedSatPart1csp: 32, schedSatPart1hsp: 10 });
    expect(getScheduleEventsForDay(layOver(record, written), 'Sat').map(({ time }) => time)).toEqual([
      { hour: 6, minute: 0 },
      { hour: 22, minute: 30 },
    ]);
  });

  it('are refused when they are too many or meet', () => {
    const mini = datamap({ statModel: 'MINI' });
    expect(() =>
      setScheduleEventsForDay(
        mini,
        'Mon',
        [1, 2, 3, 4, 5].map((hour) => event(hour)),
      ),
    ).toThrow('Cannot add more than 4 events per day.');
    expect(() => setScheduleEventsForDay(mini, 'Mon', [event(6), event(6)])).toThrow(
      'Multiple events at 6:0',
    );
  });
});

it('has one getter for each stored reminder key, and setters for those that may change', () => {
  expect(Object.keys(Alerts).filter((name) => name.startsWith('get'))).toHaveLength(44);
  expect(Object.keys(Alerts).filter((name) => name.startsWith('set'))).toHaveLength(36);
  expect(Alerts.setAlertVentilationDaysLimit(90)).toEqual({ alertVentilationDaysLimit: 90 });
  expect(Alerts.getAlertServiceDate(datamap({ alertServiceDate: 5 }))).toBe(5);
});

it('keeps a dealer request pending until it is answered', () => {
  const asked = datamap({ ambrixStatus: true, dealerAccessRequestId: 'a1', dealerAccessRequestDuration: 90 });
  expect(DealerService.pendingDealerAccessRequest(asked)).toBe(true);
  expect(DealerService.getDealerAccessRequestDuration(asked)).toEqual({ hours: 1, minutes: 30 });
  const answered = layOver(asked, DealerService.denyDealerAccessResponse('a1'));
  expect(DealerService.pendingDealerAccessRequest(answered)).toBe(false);
  expect(DealerService.ResponseStatus[DealerService.getDealerAccessResponseStatus(answered)]).toBe('DENY');
  expect(DealerService.pendingDealerAccessRequest(layOver(asked, { ambrixStatus: false }))).toBe(false);
});

it.each([
  [0, 'other'],
  [4, 'basement'],
  [8, 'other'],
])('names the device by its preset %i', (deviceName, label) => {
  const record = datamap({ deviceName });
  expect(DeviceNamePreset.format(record, DeviceNamePreset.get(record))).toBe(label);
  expect(DeviceNamePreset.options(record)).toEqual([1, 2, 3, 5, 6, 7, 0]);
});

it('reports the weather in the unit of the user, without the markers', () => {
  const record = datamap({
    units: 0,
    weatherTodayIcon: 'rain',
    weatherTodayTempC: 21.5,
    weatherDay2TempC: 127,
  });
  expect(Weather.available(record)).toBe(true);
  expect(Weather.current(record)).toEqual({
    label: 'weatherToday',
    condition: 'rain',
    temperature: 71,
    humidity: 0,
  });
  expect(Weather.forecast(record)[1]?.temperature).toBeUndefined();
  expect(Weather.available(layOver(record, { weatherTodayHum: 127 }))).toBe(false);
});

it('tells what the equipment does for each zone', () => {
  const record = datamap({ equipmentStatus: 2, Zone3equipmentStatus: 3, Zone4equipmentStatus: 10 });
  expect(EquipmentStatus.isCooling(record)).toBe(true);
  expect(EquipmentStatus.isHeating(record, 3)).toBe(true);
  expect(EquipmentStatus.get(record, 4)).toBe(5);
});

it.each([
  ['off', { fanCirculate: 0 }, [true, false, false]],
  ['always on', { fanCirculate: 1 }, [true, true, false]],
  ['on a schedule', { fanCirculate: 2 }, [true, true, true]],
  [
    'of a ductless unit without fan control',
    { fanCirculate: 2, equipmentCommunication: 2 },
    [false, false, false],
  ],
])('has only the settings of a circulation that is %s', (_case, keys, supported) => {
  const settings = [CirculationMode, CirculationSpeed, CirculationStart];
  expect(settings.map((setting) => setting.supported(datamap(keys)))).toEqual(supported);
});

it('reads the end of the day as midnight', () => {
  const record = datamap({ fanCirculateStop: 96 });
  expect(CirculationStop.format(record, CirculationStop.get(record))).toBe('12:00 AM');
});

it('lists the wireless sensors that it knows, without the readings that failed', () => {
  const record = datamap({
    units: 0,
    RFtempHumSensor3MAC: '00:00:00:00:00:03',
    RFtempHumSensor3Temp: 0,
    RFtempHumSensor3Zone: 0,
  });
  expect(RemoteSensors.get(record)).toMatchObject([
    { slot: 3, zone: 1, temperature: 32, humidity: undefined, battery: undefined },
  ]);
});

it('tells the air quality of the past hours and days in their order', () => {
  const record = datamap({ aqIndoorVOCValueHour2Avg: 7, aqIndoorParticlesValueDay7Max: 9 });
  expect(AirQualityHistory.hours(record, 'VOC')).toHaveLength(24);
  expect(AirQualityHistory.hours(record, 'VOC')[1]).toEqual({ average: 7, highest: 0 });
  expect(AirQualityHistory.days(record, 'Particles').at(-1)).toEqual({ average: 0, highest: 9 });
});

it('keeps the setpoints of an energy event a deadband apart', () => {
  const record = datamap({ ...celsius, adrStaticHeat: 20, adrStaticCool: 27 });
  expect(DemandResponseFixedSetpoint.Heat.set(record, 26)).toEqual({ adrStaticHeat: 26, adrStaticCool: 28 });
});
