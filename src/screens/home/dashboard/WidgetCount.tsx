import { useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/common/Text';
import { MAX_FONTSIZE_MAX_MULTIPLIER, wp } from '@/constants/sizes';

interface WidgetCountProps {
  count: number;
  /** The largest number of the widget: it sets the column, so that the texts behind all of them stand in line. */
  largest: number;
  style?: StyleProp<TextStyle>;
}

/** Of the widest bold digit. */
const DIGIT_WIDTH = 11.5;

/** The number that a widget's row begins with. */
export function WidgetCount({ count, largest, style }: WidgetCountProps) {
  const fontScale = Math.min(useWindowDimensions().fontScale, MAX_FONTSIZE_MAX_MULTIPLIER);
  const gap = wp(6);
  const minWidth = Math.max(wp(35), String(largest).length * DIGIT_WIDTH * fontScale + gap);
  return <Text style={[{ minWidth, paddingRight: gap, fontWeight: 'bold' }, style]}>{count}</Text>;
}
