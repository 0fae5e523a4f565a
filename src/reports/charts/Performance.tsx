import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeAwareObject, type Theme } from '@/theme';
import { PerformanceChart } from './PerformanceChart';
import type { MetricSeries, PerformanceCategory } from './types';
import { usePerformance } from './usePerformance';

export interface PerformanceProps {
  thermostatId: string;
  thermostatDetails: { access_level: string; performance_category: PerformanceCategory[] | null };
  organizationId: string;
  /** "celsius"; any other value is Fahrenheit. */
  temperatureUnit: string;
  /** The chart has the whole screen, turned on its side, until it calls `makeChartSmallView`. */
  chartFullView: boolean;
  makeChartSmallView: () => void;
  /** Hears whether there is nothing to enlarge. */
  chartErrorCallback: (hasFailed: boolean) => void;
}

const nothing: MetricSeries[] = [];

/** The performance chart of one thermostat. */
export function Performance({
  thermostatId,
  thermostatDetails: { access_level, performance_category },
  organizationId,
  temperatureUnit,
  chartFullView,
  makeChartSmallView,
  chartErrorCallback,
}: PerformanceProps) {
  const styles = useThemeAwareObject(createStyles);
  const performance = usePerformance(thermostatId, organizationId, performance_category);
  const { readings, hasFailed } = performance;
  const hasAccess = access_level !== 'Noaccess';
  useEffect(() => chartErrorCallback(hasFailed), [chartErrorCallback, hasFailed]);

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.panel}>
      <PerformanceChart
        {...performance}
        readings={hasAccess ? readings : nothing}
        hasAccess={hasAccess}
        preferCelsius={temperatureUnit === 'celsius'}
        chartFullView={chartFullView}
        makeChartSmallView={makeChartSmallView}
      />
    </SafeAreaView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({ panel: { paddingVertical: 8, backgroundColor: colors.background.primary } });
