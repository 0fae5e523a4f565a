import type { FaultRecord } from '@/api/documents/records';

/** The lengths of time that a chart shows, as the user reads them. */
export const ChartType = { day: '24 hours', week: '1 week' } as const;
export type ChartType = (typeof ChartType)[keyof typeof ChartType];

/** The charts that the app knows, by the cloud's numbers. */
export const ChartIdType = { Temperature: 1, Humdity: 2, HeatCoolDemand: 3, Airflow: 4 } as const;

export interface MetricValue {
  /** In milliseconds. */
  timestamp: number;
  /** Null while the thermostat reported nothing. */
  value: number | null;
}

/** One line of a chart, its values in the order of their time. */
export interface MetricSeries {
  metric_name: string;
  metric_values: MetricValue[];
}

export type ThermostatAlert = FaultRecord;

export interface PerformanceCategory {
  id: string;
  name: string;
  performance_metrics: { id: number; name: string }[];
}
