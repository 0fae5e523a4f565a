import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { Radius, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import { nearestValue } from './lines';
import { getMetricColor, getMetricName } from './metrics';
import { ChartIdType, type MetricSeries } from './types';

interface PerformanceChartFlyoutProps {
  /** Where the cursor stands, in milliseconds. */
  datum: { x: number };
  chartId: number;
  readings: MetricSeries[];
  formatValue: (value: number) => string;
}

/** What each line says at the cursor's time. */
export function PerformanceChartFlyout({
  datum,
  chartId,
  readings,
  formatValue,
}: PerformanceChartFlyoutProps) {
  const styles = useThemeAwareObject(createStyles);
  const unit = chartId === ChartIdType.Airflow ? ' CFM' : '';
  return (
    <View style={styles.card}>
      <Text style={styles.time}>{format(datum.x, 'M/d/yyyy  h:mm a')}</Text>
      <View style={styles.entries}>
        {readings.map(({ metric_name, metric_values }) => {
          const value = nearestValue(metric_values, datum.x)?.value ?? null;
          if (value === null) return null;
          return (
            <View key={metric_name} style={styles.entry}>
              <SeriesLabel metric={metric_name} value={`${formatValue(value)}${unit}`} />
            </View>
          );
        })}
      </View>
    </View>
  );
}

/** Tells which line of the chart is which. */
export function ChartLegend({ readings }: { readings: MetricSeries[] }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.legend}>
      {readings.map(({ metric_name }) => (
        <SeriesLabel key={metric_name} metric={metric_name} />
      ))}
    </View>
  );
}

/** Some of the lines' colours are too light for letters, so they are shown beside them. */
function SeriesLabel({ metric, value }: { metric: string; value?: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.series}>
      <View style={[styles.mark, { backgroundColor: getMetricColor(metric) }]} />
      <Text style={styles.text}>
        {value !== undefined && <Text style={styles.value}>{value} </Text>}
        {getMetricName(metric, 'Tooltip')}
      </Text>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      width: '93%',
      alignSelf: 'center',
      paddingHorizontal: Spacing.m,
      paddingVertical: Spacing.s,
      borderRadius: Radius.control,
      backgroundColor: colors.background.primary,
      boxShadow: `0 1px 6px ${colors.backdrop.reducedOpacity}`,
    },
    time: { color: colors.text.dark, fontSize: 13, fontWeight: 'bold', lineHeight: 18 },
    entries: { flexDirection: 'row', flexWrap: 'wrap' },
    legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.m, paddingHorizontal: 15 },
    entry: { minWidth: '50%' },
    series: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    mark: { width: 10, height: 3, borderRadius: 2 },
    text: { flexShrink: 1, color: colors.text.dark, fontSize: 13, lineHeight: 18 },
    value: { fontWeight: 'bold' },
  });
