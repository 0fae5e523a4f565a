/*
 * Shows a named setting as a row that is pressed as a whole, built on SwitchArea. It keeps no
 * state: a press reports `enableKey` through the callback, and the position drawn follows
 * `isEnabled` alone. Colours come from the theme and are handed to the platform's switch as props.
 */
import { Platform, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { hp } from '@/constants/sizes';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { Spacing, TOUCH_SIZE } from '../layout';
import { Text } from '../Text';
import { SwitchArea } from './SwitchArea';

interface SwitchViewProps<Key> {
  /**
   * Both the visible text and what screen readers say.
   */
  name: string;
  isEnabled: boolean;
  /**
   * Handed back unchanged on a toggle, so one handler can serve several rows.
   */
  enableKey: Key;
  disabled?: boolean;
  /** Called on each toggle; the switch moves when the screen changes `isEnabled`. */
  onSwitchValueChangeKey: (enableKey: Key) => void;
  /**
   * Comes last in the row's style list, so it overrides the padding, border and background set
   * here.
   */
  viewStyles?: StyleProp<ViewStyle>;
  /** Replaces the label's style. */
  switchTextStyles?: StyleProp<TextStyle>;
}

/** A settings row with a switch. */
export function SwitchView<Key>({
  name,
  isEnabled,
  enableKey,
  disabled,
  onSwitchValueChangeKey,
  viewStyles,
  switchTextStyles,
}: SwitchViewProps<Key>) {
  const styles = useThemeAwareObject(createStyles);
  // These four entries are worn by no element. They are colours kept in the style sheet so that
  // they follow the theme, and only their `color` is read.
  const { on, off, thumbOn, thumbOff } = styles;
  return (
    <SwitchArea
      label={name}
      value={isEnabled}
      disabled={disabled}
      onToggle={() => onSwitchValueChangeKey(enableKey)}
      trackColor={{ true: on.color, false: off.color }}
      thumbColor={isEnabled ? thumbOn.color : thumbOff.color}
      {...browserThumb(thumbOn.color)}
      ios_backgroundColor={isEnabled ? on.color : off.color}
      areaStyle={[CommonStyles.containerPaddingHorizontal, styles.row, viewStyles]}
    >
      <Text numberOfLines={2} style={switchTextStyles ?? styles.label}>
        {name}
      </Text>
    </SwitchArea>
  );
}

/** The browser's switch takes the colour of a thumb that is on apart. */
const browserThumb = (color: string) => (Platform.OS === 'web' ? { activeThumbColor: color } : {});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: Spacing.xs,
      backgroundColor: colors.background.primary,
      borderColor: colors.stroke.secondary,
      borderTopWidth: hp(1),
      borderRightWidth: hp(1),
    },
    label: { width: '75%', fontSize: 17 },
    on: { color: colors.switch.trackOn },
    off: { color: colors.switch.trackOff },
    thumbOn: { color: colors.switch.thumbOn },
    thumbOff: { color: colors.switch.thumbOff },
  });
