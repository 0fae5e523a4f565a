import { loadFonts, useFonts } from '@/platform/fonts';
import { iconFaces } from './iconFaces';

// They are on their way while the splash is drawn. The faces of texts are part of the build.
void loadFonts(iconFaces).catch(() => undefined);

/** True once texts and icons can be drawn. */
export function useTypefaces(): boolean {
  const [loaded, error] = useFonts(iconFaces);
  return loaded || error !== null;
}
