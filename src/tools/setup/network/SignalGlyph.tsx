import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { spokenSign } from '@/components/common/spokenSign';
import { useTheme } from '@/theme';
import { getWifiSignalStrength } from './signalStrength';

const RADIUS = 18;

/** A quarter of a disc that opens upwards. */
function fan(radius: number): string {
  const side = radius * Math.SQRT1_2;
  return `M12 20.5l${-side} ${-side}a${radius} ${radius} 0 0 1 ${2 * side} 0z`;
}

/** A fan that fills with the signal. */
export function SignalGlyph({ rssi }: { rssi: number | string }) {
  const color = useTheme().theme.colors.icon.secondary;
  const bars = getWifiSignalStrength(rssi);
  return (
    <View {...spokenSign(`signal ${bars} of 4`)}>
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Path d={fan(RADIUS)} fill={color} fillOpacity={0.15} stroke={color} strokeLinejoin="round" />
        {bars > 0 && <Path d={fan((RADIUS * bars) / 4)} fill={color} />}
      </Svg>
    </View>
  );
}
