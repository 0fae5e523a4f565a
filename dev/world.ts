import { type BuildSettings, readBuildSettings } from '../config/settings';
import { DatamapDefaults, ModeLimit } from '../src/datamap';
import { startCloud } from './cloud';
import { startIdentity } from './identity';
import { startThermostat } from './thermostat';
import { models } from './thermostat/models';

export type World = Awaited<ReturnType<typeof startWorld>>;

/** Everything outside the app, on this machine: each part takes its usual port, or a free one when that is taken. */
export async function startWorld(environment: NodeJS.ProcessEnv = process.env, usualPorts = false) {
  const port = (name: string) => (usualPorts ? Number(new URL(environment[name] ?? '').port) : 0);
  const identity = await onFreePort(port('SERVALINE_AUTH_DOMAIN'), (at) =>
    startIdentity({ port: at, clientId: environment.SERVALINE_AUTH_CLIENT_ID ?? '' }),
  );
  const cloud = await onFreePort(port('SERVALINE_GRAPHQL_ENDPOINT'), (at) =>
    startCloud({ port: at, issuer: identity.issuer }),
  );
  const thermostat = await onFreePort(port('SERVALINE_THERMOSTAT_ADDRESS'), (at) =>
    startThermostat({
      port: at,
      datamap: {
        ...DatamapDefaults,
        ...models.R33,
        tempIndoor: 21.5,
        humIndoor: 45,
        modeLimit: ModeLimit.All,
      },
      phoneNetwork: 'home',
    }),
  );
  const appEnvironment = {
    ...environment,
    SERVALINE_AUTH_DOMAIN: identity.issuer,
    SERVALINE_GRAPHQL_ENDPOINT: `${cloud.url}/graphql`,
    SERVALINE_PLACES_ADDRESS: `${cloud.url}/places`,
    SERVALINE_GEOCODING_ADDRESS: `${cloud.url}/geocode/json?address=`,
    SERVALINE_CHART_ENDPOINT: `${cloud.url}/performance-chart`,
    SERVALINE_THERMOSTAT_ADDRESS: thermostat.url,
  };
  return {
    identity,
    cloud,
    thermostat,
    appEnvironment,
    settings: readBuildSettings(appEnvironment) satisfies BuildSettings,
    close: async () => {
      await Promise.all([cloud.close(), identity.close(), thermostat.close()]);
    },
  };
}

async function onFreePort<T>(usual: number, start: (port: number) => Promise<T>): Promise<T> {
  try {
    return await start(usual);
  } catch (failure) {
    if ((failure as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw failure;
    console.log(`Port ${usual} is in use; taking another one.`);
    return start(0);
  }
}
