/*
 * Draws the logo, the title and a card with the sign-in button, all from texts and an action
 * handed in by the parent. It holds no state of its own: isSigningIn alone decides whether the
 * card can be seen and used. The parts spread over the screen's height and scroll when they do not
 * fit.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { Text } from '@/components/common/Text';
import { FontFamily } from '@/constants/fonts';
import { ownSignInPictures } from '@/constants/images/brand';
import { hp, wp } from '@/constants/sizes';
import { type Theme, useThemeAwareObject } from '@/theme';

/**
 * While isSigningIn is true the card needs three measures together: opacity 0 keeps its layout, so
 * the heading does not jump, aria-hidden takes it from screen readers, and disabled stops the
 * button.
 */
interface WelcomeMessageProps {
  /** Keeps the card's place free for the loader above it. */
  isSigningIn: boolean;
  userState: {
    appTitle: string;
    welcomeMessage: string;
    bodyText: string;
    actionText: string;
    loginAction: () => void;
  };
}

/**
 * Limits how far the system's font size enlarges the texts here: a title of 24 may grow to 28.8, a
 * body of 16 to 19.2.
 */
const TEXT_SCALE = 1.2;

export function WelcomeMessage({ isSigningIn, userState }: WelcomeMessageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <SafeAreaView style={styles.area}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Image source={ownSignInPictures.brandLogo} resizeMode="contain" style={styles.logo} alt="" />
          <Text accessibilityRole="header" maxFontSizeMultiplier={TEXT_SCALE} style={styles.title}>
            {userState.appTitle}
          </Text>
        </View>
        <View style={[styles.card, isSigningIn && styles.hidden]} aria-hidden={isSigningIn}>
          <Text maxFontSizeMultiplier={TEXT_SCALE} style={styles.welcome}>
            {userState.welcomeMessage}
          </Text>
          <Text maxFontSizeMultiplier={TEXT_SCALE} style={styles.body}>
            {userState.bodyText}
          </Text>
          <ButtonCTA
            text={userState.actionText}
            onPress={userState.loginAction}
            disabled={isSigningIn}
            customStyle={styles.button}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * flexGrow lets short content fill the screen, which gives space-around room to share out. The
 * button takes the larger of the scaled and the plain height: if hp(44) came to 38, it would still
 * be 44 high.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { flex: 1 },
    content: {
      flexGrow: 1,
      // On a tablet the parts would lose sight of each other.
      maxHeight: 800,
      marginVertical: 'auto',
      justifyContent: 'space-around',
      alignItems: 'center',
      padding: wp(24),
    },
    heading: { alignItems: 'center', gap: hp(16) },
    logo: { width: wp(220), height: hp(90) },
    title: { color: colors.text.light, fontSize: 24, fontFamily: FontFamily.Light, textAlign: 'center' },
    card: {
      width: '100%',
      maxWidth: 440,
      gap: hp(16),
      padding: wp(24),
      borderRadius: 16,
      backgroundColor: colors.background.primary,
    },
    hidden: { opacity: 0 },
    welcome: { fontSize: 20, lineHeight: 26, fontFamily: FontFamily.Medium, textAlign: 'center' },
    body: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
    button: { height: Math.max(hp(44), 44) },
  });
