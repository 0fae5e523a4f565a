import { useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  Image as Bitmap,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type Text as NativeText,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { BASE_SCREEN_DESIGN_HEIGHT, hp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ButtonCTA, type ButtonAction } from '../buttons/ButtonCTA';
import { Radius, Spacing } from '../layout';
import { Text } from '../Text';
import { OverScreen } from './AlertHost';

export interface AlertProps {
  visible: boolean;
  title: string;
  description: string;
  warningText?: string;
  warningTextStyle?: StyleProp<TextStyle>;
  image?: ImageSourcePropType;
  smallAlert?: boolean;
  positiveButtonText: string;
  onPressPositive: () => void;
  positiveButtonAction?: ButtonAction;
  positiveButtonStyle?: StyleProp<ViewStyle>;
  /** Disables the positive button and shows its spinner. */
  positiveButtonLoading?: boolean;
  /** The negative and the third button are drawn when both their text and their action are given. */
  negativeButtonText?: string;
  onPressNegative?: () => void;
  actionButtonText?: string;
  onPressAction?: () => void;
  actionButtonAction?: ButtonAction;
  actionButtonPosition?: 'top' | 'bottom';
}

/** On a tablet the box stays as large as its texts. */
const WIDEST = 480;

/** Where the box starts and how high it is at least, in percent of the screen's height. */
const forms = {
  picture: { top: 2, height: 60 },
  small: { top: 30, height: 25 },
  ordinary: { top: 22, height: 37 },
  withThirdButton: { top: 22, height: 45 },
};

/**
 * The app's own alert. Draw it inside the screen, as its last element: it covers that screen alone. No button
 * hides it; the screen's action does.
 */
export function Alert({ visible, ...props }: AlertProps) {
  return visible ? (
    <OverScreen>
      <Box {...props} />
    </OverScreen>
  ) : null;
}

function Box({
  title,
  description,
  warningText,
  warningTextStyle,
  image,
  smallAlert = false,
  positiveButtonText,
  onPressPositive,
  positiveButtonAction = 'positive',
  positiveButtonStyle,
  positiveButtonLoading = false,
  negativeButtonText,
  onPressNegative,
  actionButtonText,
  onPressAction,
  actionButtonAction = 'positive',
  actionButtonPosition = 'top',
}: Omit<AlertProps, 'visible'>) {
  const styles = useThemeAwareObject(createStyles);
  const firstText = useRef<NativeText>(null);
  useEffect(() => {
    // Screen readers would stay with what was pressed, which now lies beneath.
    if (Platform.OS !== 'web' && firstText.current) {
      AccessibilityInfo.sendAccessibilityEvent(firstText.current, 'focus');
    }
  }, []);

  const hasPicture = image !== undefined;
  const hasThirdButton = Boolean(actionButtonText && onPressAction);
  const form = hasPicture
    ? 'picture'
    : smallAlert
      ? 'small'
      : hasThirdButton
        ? 'withThirdButton'
        : 'ordinary';
  const isCrowded = Boolean(actionButtonText && positiveButtonText && negativeButtonText);
  const place = hp(forms[form].height, true);
  const leastHeight = Math.min(place, (forms[form].height / 100) * BASE_SCREEN_DESIGN_HEIGHT);
  const textScaling = hasPicture || smallAlert || isCrowded ? 1 : 1.2;

  const thirdButton = (position: 'top' | 'bottom', look: StyleProp<ViewStyle>) =>
    hasThirdButton && actionButtonPosition === position ? (
      <ButtonCTA
        text={actionButtonText ?? ''}
        onPress={onPressAction}
        action={actionButtonAction}
        customStyle={look}
      />
    ) : null;

  return (
    <View accessibilityViewIsModal style={[styles.backdrop, hasPicture && styles.lightBackdrop]}>
      <View style={{ height: hp(forms[form].top, true) + (place - leastHeight) / 2 }} />
      <View accessibilityRole="alert" style={[styles.box, { minHeight: leastHeight }]}>
        <ScrollView style={styles.texts} contentContainerStyle={styles.textsContent}>
          {title !== '' && (
            <Text
              ref={firstText}
              accessibilityRole="header"
              maxFontSizeMultiplier={textScaling}
              style={[styles.title, hasPicture && styles.titleOverPicture]}
            >
              {title}
            </Text>
          )}
          {description !== '' && (
            <Text
              ref={title === '' ? firstText : undefined}
              maxFontSizeMultiplier={textScaling}
              style={[styles.description, (title === '' || hasPicture) && styles.startAligned]}
            >
              {description}
            </Text>
          )}
          {warningText ? <Text style={[styles.warning, warningTextStyle]}>{warningText}</Text> : null}
          {hasPicture && <Bitmap source={image} resizeMode="contain" style={styles.picture} />}
        </ScrollView>
        <View style={styles.buttons}>
          {thirdButton('top', styles.upperThirdButton)}
          <View style={styles.buttonRow}>
            {negativeButtonText && onPressNegative && (
              <View style={styles.half}>
                <ButtonCTA text={negativeButtonText} onPress={onPressNegative} action="negative" />
              </View>
            )}
            <View style={styles.half}>
              <ButtonCTA
                text={positiveButtonText}
                onPress={onPressPositive}
                action={positiveButtonAction}
                customStyle={positiveButtonStyle}
                disabled={positiveButtonLoading}
                enableLoading={positiveButtonLoading}
              />
            </View>
          </View>
          {thirdButton('bottom', styles.lowerThirdButton)}
        </View>
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    backdrop: {
      ...StyleSheet.absoluteFill,
      zIndex: 999,
      paddingHorizontal: 15,
      paddingBottom: Spacing.l,
      backgroundColor: colors.backdrop.secondary,
    },
    lightBackdrop: { backgroundColor: colors.backdrop.reducedOpacity },
    box: {
      flexShrink: 1,
      width: '100%',
      maxWidth: WIDEST,
      alignSelf: 'center',
      justifyContent: 'space-between',
      gap: Spacing.l,
      padding: Spacing.l,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
      boxShadow: `0 4px 16px ${colors.backdrop.reducedOpacity}`,
    },
    texts: { flexGrow: 1, flexShrink: 1 },
    textsContent: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.m },
    title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
    titleOverPicture: { alignSelf: 'flex-start', color: colors.text.title, textAlign: 'left' },
    description: { fontSize: 16, fontWeight: '300', lineHeight: 22, textAlign: 'center' },
    startAligned: { alignSelf: 'flex-start', textAlign: 'left' },
    warning: { fontSize: 16, textAlign: 'center' },
    picture: { width: 200, height: 200 },
    buttons: { alignItems: 'center' },
    buttonRow: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: Spacing.m },
    half: { flexBasis: '50%', flexShrink: 1 },
    upperThirdButton: { width: '50%', marginBottom: Spacing.m },
    lowerThirdButton: { width: '70%', marginTop: Spacing.m, backgroundColor: colors.button.disabled },
  });
