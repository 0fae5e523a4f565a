import { initialState } from '../../defaults';
import { Protocol } from '../../enumerations';
import { layOver } from '../../layer';
import type { PartialDatamap } from '../../record';
import { AuxHeat, Changeover, DeviceName, MaxSetpoint, MinSetpoint, ServiceReminder } from '.';

const { AuxHeatFirst, AuxHeatLockout, HeatPumpLockout } = AuxHeat;

const datamap = (keys: PartialDatamap) =>
  layOver(initialState, {
    equipmentCommunication: Protocol.R33,
    ctSystemCapCool: true,
    ctSystemCapHeat: true,
    ...keys,
  });
const fahrenheit = datamap({ units: 0 });
const celsius = datamap({ units: 1 });

// prettier-ignore
it.each([
  // A lockout pushes the other one 10 °F away and stops at the last option.
  [fahrenheit, HeatPumpLockout, 65, { AuxHeaterHeatPumpLockout: 18.3, AuxHeaterLockout: 23.9 }],
  [fahrenheit, HeatPumpLockout, -40, { AuxHeaterHeatPumpLockout: -28.9, AuxHeaterLockout: 10 }],
  [celsius, AuxHeatLockout, -22.5, { AuxHeaterHeatPumpLockout: -28.1, AuxHeaterLockout: -22.5 }],
  [datamap({ units: 1, AuxHeaterLockout: 0 }), HeatPumpLockout, -5, { AuxHeaterHeatPumpLockout: -5, AuxHeaterLockout: 0.6 }],
  // The aux heater turns on and off at least 3 °F or 2 °C apart, and both are written.
  [fahrenheit, AuxHeat.TemperatureOff, -4, { AuxHeaterControlTonSecondaryAux: 5, AuxHeaterControlToffSecondaryAux: 5 }],
  [fahrenheit, AuxHeat.TemperatureOff, 0, { AuxHeaterControlTonSecondaryAux: 0, AuxHeaterControlToffSecondaryAux: 1 }],
  [celsius, AuxHeat.TemperatureOff, -0.5, { AuxHeaterControlTonSecondaryAux: 2, AuxHeaterControlToffSecondaryAux: 2 }],
  // 4 °F is more than the 2 °C that the equipment takes.
  [fahrenheit, Changeover.ForcedDifferential, 4, { Q5Q6R33ForcedAutoChangeoverDiff: 2 }],
  [fahrenheit, Changeover.ForcedDifferential, 3, { Q5Q6R33ForcedAutoChangeoverDiff: 1.7 }],
  [celsius, Changeover.Timer, 90, { Q5Q6R33HeatCoolChangeoverTimer: 60 }],
])('writes what was chosen within its limits (case %#)', (record, setting, value, written) => {
  expect(setting.set(record, value)).toEqual(written);
});

it('shows stored lockouts as the nearest option', () => {
  const shown = [fahrenheit, celsius].map((record) => [
    HeatPumpLockout.get(record),
    AuxHeatLockout.get(record),
  ]);
  expect(shown).toEqual([
    [15, 50],
    [-10, 10],
  ]);
});

it('offers the aux heat lockout once the heat pump was chosen to heat first', () => {
  expect(AuxHeatLockout.supported(fahrenheit)).toBe(false);
  const chosen = layOver(fahrenheit, AuxHeatFirst.set(fahrenheit, false));
  expect(AuxHeatLockout.supported(chosen)).toBe(true);
});

it.each([
  [fahrenheit, [50, 88], [52, 90]],
  [celsius, [10, 31], [11, 32]],
])('offers setpoint limits around those of ductless equipment (case %#)', (record, min, max) => {
  const ends = [MinSetpoint, MaxSetpoint]
    .map((setting) => setting.options(record))
    .map((options) => [options[0], options.at(-1)]);
  expect(ends).toEqual([min, max]);
});

it.each([
  [0, 'off'],
  [45, '2 months'],
  [366, '12 months'],
])('words a service reminder after %i days in whole months', (days, text) => {
  expect(ServiceReminder.format(fahrenheit, days)).toBe(text);
});

it.each([
  ['kitchen', { deviceName: 7 }],
  ['Kitchen', { deviceName: 0, deviceNameCustom: 'Kitchen' }],
  ['other', { deviceName: 0, deviceNameCustom: 'other' }],
])('keeps the name %s as a room only when it is one', (name, written) => {
  expect(DeviceName.set(fahrenheit, name)).toEqual(written);
  expect(DeviceName.get(layOver(fahrenheit, written))).toBe(name);
});

it('connects the aux heater to the first port, unless that serves another accessory', () => {
  expect(AuxHeat.Connected.set(fahrenheit, true)).toEqual({ AuxHeaterConnection: 1 });
  expect(AuxHeat.Connected.get(datamap({ AuxHeaterConnection: 2 }))).toBe(true);
  expect(() => AuxHeat.Connected.set(datamap({ ctHumidifierConnection: 1 }), true)).toThrow('already in use');
});
