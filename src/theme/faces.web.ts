/* eslint-disable @typescript-eslint/no-require-imports -- the bundler takes font files through require */
import { FontFamily, SegmentDisplayFont } from '@/constants/fonts';
import { declareFonts } from '@/platform/fonts/declareFonts';
import { askOnce } from '@/utils/askOnce';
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

const { Light, Roman, Medium, Bold } = FontFamily;

const firstFaces = askOnce(async () => {
  await Promise.all([Light, Roman, Medium].map(fetchFace)).catch(() => undefined);
  // The headings of the screen that follows would be the last to show.
  fetchFace(Bold).catch(() => undefined);
  return true;
});

// Code that is fetched after them does not wait for them.
fetchQuietly(async () => {
  const { Italic, LightItalic } = FontFamily;
  for (const face of [Italic, LightItalic, SegmentDisplayFont]) fetchFace(face).catch(() => undefined);
});

/** Those of the first screen. */
export const fetchTypefaces = firstFaces.ask;

/** True once texts can be drawn: with their typeface, or in the browser's own if it cannot be fetched. */
export const useTypefaces = (): boolean => firstFaces.useAnswer() ?? false;
