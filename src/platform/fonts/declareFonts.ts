import { Asset } from 'expo-asset';

/**
 * Tells a browser which font files there are, by the names of their faces. It fetches one when a text asks for it, or
 * when the returned function is called with its name.
 */
export function declareFonts(files: Record<string, number>): (name: string) => Promise<unknown> {
  const faces = new Map(
    Object.entries(files).map(([name, file]) => {
      const face = new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display: 'block' });
      (document.fonts as unknown as Set<FontFace>).add(face);
      return [name, face];
    }),
  );
  return async (name) => faces.get(name)?.load();
}
