import type { ConfigPlugin } from 'expo/config-plugins';
import { withRulesFile } from './withRulesFile';

/** Each is copied by itself: leaving out the root alone would keep none of the others back. */
const places = [
  ...['root', 'file', 'database', 'sharedpref', 'external'],
  ...['device_root', 'device_file', 'device_database', 'device_sharedpref'],
];

const nothing = places.map((place) => `    <exclude domain="${place}" path="." />\n`).join('');

/** Since Android 12 a move to another phone copies the data also of an app that allows no backup. */
export const withoutDataCopies: ConfigPlugin = (config) =>
  withRulesFile(config, {
    attribute: 'android:dataExtractionRules',
    name: 'data_extraction_rules',
    contents: {
      main: `<data-extraction-rules>
  <cloud-backup>
${nothing}  </cloud-backup>
  <device-transfer>
${nothing}  </device-transfer>
</data-extraction-rules>
`,
    },
  });
