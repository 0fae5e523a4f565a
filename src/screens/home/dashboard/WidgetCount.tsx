import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/common/Text';
import { wp } from '@/constants/sizes';

interface WidgetCountProps {
  count: number;
  style?: StyleProp<TextStyle>;
}

/** The number that a widget's row begins with. Up to two digits keep the texts behind them in line. */
export const WidgetCount = ({ count, style }: WidgetCountProps) => (
  <Text style={[{ minWidth: wp(35), paddingRight: wp(6), fontWeight: 'bold' }, style]}>{count}</Text>
);
