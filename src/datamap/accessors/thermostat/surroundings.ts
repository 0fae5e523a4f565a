/** Weather and air quality, as the thermostat receives or measures them. */
import { MathUtils, TemperatureUnit } from '@/utils/math';
import { AirQualityLevel } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';

const NO_WEATHER = 127;

const forecastDays = [1, 2, 3, 4, 5] as const;

type WeatherLabel = 'weatherToday' | `weatherDay${(typeof forecastDays)[number]}`;

/** The temperature is in the user's unit; it is missing when none was sent. */
function weatherOf(datamap: Datamap, label: WeatherLabel) {
  const celsius = datamap[`${label}TempC`];
  return {
    label,
    condition: datamap[`${label}Icon`],
    // Defaults hold a larger number than the thermostat's own marker.
    temperature:
      celsius >= NO_WEATHER ? undefined : TemperatureUnit.temperatureCelsiusToUser(datamap, celsius),
    humidity: datamap[`${label}Hum`],
  };
}

export const Weather = {
  available: ({ weatherTodayIcon, weatherTodayTempC, weatherTodayHum }: Datamap) =>
    weatherTodayIcon !== '' && weatherTodayTempC !== NO_WEATHER && weatherTodayHum !== NO_WEATHER,
  current: (datamap: Datamap) => weatherOf(datamap, 'weatherToday'),
  forecast: (datamap: Datamap) => forecastDays.map((day) => weatherOf(datamap, `weatherDay${day}`)),
};

function levelOf(code: number): AirQualityLevel {
  if (code in AirQualityLevel) return code;
  throw new Error('Unknown air quality level');
}

export const AirQualityOutdoor = {
  available: ({ aqOutdoorAvailable }: Datamap) => aqOutdoorAvailable,
  level: ({ aqOutdoorLevel }: Datamap) => levelOf(aqOutdoorLevel),
  value: ({ aqOutdoorValue }: Datamap) => aqOutdoorValue,
  ozoneValue: ({ aqOutdoorOzone }: Datamap) => aqOutdoorOzone,
  particlesValue: ({ aqOutdoorParticles }: Datamap) => aqOutdoorParticles,
};

/** The sensor's indexes; the value is 0 while it still calibrates. */
export const AirQualityIndoor = {
  available: ({ aqIndoorAvailable }: Datamap) => aqIndoorAvailable,
  level: ({ aqIndoorLevel }: Datamap) => levelOf(aqIndoorLevel),
  value: ({ aqIndoorValue }: Datamap) => aqIndoorValue,
  vocValue: ({ aqIndoorVOCValue }: Datamap) => aqIndoorVOCValue,
  particlesValue: ({ aqIndoorParticlesValue }: Datamap) => aqIndoorParticlesValue,
};

type Substance = 'VOC' | 'Particles';

const history = (period: 'Hour' | 'Day', length: number) => (datamap: Datamap, substance: Substance) =>
  MathUtils.fill(1, length).map((number) => {
    const key = `aqIndoor${substance}Value${period}${number}`;
    return { average: datamap[`${key}Avg` as KeyOf<number>], highest: datamap[`${key}Max` as KeyOf<number>] };
  });

export const AirQualityHistory = { hours: history('Hour', 24), days: history('Day', 7) };
