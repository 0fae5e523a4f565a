/*
 * Counts from its mounting and, after five seconds, shows a message with a cancel button over the
 * loader. LoginComponent keys it by the loader text, so a new text mounts a new instance and the
 * count starts again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { NewsArea } from '@/components/common/NewsArea';
import { Text } from '@/components/common/Text';
import { FontFamily } from '@/constants/fonts';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';

const PATIENCE = 5_000;
const PATIENCE_TEXT = 'This is taking longer than usual.';

/** The way out of a sign-in that takes long; a quick one never shows it. */
export function SlowSignIn({ onLeave }: { onLeave: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    // With a sign-in that turns to syncing after 3 seconds, the panel shows 8 seconds after the
    // start, not 5.
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    // Without this, the timer of a quick sign-in would still fire after the component is gone.
    return () => clearTimeout(timer);
  }, []);

  if (!isSlow) return null;
  return (
    <NewsArea news={PATIENCE_TEXT} style={styles.panel}>
      <Text style={styles.text}>{PATIENCE_TEXT}</Text>
      <Touchable onPress={onLeave} style={styles.button}>
        <Text style={styles.label}>{StringConstants.Button.Title.Cancel}</Text>
      </Touchable>
    </NewsArea>
  );
}

/**
 * The absolute position takes the panel out of the column, so its appearance moves nothing else on
 * the screen.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      top: '65%',
      alignSelf: 'center',
      alignItems: 'center',
      gap: Spacing.l,
      paddingHorizontal: Spacing.xl,
    },
    text: { color: colors.text.light, fontSize: 16, textAlign: 'center' },
    button: {
      minWidth: 140,
      minHeight: TOUCH_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: TOUCH_SIZE / 2,
      borderColor: colors.text.light,
    },
    label: { color: colors.text.light, fontFamily: FontFamily.Medium, fontSize: 17 },
  });
