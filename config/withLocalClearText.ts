import type { ConfigPlugin } from 'expo/config-plugins';
import { withRulesFile } from './withRulesFile';

const securityConfig = (rules: string) => `<network-security-config>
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
export const withLocalClearText: ConfigPlugin<string> = (config, host) =>
  withRulesFile(config, {
    attribute: 'android:networkSecurityConfig',
    name: 'network_security_config',
    contents: { main: thermostatOnly(host), debug: anyHost, debugOptimized: anyHost },
  });
