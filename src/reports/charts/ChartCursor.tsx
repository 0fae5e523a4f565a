import { useState, type ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { MathUtils } from '@/utils/math';
import type { Plot } from './ChartDrawing';

interface ChartCursorProps {
  plot: Plot;
  /** The card for a place between the chart's start, 0, and its end, 1. */
  renderCard: (place: number) => ReactNode;
}

/** A line that follows the finger over the chart, with a card above it. Only these two are drawn again as it moves. */
export function ChartCursor({ plot, renderCard }: ChartCursorProps) {
  const styles = useThemeAwareObject(createStyles);
  const [place, setPlace] = useState<number>();
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setPlace(MathUtils.clamp((nativeEvent.locationX - plot.left) / plot.width, 0, 1));
  const leave = () => setPlace(undefined);
  return (
    <>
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
      {place !== undefined && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <View
            style={[
              styles.line,
              { top: plot.top, height: plot.height, left: plot.left + place * plot.width - 1 },
            ]}
          />
          <View style={styles.card}>{renderCard(place)}</View>
        </View>
      )}
    </>
  );
}

/** The browser's word for it, which phones don't know. */
const keepsTouch = { touchAction: 'none' } as StyleProp<ViewStyle>;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    line: { position: 'absolute', width: 2, backgroundColor: colors.icon.disabled },
    card: { position: 'absolute', bottom: '100%', left: 0, right: 0 },
  });
