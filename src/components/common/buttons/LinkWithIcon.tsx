/*
 * A pressable row of an icon and a text, announced as a link instead of the button that Touchable
 * would report by default. Both parts lie in one Touchable, so a press on either calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Images } from '@/constants/images';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { TOUCH_SIZE } from '../layout';
import { SvgIcon } from '../SvgIcon';
import { Text } from '../Text';
import { Touchable } from './Touchable';

interface LinkWithIconProps {
  actionText: string;
  onPress: () => void;
}

/** A link to help: a question mark and a text. */
export function LinkWithIcon({ actionText, onPress }: LinkWithIconProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable accessibilityRole="link" onPress={onPress} style={styles.row}>
      <SvgIcon
        Image={Images.SVGs.TesmorInstaller.AddJobTasks.AddThermostatHelp.CircledQuestionMark}
        width={wp(20)}
        height={wp(20)}
        fill={styles.icon.color}
        style={styles.sign}
      />
      <Text style={styles.text}>{actionText}</Text>
    </Touchable>
  );
}

/**
 * No element wears `icon`: it only carries the theme's colour to the SVG's `fill`. A long text
 * shrinks within the row, while `sign` keeps its size.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      gap: wp(8),
      marginLeft: wp(10),
    },
    icon: { color: colors.icon.primary },
    sign: { flexShrink: 0 },
    text: { flexShrink: 1, color: colors.button.primary, fontSize: 16, fontWeight: '500' },
  });
