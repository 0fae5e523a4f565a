import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { ChartSettings } from './chartSettings';
import { nearestValue } from './lines';
import { getMetricColor, getMetricName } from './metrics';
import type { MetricSeries } from './types';

interface ChartReadingProps {
  readings: MetricSeries[];
  settings: ChartSettings;
  /** The cursor's, in milliseconds. */
  time?: number;
  /** Has room for more entries side by side. */
  isWide: boolean;
}

/** Which line of the chart is which and, while the cursor stands on it, what each says. */
export function ChartReading({ readings, settings, time, isWide }: ChartReadingProps) {
  const styles = useThemeAwareObject(createStyles);
  const { formatValue, reading = formatValue } = settings;
  const widest = reading(settings.full[1]);
  const valueOf = ({ metric_values }: MetricSeries) => {
    const value = time === undefined ? undefined : nearestValue(metric_values, time)?.value;
    return value === null || value === undefined ? undefined : reading(value);
  };
  const entries = (textOf: (series: MetricSeries) => string | undefined) => (
    <View style={styles.entries}>
      {readings.map((series) => (
        <View key={series.metric_name} style={[styles.entry, { minWidth: isWide ? '25%' : '50%' }]}>
          <SeriesLabel metric={series.metric_name} value={textOf(series)} />
        </View>
      ))}
    </View>
  );
  return (
    <View style={styles.room}>
      {/* Keeps the chart in its place, whatever is read. */}
      <View aria-hidden style={styles.unseen}>
        {entries(() => widest)}
      </View>
      <View testID="chart-reading" style={styles.shown}>
        {time !== undefined && <Text style={styles.time}>{format(time, 'M/d/yyyy  h:mm a')}</Text>}
        {entries(valueOf)}
      </View>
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

const LINE = 18;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    room: { paddingTop: LINE, marginHorizontal: 15, marginBottom: Spacing.xs },
    unseen: { opacity: 0 },
    shown: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
    time: { color: colors.text.dark, fontSize: 13, fontWeight: 'bold', lineHeight: LINE },
    entries: { flexDirection: 'row', flexWrap: 'wrap' },
    entry: { maxWidth: '100%', paddingRight: Spacing.s },
    series: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    mark: { width: 10, height: 3, borderRadius: 2 },
    text: { flexShrink: 1, color: colors.text.dark, fontSize: 13, lineHeight: LINE },
    value: { fontWeight: 'bold' },
  });
