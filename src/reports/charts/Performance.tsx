import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeAwareObject, type Theme } from '@/theme';
import { PerformanceChart } from './PerformanceChart';
import type { PerformanceCategory } from './types';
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
  const { hasFailed } = performance;
  useEffect(() => chartErrorCallback(hasFailed), [chartErrorCallback, hasFailed]);

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.panel}>
      <PerformanceChart
        performance={performance}
        hasAccess={access_level !== 'Noaccess'}
        preferCelsius={temperatureUnit === 'celsius'}
        chartFullView={chartFullView}
        makeChartSmallView={makeChartSmallView}
      />
    </SafeAreaView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({ panel: { paddingVertical: 8, backgroundColor: colors.background.primary } });
