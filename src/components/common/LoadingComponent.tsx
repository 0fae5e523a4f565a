import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Radius, Spacing } from './layout';
import { Spinner } from './Spinner';
import { Text } from './Text';

interface LoadingComponentProps {
  spinner: boolean;
  loadingText?: string;
}

/**
 * Covers its screen and takes every touch while something is awaited. Place it beside the screen's scrolling
 * content, not within it.
 */
export function LoadingComponent({
  spinner,
  loadingText = StringConstants.Loader.Loading,
}: LoadingComponentProps) {
  const styles = useThemeAwareObject(createStyles);
  if (!spinner) return null;
  return (
    <View style={styles.cover} accessibilityViewIsModal accessibilityLiveRegion="polite">
      <SafeAreaView style={styles.area}>
        <View style={styles.box}>
          <Spinner size="large" color={styles.text.color} />
          {loadingText !== '' && <Text style={styles.text}>{loadingText}</Text>}
        </View>
      </SafeAreaView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    cover: { ...StyleSheet.absoluteFill, zIndex: 998, backgroundColor: colors.background.loading },
    area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.xl },
    box: {
      minWidth: 140,
      alignItems: 'center',
      gap: Spacing.l,
      padding: Spacing.xl,
      borderRadius: Radius.card,
      backgroundColor: colors.text.darkGray,
    },
    text: {
      color: colors.text.light,
      fontSize: 18,
      lineHeight: 25,
      letterSpacing: 2,
      textAlign: 'center',
    },
  });
