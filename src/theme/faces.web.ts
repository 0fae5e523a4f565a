/* eslint-disable @typescript-eslint/no-require-imports -- the bundler takes font files through require */
import { useEffect, useState } from 'react';
import { FontFamily, SegmentDisplayFont } from '@/constants/fonts';
import { declareFonts } from '@/platform/fonts/declareFonts';
import { fetchQuietly } from '@/utils/fetchQuietly';

/** Fetches a face. A text that comes before its face stays invisible until then, instead of changing its look. */
const fetchFace = declareFonts({
  [FontFamily.Light]: require('../assets/fonts/HaasGrotDispApp-45Light.ttf'),
  [FontFamily.LightItalic]: require('../assets/fonts/HaasGrotDispApp-46LightItalic.ttf'),
  [FontFamily.Roman]: require('../assets/fonts/HaasGrotDispApp-55Roman.ttf'),
  [FontFamily.Italic]: require('../assets/fonts/HaasGrotDispApp-56Italic.ttf'),
  [FontFamily.Medium]: require('../assets/fonts/HaasGrotDispApp-65Medium.ttf'),
  [FontFamily.Bold]: require('../assets/fonts/HaasGrotDispApp-75Bold.ttf'),
  [SegmentDisplayFont]: require('dseg/fonts/DSEG14-Classic/DSEG14Classic-Regular.ttf'),
});

/** Those of the first screen are on their way while the splash is drawn. */
const firstFaces = Promise.all([FontFamily.Light, FontFamily.Roman, FontFamily.Medium].map(fetchFace)).catch(
  () => undefined,
);

// The headings of the screen that follows would be the last to show.
void firstFaces.then(() => fetchFace(FontFamily.Bold)).catch(() => undefined);

// Code that is fetched after them does not wait for them.
fetchQuietly(async () => {
  const { Italic, LightItalic } = FontFamily;
  for (const face of [Italic, LightItalic, SegmentDisplayFont]) fetchFace(face).catch(() => undefined);
});

/** True once texts can be drawn: with their typeface, or in the browser's own if it cannot be fetched. */
export function useTypefaces(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void firstFaces.then(() => setReady(true));
  }, []);
  return isReady;
}
