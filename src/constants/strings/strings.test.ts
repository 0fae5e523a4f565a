import type { device } from '@/platform/device';
import { buildSettings } from '@/platform/settings';
import type * as Strings from '.';

function textsOf(bundleIdentifier: string): typeof Strings.StringConstants {
  let strings: typeof Strings | undefined;
  jest.isolateModules(() => {
    const isolated = jest.requireMock<{ device: typeof device }>('@/platform/device');
    jest.mocked(isolated.device.bundleIdentifier).mockReturnValue(bundleIdentifier);
    strings = jest.requireActual<typeof Strings>('.');
  });
  if (!strings) throw new Error('The texts did not load');
  return strings.StringConstants;
}

test.each([
  ['com.tovrel.axo.dealer', 'TVXS', 'tovreldealer', 'Tovrel Axo', 'Tovrel'],
  ['com.orvik.cloud.Service', 'OVS', 'orvikCS', 'Orvik', 'Orvik'],
])('the build %s speaks of its own brand', (identifier, app, login, product, brand) => {
  const texts = textsOf(identifier);
  expect([texts.AppName, texts.Login.auth0Brand]).toEqual([app, login]);
  expect(texts.Dashboard.MoreFeaturesDescription).toMatch(
    new RegExp(`^${product} Cloud Services .*\\n\\nTalk to your ${brand} sales representative`),
  );
});

test('the instruction to join the access point sets off its name and its password', () => {
  const { Step2 } = textsOf('com.tovrel.axo.dealer').Tools.SetupThermostat.ConnectInstructions;
  expect(Step2.split('\b')).toEqual([
    ' In WiFi settings select ',
    'THERMOSTAT_XXXX',
    ' and enter ',
    buildSettings.accessPointPassword,
    ' as the password.',
  ]);
});

test('no section hides another of the same name', () => {
  const sections = ['account', 'common', 'customers', 'home', 'installer', 'maintenance', 'messages']
    .concat('reports', 'systemProfileSettings', 'systems', 'tools', 'values')
    .flatMap((name) => Object.keys(jest.requireActual<object>(`./${name}`)));
  expect([...sections].sort()).toEqual(Object.keys(textsOf('com.tovrel.axo.dealer')).sort());
});
