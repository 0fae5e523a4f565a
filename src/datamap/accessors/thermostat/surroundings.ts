/** Weather and outdoor air, as the thermostat receives them. */
import { TemperatureUnit } from '@/utils/math';
import { AirQualityLevel } from '../../enumerations';
import type { Datamap } from '../../record';

const NO_WEATHER = 127;

const forecastDays = [1, 2, 3, 4, 5] as const;

type WeatherLabel = 'weatherToday' | `weatherDay${(typeof forecastDays)[number]}`;

/** The temperature is in the user's unit; it is missing when none was sent. */
function weatherOf(datamap: Datamap, label: WeatherLabel) {
  const celsius = datamap[`${label}TempC`];
  return {
    label,
    condition: datamap[`${label}Icon`],
    temperature:
      celsius === NO_WEATHER ? undefined : TemperatureUnit.temperatureCelsiusToUser(datamap, celsius),
    humidity: datamap[`${label}Hum`],
  };
}

export const Weather = {
  available: ({ weatherTodayIcon, weatherTodayTempC, weatherTodayHum }: Datamap) =>
    weatherTodayIcon !== '' && weatherTodayTempC !== NO_WEATHER && weatherTodayHum !== NO_WEATHER,
  current: (datamap: Datamap) => weatherOf(datamap, 'weatherToday'),
  forecast: (datamap: Datamap) => forecastDays.map((day) => weatherOf(datamap, `weatherDay${day}`)),
};

export const AirQualityOutdoor = {
  available: ({ aqOutdoorAvailable }: Datamap) => aqOutdoorAvailable,
  level({ aqOutdoorLevel }: Datamap): AirQualityLevel {
    if (aqOutdoorLevel in AirQualityLevel) return aqOutdoorLevel;
    throw new Error('Unknown air quality level');
  },
  value: ({ aqOutdoorValue }: Datamap) => aqOutdoorValue,
  ozoneValue: ({ aqOutdoorOzone }: Datamap) => aqOutdoorOzone,
  particlesValue: ({ aqOutdoorParticles }: Datamap) => aqOutdoorParticles,
};
