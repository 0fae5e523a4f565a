import { toFahrenheit } from '@/utils/math';
import { ChartIdType } from './types';

export interface Scale {
  steps: number;
  /** One label for so many steps. */
  labelEvery: number;
}

/** How the values of a chart are drawn and written. */
export interface ChartSettings {
  /** What its values can be, in the cloud's units. */
  full: readonly [low: number, high: number];
  /** The lines across the full range, and which of them are labelled. */
  fullScale: Scale;
  /** The room above and below the readings, in the same units. */
  margin: number;
  /** Each value holds until the next one; otherwise a straight line leads there. */
  isStepped: boolean;
  unit: string;
  /** A value as the spreadsheet has it. */
  toCell: (value: number) => number;
  formatValue: (value: number) => string;
  /** A value as it is read at the cursor, where that differs. */
  reading?: (value: number) => string;
  axisTitle?: string;
}

const same = (value: number) => value;

/** Without decimals; adding zero turns -0 into 0. */
const whole = (value: number) => String(Number(value.toFixed(0)) + 0);

const percentages = (isStepped: boolean): ChartSettings => ({
  full: [0, 100],
  fullScale: { steps: 20, labelEvery: 5 },
  margin: 5,
  isStepped,
  unit: '%',
  toCell: same,
  formatValue: (value) => `${whole(value)}%`,
});

function temperatures(preferCelsius: boolean): ChartSettings {
  const unit = preferCelsius ? '°C' : '°F';
  const toUser = preferCelsius ? same : toFahrenheit;
  return {
    full: [-40, 60],
    fullScale: { steps: 18, labelEvery: 2 },
    // Five degrees as the user counts them.
    margin: preferCelsius ? 5 : 5 / 1.8,
    isStepped: false,
    unit,
    toCell: (value) => Math.round(toUser(value)) + 0,
    formatValue: (value) => `${whole(toUser(value))} ${unit}`,
  };
}

const airflow: ChartSettings = {
  full: [0, 2600],
  fullScale: { steps: 20, labelEvery: 2 },
  margin: 50,
  isStepped: true,
  unit: 'CFM',
  toCell: same,
  formatValue: whole,
  reading: (value) => `${whole(value)} CFM`,
  axisTitle: 'CFM',
};

export function chartSettings(chartId: number, preferCelsius: boolean): ChartSettings {
  if (chartId === ChartIdType.Temperature) return temperatures(preferCelsius);
  if (chartId === ChartIdType.Airflow) return airflow;
  return percentages(chartId === ChartIdType.HeatCoolDemand);
}
