import { StyleSheet, View } from 'react-native';
import { NewsArea } from '@/components/common/NewsArea';
import { Text } from '@/components/common/Text';
import { Spinner } from '@/components/common/waiting/Spinner';
import { FontFamily } from '@/constants/fonts';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';

/** Lies over the whole screen while the app starts or signs in. */
export function Loader({ loadingText = StringConstants.Loader.Loading }: { loadingText?: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <NewsArea news={loadingText} style={styles.overlay}>
      <View style={styles.shade} />
      <Spinner size="large" color={styles.text.color} />
      <Text style={styles.text}>{loadingText}</Text>
    </NewsArea>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.background.dark, opacity: 0.5 },
    text: {
      position: 'absolute',
      top: '50%',
      marginTop: hp(36),
      color: colors.text.light,
      fontFamily: FontFamily.Medium,
      fontSize: 18,
      letterSpacing: 2,
    },
  });
