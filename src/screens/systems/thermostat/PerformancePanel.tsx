import { useEffect } from 'react';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import type { ThermostatDetails } from './useThermostat';

export interface PerformanceProps {
  thermostatId: string;
  thermostatDetails: ThermostatDetails;
  organizationId: string;
  /** "celsius"; any other value is Fahrenheit. */
  temperatureUnit: string;
  /** The chart has the whole screen, turned on its side, until it calls `makeChartSmallView`. */
  chartFullView: boolean;
  makeChartSmallView: () => void;
  /** There is nothing to enlarge. */
  chartErrorCallback: () => void;
}

/** The place of a thermostat's performance chart, which is still to come. */
export function Performance({ chartErrorCallback }: PerformanceProps) {
  useEffect(chartErrorCallback, [chartErrorCallback]);
  return <NotAvailableYet what="The performance chart" />;
}
