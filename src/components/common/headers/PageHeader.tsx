import { StyleSheet } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { FittedText } from '../FittedText';
import { HeaderShell } from './HeaderShell';

/** The large title of a tab's first screen. */
export function PageHeader({ title }: { title: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <HeaderShell color={styles.ground.backgroundColor} style={styles.line}>
      <FittedText accessibilityRole="header" style={styles.title}>
        {title}
      </FittedText>
    </HeaderShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.secondaryHeader },
    line: { borderBottomWidth: 1, borderBottomColor: colors.stroke.bottom },
    title: { marginHorizontal: 14, color: colors.text.light, fontSize: 36, fontWeight: '300' },
  });
