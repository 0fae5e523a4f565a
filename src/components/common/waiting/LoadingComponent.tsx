import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Radius, Spacing } from '../layout';
import { announce } from '../NewsArea';
import { Text } from '../Text';
import { Spinner } from './Spinner';

interface LoadingComponentProps {
  spinner: boolean;
  loadingText?: string;
}

/**
 * Covers the view that it is placed in and takes every touch while something is awaited. Place it beside the screen's
 * scrolling content, not within it, and leave the header free: it is the way out.
 */
export const LoadingComponent = ({
  spinner,
  loadingText = StringConstants.Loader.Loading,
}: LoadingComponentProps) => (spinner ? <Cover text={loadingText} /> : null);

/** Most answers are there sooner: for them the screen need not darken and light up again. */
const UNSEEN = 250;

function Cover({ text }: { text: string }) {
  const styles = useThemeAwareObject(createStyles);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const appear = Animated.timing(opacity, {
      toValue: 1,
      delay: UNSEEN,
      duration: 150,
      useNativeDriver: true,
    });
    appear.start(({ finished }) => finished && announce(text));
    return () => appear.stop();
  }, [opacity, text]);
  return (
    <Animated.View style={[styles.cover, { opacity }]} accessibilityViewIsModal role="status">
      <SafeAreaView style={styles.area}>
        <View style={styles.box}>
          <Spinner size="large" color={styles.text.color} />
          {text !== '' && <Text style={styles.text}>{text}</Text>}
        </View>
      </SafeAreaView>
    </Animated.View>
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
