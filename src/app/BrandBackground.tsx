import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { getBrandCode } from '@/constants/brand';
import { Images } from '@/constants/images';

/** The brand's picture over the whole screen, behind everything that comes before sign-in. */
export function BrandBackground({ children }: { children: ReactNode }) {
  return (
    <ImageBackground
      source={Images[getBrandCode()].loginBackground}
      resizeMode="cover"
      style={styles.fill}
      imageStyle={styles.picture}
    >
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center' },
  // Without it a browser keeps the picture at its own size.
  picture: { width: '100%', height: '100%' },
});
