import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { AppBrand, getBrandName } from '@/constants/brand';
import { ownSignInPictures } from '@/constants/images/brand';
import { orvikLightTheme, tovrelLightTheme } from '@/theme';

/** The brand's picture over the whole screen, behind everything that comes before sign-in. */
export function BrandBackground({ children }: { children: ReactNode }) {
  // The splash lies outside the theme provider, and the picture may arrive a moment later.
  const { colors } = getBrandName() === AppBrand.Orvik ? orvikLightTheme : tovrelLightTheme;
  return (
    <ImageBackground
      source={ownSignInPictures.loginBackground}
      resizeMode="cover"
      style={[styles.fill, { backgroundColor: colors.primary }]}
      imageStyle={styles.picture}
    >
      <StatusBar style="light" />
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center' },
  // Without it a browser keeps the picture at its own size.
  picture: { width: '100%', height: '100%' },
});
