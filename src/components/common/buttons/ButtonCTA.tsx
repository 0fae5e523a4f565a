import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { FittedText } from '../FittedText';
import { touchSlop } from '../layout';
import { Spinner } from '../waiting/Spinner';
import { Touchable } from './Touchable';

export type ButtonAction = 'positive' | 'negative';

interface ButtonCTAProps {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  action?: ButtonAction;
  /** Laid over the look of every state. */
  customStyle?: StyleProp<ViewStyle>;
  /** Shows a spinner after the text; pass `disabled` as well to keep a second press away. */
  enableLoading?: boolean;
}

const HEIGHT = 36;

/** The app's call-to-action button, as wide as its container. Those that stand side by side share it. */
export function ButtonCTA({
  text,
  onPress,
  disabled = false,
  action = 'positive',
  customStyle,
  enableLoading = false,
}: ButtonCTAProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      aria-busy={enableLoading}
      hitSlop={{ top: touchSlop(HEIGHT), bottom: touchSlop(HEIGHT) }}
      style={[styles.button, styles[action], disabled && styles.inactive, customStyle]}
    >
      <FittedText style={styles.text} allowFontScaling={false}>
        {text}
      </FittedText>
      {enableLoading && <Spinner size="small" color={styles.text.color} />}
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: {
      flexShrink: 1,
      width: '100%',
      minHeight: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: wp(5),
      paddingHorizontal: wp(8),
      borderRadius: wp(4),
    },
    positive: { backgroundColor: colors.button.primary },
    negative: { backgroundColor: colors.button.disabled },
    inactive: { backgroundColor: colors.button.inactive },
    text: {
      flexShrink: 1,
      color: colors.text.light,
      fontSize: 17,
      lineHeight: 30,
      fontWeight: '400',
      textAlign: 'center',
    },
  });
