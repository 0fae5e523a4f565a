import { StyleSheet, View } from 'react-native';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { HeaderShell } from './HeaderShell';
import { TOUCH_SIZE } from './layout';
import { Text } from './Text';

/** The large title of a tab's first screen. */
export function PageHeader({ title }: { title: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <HeaderShell color={styles.ground.backgroundColor} style={styles.line}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
    </HeaderShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.secondaryHeader },
    line: { borderBottomWidth: 1, borderBottomColor: colors.stroke.bottom },
    // As high as `HeaderComponent`: nothing moves when the tab changes.
    row: {
      minHeight: TOUCH_SIZE + 2 * wp(4),
      justifyContent: 'center',
      paddingHorizontal: wp(20),
      paddingVertical: wp(4),
    },
    title: { color: colors.text.light, fontSize: wp(36), fontWeight: '300' },
  });
