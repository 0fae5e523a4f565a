import { keyValue } from '../keyValue';
import { randomUUID } from '../randomId';
import { buildSettings } from '../settings';
import type { Analytics } from './types';

const INSTALLATION_KEY = 'analyticsInstallation';

let isCollecting = false;

/** Tells one installation from another, and nothing about the user. */
async function readInstallation(): Promise<string> {
  const known = await keyValue.get(INSTALLATION_KEY);
  if (known) return known;
  const installation = randomUUID();
  await keyValue.set(INSTALLATION_KEY, installation);
  return installation;
}

async function send(event: string, details: Record<string, string>) {
  const { analyticsKey, analyticsHost = 'https://us.i.posthog.com' } = buildSettings;
  await fetch(new URL('/i/v0/e/', analyticsHost).href, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      api_key: analyticsKey,
      event,
      distinct_id: await readInstallation(),
      properties: { ...details, $process_person_profile: false },
    }),
  });
}

export const analytics: Analytics = {
  enableCollection() {
    isCollecting = Boolean(buildSettings.analyticsKey);
  },
  logEvent(name, details) {
    if (isCollecting) send(name, details).catch(() => undefined);
  },
};
