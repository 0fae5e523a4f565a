import { waitFor } from '@testing-library/react-native';
import { setLoggedInUser } from '@/api/services/actions';
import { KeyValueStorage } from '@/api/storage';
import { connectToCloud } from '@/api/testing';
import { Cache } from '@/platform/graphql';
import { AppStore } from '@/store';
import type { RunningCloud } from '../../../../dev/cloud';
import { people, tokenFor } from '../../../../dev/cloud/testClient';
import { LocationFeed, type LocationNews } from './LocationFeed';

const organization_id = 'organization-northwind';
let cloud: RunningCloud;
let feed: LocationFeed;
let news: LocationNews;

beforeAll(async () => {
  cloud = await connectToCloud();
  Cache.setItem('federatedInfo', { token: tokenFor(people.owner) });
  AppStore.dispatch(
    setLoggedInUser({ userPreference: { isvalid: true, organization_id, user_id: 'user-owner' } }),
  );
});

afterEach(async () => {
  feed.close();
  await waitFor(() => expect(cloud.subscriptionCount).toBe(0));
  cloud.reset();
});

afterAll(async () => {
  Cache.setItem('federatedInfo', {});
  await cloud.close();
});

const shown = (id?: string) => news.locations?.find((location) => location.id === id);
async function open(filter: string) {
  await KeyValueStorage.setItem('location-display', filter);
  feed = new LocationFeed((latest) => {
    news = latest;
  });
  await feed.open();
  await waitFor(() => expect(cloud.subscriptionCount).toBe(9));
}

test('a stored filter chooses the locations, and one that cannot be read is the usual one', async () => {
  await open('["Critical"]');
  expect(new Set(news.locations?.map(({ status }) => status.name))).toEqual(new Set(['critical']));
  feed.close();
  await open('not a list');
  const shownStatuses = new Set(news.locations?.map(({ status }) => status.name));
  expect(shownStatuses).toContain('online');
  expect(shownStatuses).not.toContain('needsAttention');
});

test('a location leaves with its last system only', async () => {
  await open('[]');
  const location = news.locations?.find(({ systems }) => systems?.length === 2);
  const [first, last] = location?.systems ?? [];
  const remove = (id?: string) =>
    cloud.push('onSystemDelete', { id, organization_id, location_id: location?.id });
  remove(first?.id);
  await waitFor(() => expect(shown(location?.id)?.systems).toEqual([last]));
  // Late news of a system that is gone already.
  remove(first?.id);
  const witness = news.locations?.find(({ id }) => id !== location?.id);
  cloud.push('onLocationDelete', { id: witness?.id, organization_id });
  await waitFor(() => expect(shown(witness?.id)).toBeUndefined());
  expect(shown(location?.id)).toBeDefined();
  remove(last?.id);
  await waitFor(() => expect(shown(location?.id)).toBeUndefined());
});

test('what is pushed while the locations are read outlives the answer, and a failure keeps the last ones', async () => {
  await open('[]');
  const [location] = news.locations ?? [];
  cloud.fault({ kind: 'delay', operation: 'getLocations', milliseconds: 500, once: true });
  const reading = feed.read();
  cloud.push('onLocationDelete', { id: location?.id, organization_id });
  await reading;
  expect(news.locations).not.toHaveLength(0);
  expect(shown(location?.id)).toBeUndefined();

  cloud.fault({ kind: 'error', operation: 'getLocations', once: true });
  await feed.read();
  expect(news.failure).toBeDefined();
  expect(news.locations).not.toHaveLength(0);
});

test('a map that is left during the first reading listens to nothing', async () => {
  cloud.fault({ kind: 'delay', operation: 'getLocations', milliseconds: 300, once: true });
  feed = new LocationFeed(() => undefined);
  const opening = feed.open();
  feed.close();
  await opening;
  expect(cloud.subscriptionCount).toBe(0);
});
