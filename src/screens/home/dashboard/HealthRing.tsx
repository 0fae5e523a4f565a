import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '@/components/common/Text';
import { FontFamily } from '@/constants/fonts';
import { wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';

/** On its canvas; narrow phones draw it smaller. */
const chartSize = 180;
const shownSize = Math.min(chartSize, wp(chartSize));
const HOLE_RADIUS = 65;
const ringWidth = chartSize / 2 - HOLE_RADIUS;
const radius = HOLE_RADIUS + ringWidth / 2;
const length = 2 * Math.PI * radius;

interface HealthRingProps {
  /** From the top clockwise; the shares are percentages. */
  slices: { share: number; color: string }[];
  errors: number;
}

const { Error, Errors } = StringConstants.Errors;

const numberSize = (digits: number) => (digits > 2 ? 24 : digits === 2 ? 26 : 28);

/** How the systems share out, around the number of those with a critical error. */
export function HealthRing({ slices, errors }: HealthRingProps) {
  const digits = String(errors).length;
  return (
    <View style={styles.chart}>
      <Svg viewBox={`0 0 ${chartSize} ${chartSize}`} width={shownSize} height={shownSize} style={styles.ring}>
        {slices.map(({ share, color }, index) => {
          const before = slices.slice(0, index).reduce((sum, slice) => sum + slice.share, 0);
          return (
            share > 0 && (
              <Circle
                key={color}
                cx={chartSize / 2}
                cy={chartSize / 2}
                r={radius}
                fill="none"
                stroke={color}
                strokeWidth={ringWidth}
                strokeDasharray={[(share / 100) * length, length]}
                strokeDashoffset={(-before / 100) * length}
              />
            )
          );
        })}
      </Svg>
      <Text maxFontSizeMultiplier={1} style={[styles.number, { fontSize: numberSize(digits) }]}>
        {digits > 2 ? '99+' : errors}
      </Text>
      <Text maxFontSizeMultiplier={1} style={styles.unit}>
        {errors === 1 ? Error : Errors}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: shownSize, height: shownSize, alignItems: 'center', justifyContent: 'center' },
  ring: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
  number: { fontFamily: FontFamily.Medium },
  unit: { fontSize: 14, fontFamily: FontFamily.Medium },
});
