import { KeyValueStorage } from '@/api/storage';
import { graphqlClient } from '@/platform/graphql';
import { checkActiveMaintenance, refreshStoredNotices } from './notices';

const day = 86_400_000;
const now = Date.parse('2027-03-01T12:00:00Z');
const at = (offset: number) => new Date(now + offset).toISOString();

const notice = (id: string, type: string, from: number, to: number) => ({
  id,
  severity: 'INFO',
  translations: { en: { message: '', popup_content: { title: id } } },
  maintenance_type: type,
  start_date: at(from),
  end_date: at(to),
});

const query = jest.spyOn(graphqlClient, 'query');
const answerWith = (notices: unknown[]) =>
  query.mockResolvedValue({ data: { maintenanceNotifications: notices } } as never);

beforeEach(async () => {
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await KeyValueStorage.deleteItem('maintenance-message');
  query.mockReset();
});
afterEach(() => jest.useRealTimers());

test('only notices of the kind whose period strictly holds this moment are active', async () => {
  answerWith([
    notice('running', 'BANNER', -day, day),
    notice('starting now', 'BANNER', 0, day),
    notice('ending now', 'BANNER', -day, 0),
    notice('lockout', 'LOCKOUT', -day, day),
  ]);
  await refreshStoredNotices();
  expect((await checkActiveMaintenance('BANNER')).map(({ id }) => id)).toEqual(['running']);
  expect(await checkActiveMaintenance('LOCKOUT')).toMatchObject([{ popupContent: { title: 'lockout' } }]);
});

test('the cloud is asked again only when a day has passed, and a failure keeps what is stored', async () => {
  answerWith([notice('running', 'BANNER', -day, 3 * day)]);
  await refreshStoredNotices();
  jest.setSystemTime(now + day);
  await refreshStoredNotices();
  expect(query).toHaveBeenCalledTimes(1);

  jest.setSystemTime(now + day + 1);
  query.mockRejectedValue(new Error('offline'));
  await expect(refreshStoredNotices()).rejects.toThrow('offline');
  expect(await checkActiveMaintenance('BANNER')).toHaveLength(1);
});

test('notices that were stored while the clock was ahead are asked for again', async () => {
  jest.setSystemTime(now + 365 * day);
  answerWith([]);
  await refreshStoredNotices();
  jest.setSystemTime(now);
  answerWith([notice('running', 'LOCKOUT', -day, day)]);
  await refreshStoredNotices();
  expect(await checkActiveMaintenance('LOCKOUT')).toHaveLength(1);
});
