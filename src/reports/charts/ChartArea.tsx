import { useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/common/Text';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ChartCursor } from './ChartCursor';
import { ChartDrawing, plotOf } from './ChartDrawing';
import { ChartReading } from './ChartReading';
import type { ChartSettings } from './chartSettings';
import type { ChartWindow } from './chartWindow';
import type { MetricSeries } from './types';

interface ChartAreaProps {
  /** The view that a picture of the chart shows. */
  pictureRef: Ref<View>;
  readings: MetricSeries[];
  window: ChartWindow;
  settings: ChartSettings;
  isFitted: boolean;
  isFull: boolean;
  hasAccess: boolean;
}

const HEIGHT = 280;
/** What the rows around a chart that has the whole screen need, and what is left to it at least. */
const ROWS = 160;
const LEAST_HEIGHT = 180;

/** The width from which four entries stand side by side. */
const WIDE = 560;

const hasValue = ({ metric_values }: MetricSeries) => metric_values.some(({ value }) => value !== null);

/** The chart itself, under the names of its lines. */
export function ChartArea({
  pictureRef,
  readings,
  window,
  settings,
  isFitted,
  isFull,
  hasAccess,
}: ChartAreaProps) {
  const styles = useThemeAwareObject(createStyles);
  const [width, setWidth] = useState(0);
  const screen = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const rows = ROWS * Math.min(screen.fontScale, MAX_FONTSIZE_MAX_MULTIPLIER);
  const height = isFull ? Math.max(screen.height - top - bottom - rows, LEAST_HEIGHT) : HEIGHT;
  const [start, end] = [window.start.getTime(), window.end.getTime()];
  const isEmpty = !readings.some(hasValue);

  const drawing = (
    <ChartDrawing
      width={width}
      height={height}
      readings={readings}
      settings={settings}
      window={window}
      isFitted={isFitted}
    />
  );
  const reading = (place?: number) => (
    <ChartReading
      readings={readings}
      settings={settings}
      time={place === undefined ? undefined : start + place * (end - start)}
      isWide={width >= WIDE}
    />
  );

  return (
    <View
      ref={pictureRef}
      collapsable={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.picture, !hasAccess && styles.withoutAccess]}
    >
      {isEmpty ? (
        <>
          {reading()}
          <View>
            {drawing}
            <View style={styles.absence}>
              <Text style={styles.absenceText}>{StringConstants.Errors.NoData}</Text>
            </View>
          </View>
        </>
      ) : (
        <ChartCursor plot={plotOf(width, height, settings)} renderReading={reading}>
          {drawing}
        </ChartCursor>
      )}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    picture: { paddingTop: 8, backgroundColor: colors.background.primary },
    withoutAccess: { opacity: 0.5 },
    absence: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    absenceText: { color: colors.text.darkGray, fontSize: 24 },
  });
