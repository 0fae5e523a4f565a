import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { TOUCH_SIZE } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

const PIN =
  'M12 0C7.58 0 4 3.4 4 7.6C4 13.3 12 24 12 24S20 13.3 20 7.6C20 3.4 16.42 0 12 0ZM12 11A3 3 0 1 1 12 5A3 3 0 0 1 12 11Z';

/** Where the drawing's point lies within the area that is pressed. */
export const pinAnchor = { x: 22.5 / TOUCH_SIZE, y: 38 / TOUCH_SIZE };
export const badgeAnchor = { x: 0.5, y: 0.5 };

/** The pin of one location. */
export const CustomMapMarker = ({ color }: { color: string }) => (
  <View style={pin.area}>
    <Svg width={35} height={40} viewBox="0 0 35 40">
      <Path d={PIN} scale={1.5} fill={color} fillRule="evenodd" />
    </Svg>
  </View>
);

/** Several locations that would cover each other. */
export function GroupMarker({ color, count }: { color: string; count: number }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={[styles.badge, { borderColor: color }]}>
      <Text allowFontScaling={false} style={styles.count}>
        {count}
      </Text>
    </View>
  );
}

const pin = StyleSheet.create({
  area: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    badge: {
      minWidth: TOUCH_SIZE,
      height: TOUCH_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 4,
      borderWidth: 4,
      borderRadius: TOUCH_SIZE / 2,
      backgroundColor: colors.background.primary,
    },
    count: { color: colors.text.dark, fontSize: 15, fontWeight: '500' },
  });
