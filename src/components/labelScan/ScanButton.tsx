import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { Radius, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import { texts } from './texts';

/** Opens the label scanner: as large as a gloved thumb in a dark cellar needs it. */
export function ScanButton({ onPress }: { onPress: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable accessibilityLabel={texts.scanLabel} onPress={onPress} style={styles.button}>
      <Icon name="scan" size={24} color={styles.text.color} />
      <Text style={styles.text}>{texts.scanLabel}</Text>
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: Spacing.m,
      marginTop: Spacing.s,
      marginBottom: Spacing.l,
      borderWidth: 1,
      borderColor: colors.text.pressable,
      borderRadius: Radius.control,
    },
    text: { color: colors.text.pressable, fontWeight: '500' },
  });
