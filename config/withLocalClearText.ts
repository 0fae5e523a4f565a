import fs from 'node:fs';
import path from 'node:path';
import { type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const securityConfig = (rules: string) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  ${rules}
</network-security-config>
`;

const thermostatOnly = (host: string) =>
  securityConfig(`<base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">${host}</domain>
  </domain-config>`);

/** The development server answers at whatever address the developer's machine has. */
const anyHost = securityConfig('<base-config cleartextTrafficPermitted="true" />');

/** Lets Android speak plain HTTP to one host, the thermostat on its own access point; debug builds to any. */
export const withLocalClearText: ConfigPlugin<string> = (config, host) => {
  const withManifest = withAndroidManifest(config, (mod) => {
    const application = mod.modResults.manifest.application?.[0];
    if (!application) throw new Error('The Android manifest has no application entry');
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return mod;
  });
  return withDangerousMod(withManifest, [
    'android',
    (mod) => {
      const rules = { main: thermostatOnly(host), debug: anyHost, debugOptimized: anyHost };
      for (const [sourceSet, content] of Object.entries(rules)) {
        const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src', sourceSet, 'res/xml');
        fs.mkdirSync(folder, { recursive: true });
        fs.writeFileSync(path.join(folder, 'network_security_config.xml'), content);
      }
      return mod;
    },
  ]);
};
