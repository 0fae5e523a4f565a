/* eslint-disable @typescript-eslint/no-require-imports -- the bundler takes font files through require */
import { FontFamily, SegmentDisplayFont } from '@/constants/fonts';
import { useFonts } from '@/platform/fonts';

/** The file behind each face name that styles use. */
const faces = {
  [FontFamily.Light]: require('@expo-google-fonts/public-sans/300Light/PublicSans_300Light.ttf'),
  [FontFamily.LightItalic]: require('@expo-google-fonts/public-sans/300Light_Italic/PublicSans_300Light_Italic.ttf'),
  [FontFamily.Roman]: require('@expo-google-fonts/public-sans/400Regular/PublicSans_400Regular.ttf'),
  [FontFamily.Italic]: require('@expo-google-fonts/public-sans/400Regular_Italic/PublicSans_400Regular_Italic.ttf'),
  [FontFamily.Medium]: require('@expo-google-fonts/public-sans/500Medium/PublicSans_500Medium.ttf'),
  [FontFamily.Bold]: require('@expo-google-fonts/public-sans/700Bold/PublicSans_700Bold.ttf'),
  [SegmentDisplayFont]: require('dseg/fonts/DSEG14-Classic/DSEG14Classic-Regular.ttf'),
};

/** Loads the typefaces. True once texts can be drawn: with them, or in the phone's own if they cannot load. */
export function useTypefaces(): boolean {
  const [loaded, error] = useFonts(faces);
  return loaded || error !== null;
}
