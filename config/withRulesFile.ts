import fs from 'node:fs';
import path from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

interface RulesFile {
  /** The attribute of the manifest's application by which Android finds the rules. */
  attribute: string;
  name: string;
  /** The whole document for each source set of the build. */
  contents: Record<string, string>;
}

/** Gives the Android app a file of rules that the system keeps to. */
export const withRulesFile: ConfigPlugin<RulesFile> = (config, { attribute, name, contents }) => {
  const withManifest = withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$[attribute] = `@xml/${name}`;
    return mod;
  });
  return withDangerousMod(withManifest, [
    'android',
    (mod) => {
      for (const [sourceSet, content] of Object.entries(contents)) {
        const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src', sourceSet, 'res/xml');
        fs.mkdirSync(folder, { recursive: true });
        fs.writeFileSync(
          path.join(folder, `${name}.xml`),
          `<?xml version="1.0" encoding="utf-8"?>\n${content}`,
        );
      }
      return mod;
    },
  ]);
};
