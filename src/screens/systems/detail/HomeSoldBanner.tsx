import { StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';

const { title, content } = StringConstants.HomeSold.Banner;

/** Heads a system whose owner may have moved out: it can only be looked at. */
export function HomeSoldBanner() {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.ground}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.content}>{content}</Text>
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.banner.info },
    texts: { ...column, gap: Spacing.xs, paddingHorizontal: 15, paddingVertical: Spacing.m },
    title: { color: colors.text.dark, fontSize: 16, fontWeight: 'bold' },
    content: { color: colors.status.offline, fontSize: 16 },
  });
