/** The menus of the dealer's set-up, as data over the accessors of the datamap. */
import { Equipment, Thermostat, type Setting } from '@/datamap/accessors';

export interface SetupRow {
  label: string;
  setting: Setting<unknown>;
}

const row = (label: string, setting: Setting<unknown>): SetupRow => ({ label, setting });

const { SetpointLimits, SetpointsHumidity } = Thermostat;
const { Outdoor } = Equipment;

export const dealerSettings: Record<string, readonly SetupRow[]> = {
  Temperature: [
    row('Lowest heating setpoint', SetpointLimits.MinHeat),
    row('Highest cooling setpoint', SetpointLimits.MaxCool),
    row('Deadband', Thermostat.TemperatureDeadband),
    row('Sensor correction', Thermostat.TemperatureOffset),
  ],
  Humidity: [
    row('Humidify below', SetpointsHumidity.Humidification),
    row('Dehumidify above', SetpointsHumidity.Dehumidification),
    row('Overcool to dehumidify', Thermostat.OvercoolAmount),
    row('Sensor correction', Thermostat.HumidityOffset),
  ],
  'Air circulation': [
    row('Fan', Thermostat.CirculationMode),
    row('Speed', Thermostat.CirculationSpeed),
    row('Run time in each hour', Thermostat.CirculationDuration),
  ],
  Equipment: [
    row('House size', Thermostat.HouseSize),
    row('Heat pump off below', Outdoor.HeatPumpLockout),
    row('Auxiliary heat off above', Outdoor.AuxHeatLockout),
    row('Balance point', Outdoor.BalancePoint),
    row('Defrost interval', Outdoor.DefrostInterval),
  ],
  Reminders: [
    row('Service', Thermostat.ReminderService),
    row('Media filter', Thermostat.ReminderMediaFilter),
    row('Humidifier pad', Thermostat.ReminderHumidifierPad),
    row('UV bulbs', Thermostat.ReminderUVBulbs),
  ],
  Display: [
    row('Degrees', Thermostat.TemperatureUnit),
    row('24-hour clock', Thermostat.HourCycle),
    row('Light bar', Thermostat.LightBar),
    row('Brightness', Thermostat.Brightness),
    row('Screen saver', Thermostat.ScreenSaver),
  ],
};
