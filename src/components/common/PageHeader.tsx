import { Platform, StyleSheet } from 'react-native';
import { hp, wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { HeaderShell } from './HeaderShell';
import { Text } from './Text';

/** The large title of a tab's first screen. */
export function PageHeader({ title }: { title: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <HeaderShell color={styles.ground.backgroundColor}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </HeaderShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.secondaryHeader },
    title: {
      marginTop: hp(6),
      marginHorizontal: wp(20),
      marginBottom: Platform.OS === 'ios' ? hp(10) : hp(6),
      color: colors.text.light,
      fontSize: wp(36),
      fontWeight: '300',
    },
  });
