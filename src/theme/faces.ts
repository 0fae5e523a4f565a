/* eslint-disable @typescript-eslint/no-require-imports -- the bundler takes font files through require */
import { FontFamily, SegmentDisplayFont } from '@/constants/fonts';
import { loadFonts, useFonts } from '@/platform/fonts';
import { fetchQuietly } from '@/utils/fetchQuietly';

/** The file behind each face name that styles use: first those of the first screen. */
const firstFaces = {
  [FontFamily.Light]: require('@expo-google-fonts/public-sans/300Light/PublicSans_300Light.ttf'),
  [FontFamily.Roman]: require('@expo-google-fonts/public-sans/400Regular/PublicSans_400Regular.ttf'),
  [FontFamily.Medium]: require('@expo-google-fonts/public-sans/500Medium/PublicSans_500Medium.ttf'),
};
// They are on their way while the splash is drawn.
void loadFonts(firstFaces).catch(() => undefined);

const otherFaces = {
  [FontFamily.Bold]: require('@expo-google-fonts/public-sans/700Bold/PublicSans_700Bold.ttf'),
  [FontFamily.LightItalic]: require('@expo-google-fonts/public-sans/300Light_Italic/PublicSans_300Light_Italic.ttf'),
  [FontFamily.Italic]: require('@expo-google-fonts/public-sans/400Regular_Italic/PublicSans_400Regular_Italic.ttf'),
  [SegmentDisplayFont]: require('dseg/fonts/DSEG14-Classic/DSEG14Classic-Regular.ttf'),
};

/** Under the names that the icons ask for. */
const iconFaces = {
  feather: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Feather.ttf'),
  entypo: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Entypo.ttf'),
  anticon: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/AntDesign.ttf'),
  ionicons: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf'),
  Fontisto: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Fontisto.ttf'),
};

// Code that is fetched after them does not wait for them.
fetchQuietly(async () => {
  void loadFonts({ ...iconFaces, ...otherFaces }).catch(() => undefined);
});

/** Loads the typefaces. True once texts can be drawn: with them, or in the phone's own if they cannot load. */
export function useTypefaces(): boolean {
  const [loaded, error] = useFonts(firstFaces);
  return loaded || error !== null;
}
