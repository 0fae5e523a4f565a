import { WebSocket } from 'ws';
import { buildSettings } from '@/platform/settings';
import { startCloud } from '../../dev/cloud';

/** A cloud of the test's own, which the app then speaks to. */
export async function connectToCloud() {
  const cloud = await startCloud();
  buildSettings.graphqlEndpoint = `${cloud.url}/graphql`;
  // The tests' own stand-ins for the phone's network reach nothing.
  Object.assign(globalThis, { WebSocket, fetch: Reflect.get(globalThis, 'originalfetch') });
  return cloud;
}
