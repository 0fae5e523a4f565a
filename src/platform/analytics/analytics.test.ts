import { buildSettings } from '../settings';
import { analytics } from '.';

test('an event is sent once counting is on and the build has an account, always for the same installation', async () => {
  const request = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: true } as Response);
  const log = async () => {
    analytics.logEvent('app_launch', { email: 'ann@example.com' });
    await new Promise(setImmediate);
  };
  await log();
  analytics.enableCollection();
  await log();
  expect(request).not.toHaveBeenCalled();

  Object.assign(buildSettings, { analyticsKey: 'key', analyticsHost: 'https://analytics.example.com/' });
  analytics.enableCollection();
  await log();
  await log();
  const [first, second] = request.mock.calls.map(([address, init]) => ({
    address,
    ...(JSON.parse(String(init?.body)) as { distinct_id: string }),
  }));
  expect(first).toMatchObject({
    address: 'https://analytics.example.com/i/v0/e/',
    api_key: 'key',
    event: 'app_launch',
    properties: { email: 'ann@example.com' },
  });
  expect(second?.distinct_id).toBe(first?.distinct_id);
});
