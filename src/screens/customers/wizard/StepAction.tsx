import { StyleSheet } from 'react-native';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { column, Spacing } from '@/components/common/layout';
import { useThemeAwareObject, type Theme } from '@/theme';

interface StepActionProps {
  text: string;
  onPress: () => void;
}

/** Adds an entry to the list above it. */
export function StepAction({ text, onPress }: StepActionProps) {
  const styles = useThemeAwareObject(createStyles);
  const icon = <Icon name="plus-circle" size={22} color={styles.icon.color} />;
  return <TextButton text={text} icon={icon} style={styles.action} onPress={onPress} />;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    action: { ...column, minHeight: 56, paddingHorizontal: 15, marginBottom: Spacing.s },
    icon: { color: colors.text.pressable },
  });
