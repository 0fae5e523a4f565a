import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View, type ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Text } from '@/components/common/Text';
import { useTheme } from '@/theme';
import { interpolateNumeric, limitValue } from './gaugeScale';

interface ThermostatGaugeProps {
  value: number;
  targetValue: number;
  minValue?: number;
  maxValue?: number;
  /** The diameter in points. */
  size: number;
  showNeedle?: boolean;
  /** The reading in the middle; "*" while there is none. */
  textLabel: string;
  labelColor?: ColorValue;
}

const SEGMENTS = 19;
const MIDDLE = (SEGMENTS - 1) / 2;
/** Where the band of segments begins, as a part of the radius. */
const HUB = 0.45;

/** A point on the half circle, from 0 at its left end to 1 at its right end. */
const point = (part: number, radius: number) =>
  `${100 - Math.cos(part * Math.PI) * radius} ${100 - Math.sin(part * Math.PI) * radius}`;

const segment = (index: number) => {
  const [from, to] = [index / SEGMENTS, (index + 1) / SEGMENTS];
  const inner = 100 * HUB;
  return `M${point(from, 100)}A100 100 0 0 1 ${point(to, 100)}L${point(to, inner)}A${inner} ${inner} 0 0 0 ${point(from, inner)}Z`;
};

/** A half circle with a needle: the target stands upright, and the nearer the needle comes the greener is its ground. */
export function ThermostatGauge({
  value,
  targetValue,
  minValue = 0,
  maxValue = 100,
  size,
  showNeedle = true,
  textLabel,
  labelColor,
}: ThermostatGaugeProps) {
  const { background, accents, text } = useTheme().theme.colors;
  const colorOf = (index: number) => {
    const distance = Math.abs(index - MIDDLE);
    if (distance === 0) return background.segmentDark;
    return distance === 1 ? background.segmentLight : background.segmentDefault;
  };
  const hasReading = textLabel !== '' && textLabel !== '*';

  const angle = interpolateNumeric(
    limitValue(value, minValue, maxValue),
    [minValue, targetValue, maxValue],
    [-90, 0, 90],
  );
  const turn = useRef(new Animated.Value(-90)).current;
  useEffect(() => {
    const move = Animated.timing(turn, { toValue: angle, duration: 500, useNativeDriver: true });
    move.start();
    return () => move.stop();
  }, [turn, angle]);
  const rotate = turn.interpolate({ inputRange: [-90, 90], outputRange: ['-90deg', '90deg'] });

  return (
    <View style={[styles.gauge, { width: size, height: size / 2 }]}>
      <Svg viewBox="0 0 200 100" width={size} height={size / 2}>
        {Array.from({ length: SEGMENTS }, (_, index) => (
          <Path key={index} d={segment(index)} fill={colorOf(index)} stroke={accents} strokeWidth={0.8} />
        ))}
      </Svg>
      {showNeedle && (
        // As large as the whole circle, so that it turns about the middle.
        <Animated.View
          testID="needle"
          style={[styles.needle, { width: size, height: size, transform: [{ rotate }] }]}
        >
          <Svg viewBox="0 0 200 200" width={size} height={size}>
            <Path d="M96 58L99 4h2l3 54z" fill={text.dark} />
          </Svg>
        </Animated.View>
      )}
      <View accessible style={styles.label}>
        <Text maxFontSizeMultiplier={1.1} style={[styles.reading, { color: labelColor ?? text.secondary }]}>
          {textLabel || '*'}
        </Text>
        {hasReading && (
          <Text maxFontSizeMultiplier={1.1} style={[styles.unit, { color: labelColor ?? text.secondary }]}>
            ºF
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center', overflow: 'hidden' },
  needle: { position: 'absolute', top: 0, left: 0 },
  label: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  reading: { fontSize: 35, lineHeight: 40 },
  unit: { marginTop: 5, fontSize: 12 },
});
