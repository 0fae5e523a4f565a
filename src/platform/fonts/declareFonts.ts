import { Asset } from 'expo-asset';

/** Where the file of each declared face is. */
export const fontAddresses = new Map<string, string>();

/**
 * Tells a browser which font files there are, by the names of their faces. It fetches one when a text asks for it, or
 * when the returned function is called with its name.
 */
export function declareFonts(files: Record<string, number>): (name: string) => Promise<unknown> {
  const faces = new Map(
    Object.entries(files).map(([name, file]) => {
      const address = Asset.fromModule(file).uri;
      fontAddresses.set(name, address);
      const face = new FontFace(name, `url("${address}")`, { display: 'block' });
      (document.fonts as unknown as Set<FontFace>).add(face);
      return [name, face];
    }),
  );
  return async (name) => faces.get(name)?.load();
}
