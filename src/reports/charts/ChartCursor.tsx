import { useState, type ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { MathUtils } from '@/utils/math';
import type { Plot } from './ChartDrawing';

interface ChartCursorProps {
  plot: Plot;
  /** What stands above the chart: for a place between its start, 0, and its end, 1, or while there is none. */
  renderReading: (place?: number) => ReactNode;
  /** The chart. */
  children: ReactNode;
}

/** A line that follows the finger over the chart. Only it and the reading are drawn again as it moves. */
export function ChartCursor({ plot, renderReading, children }: ChartCursorProps) {
  const styles = useThemeAwareObject(createStyles);
  const [place, setPlace] = useState<number>();
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setPlace(MathUtils.clamp((nativeEvent.locationX - plot.left) / plot.width, 0, 1));
  const leave = () => setPlace(undefined);
  return (
    <>
      {renderReading(place)}
      <View>
        {children}
        {place !== undefined && (
          <View
            style={[
              styles.line,
              { top: plot.top, height: plot.height, left: plot.left + place * plot.width - 1 },
            ]}
          />
        )}
        <View
          testID="chart-cursor"
          style={[StyleSheet.absoluteFill, keepsTouch]}
          onStartShouldSetResponder={() => true}
          onResponderGrant={(event) => {
            follow(event);
            // The screen must not scroll away under the finger.
            return true;
          }}
          onResponderMove={follow}
          onResponderTerminationRequest={() => false}
          onResponderRelease={leave}
          onResponderTerminate={leave}
        />
      </View>
    </>
  );
}

/** The browser's word for it, which phones don't know. */
const keepsTouch = { touchAction: 'none' } as StyleProp<ViewStyle>;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    line: { position: 'absolute', width: 2, backgroundColor: colors.icon.disabled },
  });
