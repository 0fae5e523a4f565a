import { Temperature } from '@/constants/thermostats';
import { toFahrenheit } from '@/utils/math';

/** What a thermostat reports when its sensor fails. */
const SENSOR_ERROR = 255;

/** A thermostat's reading in whole degrees of the user's unit; nothing when there is none. */
export function shownTemperature(celsius: number | null | undefined, unit: string): string | undefined {
  if (!celsius || celsius === SENSOR_ERROR) return undefined;
  const degrees = unit === Temperature.celsius ? celsius : toFahrenheit(celsius);
  // Halves are rounded away from zero.
  const rounded = Math.sign(degrees) * Math.round(Math.abs(Number(degrees.toFixed(6))));
  return `${rounded + 0}°`;
}
