import { TemperatureUnit } from '../../enumerations';
import type { Datamap } from '../../record';

export const byUnit = <Value>({ units }: Datamap, fahrenheit: Value, celsius: Value): Value =>
  units === TemperatureUnit.Fahrenheit ? fahrenheit : celsius;
