import { OfflineDB, prepareOfflineDB } from './offline/database';
import type { SystemProfile } from './offline/tables';
import { addDataToRealm, updateRealmData } from './offline/writers';
import { SystemProfilesSyncManager } from './SystemProfilesSyncManager';
import { CloudOfProfiles } from './testing/cloudOfProfiles';
import { family, profile } from './testing/records';
import { signInTo } from './testing/signIn';

const added = { sync_status: false, action: 'ProfileAdded' };
const edited = { sync_status: false, action: 'ProfileEdited' };
const deleted = { sync_status: false, action: 'ProfileDeleted' };
const settled = { sync_status: true, action: 'NoAction' };

let cloud: CloudOfProfiles;
let online: SystemProfilesSyncManager;
let offline: SystemProfilesSyncManager;

beforeAll(prepareOfflineDB);
beforeEach(() => {
  OfflineDB.write(() => {
    OfflineDB.delete('SystemProfile');
    for (const id of ['outdoor', 'indoor']) {
      OfflineDB.save('EquipmentModels', { ...family(id), title: '', thermostat_protocol_id: 'protocol' });
    }
  });
  signInTo('northwind');
  cloud = new CloudOfProfiles();
  online = new SystemProfilesSyncManager(true, 'the token');
  offline = new SystemProfilesSyncManager(false, 'the token');
});

const keep = (...rows: object[]) => addDataToRealm('SystemProfile', rows);
const stored = () => OfflineDB.read('SystemProfile');
const row = (id: string) => OfflineDB.find('SystemProfile', id);
const listed = async (manager: SystemProfilesSyncManager) =>
  (await manager.getSystemProfiles(true, 'protocol')).data.map(({ id }) => id);
const refuse = () => {
  throw new Error('The profile was refused');
};

test('a profile made and changed offline waits, and reaches the cloud at the next online read', async () => {
  expect(await offline.createSystemProfile(profile('new', { type: 'default' }))).toBe('SuccessSync');
  expect(row('new')).toMatchObject({ type: 'custom', organization_id: 'northwind', ...added });
  expect(await offline.editSystemProfile({ ...profile('new'), settings: '{"a":5}' })).toBe('SuccessSync');
  expect(row('new')).toMatchObject({ settings: '{"a":5,"b":2}', ...edited });
  expect(cloud.sent).toEqual([]);

  expect(await listed(online)).toEqual(['new']);
  expect(cloud.sent).toEqual(['updateSystemProfile', 'createSystemProfile', 'getSystemProfiles']);
  expect(cloud.requests[1]?.variables.system_profile).toMatchObject({
    equipment_model_ids: ['outdoor', 'indoor'],
    thermostat_model_id: 'model',
    settings: '{"a":5,"b":2}',
  });
  expect(cloud.requests.every(({ headers }) => headers.Authorization === 'the token')).toBe(true);
});

test('a profile deleted offline is hidden and deleted in the cloud later', async () => {
  cloud.profiles.set('one', profile('one'));
  keep(profile('one', settled), profile('never sent', deleted));
  expect(await offline.deleteSystemProfiles('one')).toBe('SuccessSync');
  expect(await listed(offline)).toEqual([]);
  expect(await listed(online)).toEqual([]);
  expect([cloud.profiles.size, stored().length]).toEqual([0, 0]);
});

test('an edit made offline reaches the cloud although the list of the profiles never arrives', async () => {
  cloud.profiles.set('one', profile('one'));
  await listed(online);
  await offline.editSystemProfile(profile('one', { name: 'renamed' }));
  cloud.answers.getSystemProfiles = refuse;
  await listed(online);
  expect(cloud.profiles.get('one')?.name).toBe('renamed');
  expect(row('one')).toMatchObject({ name: 'renamed', ...settled });
});

test('a profile that someone else has deleted already counts as deleted', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(await online.deleteSystemProfiles('gone')).toBe('SuccessSync');
  expect(cloud.sent).toEqual([]);
});

test('a refused change waits beside the newest list; the edits are sent, the deletions not', async () => {
  cloud.profiles.set('b', profile('b')).set('c', profile('c')).set('d', profile('d'));
  cloud.answers.createSystemProfile = refuse;
  keep(profile('a', added), profile('b', edited), profile('c', deleted));
  expect(await listed(online)).toEqual(['a', 'b', 'd']);
  expect(cloud.sent).toEqual(['createSystemProfile', 'updateSystemProfile', 'getSystemProfiles']);
  expect([row('a'), row('c')]).toMatchObject([added, deleted]);
});

test('a save that the cloud refuses stays on the phone', async () => {
  cloud.answers.createSystemProfile = refuse;
  cloud.answers.updateSystemProfile = refuse;
  keep(profile('old', settled));
  expect(await online.createSystemProfile(profile('new'))).toBe('SuccessSync');
  expect(await online.editSystemProfile(profile('old', { name: 'changed' }))).toBe('SuccessSync');
  expect(stored()).toMatchObject([
    { name: 'changed', ...edited },
    { name: 'new', ...added },
  ]);
});

test.each([
  ['online', () => online],
  ['offline', () => offline],
])('a profile that someone else deleted while it was open is saved anew %s', async (_how, manager) => {
  expect(await manager().editSystemProfile(profile('open', { name: 'typed here' }))).toBe('SuccessSync');
  await listed(online);
  expect(cloud.profiles.get('open')?.name).toBe('typed here');
});

describe('what happens while a request is on its way', () => {
  /** Holds the next request for this field until it is let go, on its way there or on its way back. */
  const holdBack = (field: string, way: 'there' | 'back' = 'back') => {
    const answer = cloud.answers[field];
    let letGo = () => {};
    const wait = new Promise<void>((resolve) => (letGo = resolve));
    cloud.answers[field] = async (variables) => {
      cloud.answers[field] = answer ?? refuse;
      if (way === 'there') await wait;
      const result = answer?.(variables);
      await wait;
      return result;
    };
    return letGo;
  };

  test('a later change outlives the answer to an earlier save, and is sent next', async () => {
    cloud.profiles.set('one', profile('one'));
    keep(profile('one', settled));
    const letGo = holdBack('updateSystemProfile');
    const saved = online.editSystemProfile(profile('one', { name: 'first' }));
    await offline.editSystemProfile(profile('one', { name: 'second' }));
    letGo();
    expect(await saved).toBe('SuccessSync');
    expect(row('one')).toMatchObject({ name: 'second', ...edited });
    await listed(online);
    expect(cloud.profiles.get('one')?.name).toBe('second');
  });

  test('a change that is made while a push sends others is not taken for sent', async () => {
    cloud.profiles.set('one', profile('one'));
    keep(profile('new', added), profile('one', edited));
    const letGo = holdBack('createSystemProfile');
    const pushed = online.syncRealmProfilesToCloud();
    while (cloud.sent.length === 0) await new Promise(setImmediate);
    await offline.editSystemProfile(profile('one', { settings: '{"a":5}' }));
    letGo();
    await pushed;
    await listed(online);
    expect(cloud.profiles.get('one')?.settings).toBe('{"a":5,"b":2}');
  });

  test.each([
    ['online', () => online],
    ['offline', () => offline],
  ])('a profile that is deleted %s before its creation is answered stays deleted', async (_how, manager) => {
    const letGo = holdBack('createSystemProfile', 'there');
    const created = online.createSystemProfile(profile('new'));
    const removed = manager().deleteSystemProfiles('new');
    expect(await listed(offline)).toEqual([]);
    letGo();
    await Promise.all([created, removed]);
    expect(await listed(online)).toEqual([]);
    expect(cloud.profiles.size).toBe(0);
  });

  test('a late list, perhaps that of the user before, does not take the place of a newer one', async () => {
    cloud.profiles.set('old', profile('old'));
    const letGo = holdBack('getSystemProfiles');
    const late = online.refreshSystemProfiles();
    await new Promise(setImmediate);
    cloud.profiles.clear();
    cloud.profiles.set('new', profile('new'));
    await online.refreshSystemProfiles();
    letGo();
    await late;
    expect(await listed(offline)).toEqual(['new']);
  });

  test('a list that was read before a save does not undo it', async () => {
    cloud.profiles.set('gone', profile('gone'));
    keep(profile('gone', settled));
    const letGo = holdBack('getSystemProfiles');
    const reading = listed(online);
    while (!cloud.sent.includes('getSystemProfiles')) await new Promise(setImmediate);
    await online.createSystemProfile(profile('new'));
    await online.deleteSystemProfiles('gone');
    letGo();
    expect(await reading).toEqual(['new']);
  });
});

test.each([
  ['before it is sent', 1, 'FailedSync'],
  ['when the cloud has taken it', 2, 'SuccessSync'],
])('a new profile that cannot be stored %s is not created twice', async (_when, failing, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const write = OfflineDB.write.bind(OfflineDB);
  let writes = 0;
  const storage = jest.spyOn(OfflineDB, 'write').mockImplementation((change) => {
    writes += 1;
    if (writes === failing) throw new Error('disk I/O error');
    write(change);
  });
  const status = await online.createSystemProfile(profile('first try'));
  expect(status).toBe(expected);
  // The form stays open after a failure, and saves under an id of its own again.
  if (status === 'FailedSync') await online.createSystemProfile(profile('second try'));
  storage.mockRestore();
  expect(await listed(online)).toHaveLength(1);
  expect(cloud.profiles.size).toBe(1);
});

describe('an id that the cloud knows already', () => {
  beforeEach(() => cloud.profiles.set('taken', profile('taken')));

  test('is replaced', async () => {
    expect(await online.createSystemProfile(profile('taken'))).toBe('SuccessSync');
    expect(stored()).toMatchObject([settled]);
    expect(row('taken')).toBeUndefined();
  });

  test('is that of a waiting profile whose first answer was lost: no copy is made', async () => {
    keep(profile('taken', { ...added, name: 'mine' }));
    expect(await online.syncRealmProfilesToCloud()).toBe('SuccessSync');
    expect([...cloud.profiles.values()]).toMatchObject([{ id: 'taken', name: 'mine' }]);
    expect(row('taken')).toMatchObject(settled);
  });

  const belongsToOthers = () => {
    cloud.answers.updateSystemProfile = () => {
      throw new Error('System profile does not exist');
    };
  };

  test('is replaced for a waiting profile, which keeps its equipment and leaves no copy', async () => {
    belongsToOthers();
    keep(profile('taken', added));
    expect(await online.syncRealmProfilesToCloud()).toBe('SuccessSync');
    expect(stored()).toMatchObject([settled]);
    expect(cloud.requests.at(-1)?.variables.system_profile).toMatchObject({
      id: stored()[0]?.id,
      equipment_model_ids: ['outdoor', 'indoor'],
    });
  });

  test('is given up after three new ones', async () => {
    belongsToOthers();
    cloud.answers.createSystemProfile = () => {
      throw new Error('SystemProfiles.PRIMARY must be unique');
    };
    keep(profile('taken', added));
    expect(await online.syncRealmProfilesToCloud()).toBe('FailedSync');
    expect(cloud.sent.filter((field) => field === 'createSystemProfile')).toHaveLength(4);
    expect(stored()).toMatchObject([{ name: 'taken', ...added }]);
  });
});

test('managers share a push, so that a profile is sent once', async () => {
  keep(profile('one', added));
  const other = new SystemProfilesSyncManager(true, 'the token');
  const results = await Promise.all([online.syncRealmProfilesToCloud(), other.syncRealmProfilesToCloud()]);
  expect(results).toEqual(['SuccessSync', 'SuccessSync']);
  expect(cloud.sent).toEqual(['createSystemProfile']);
});

test.each(['updateSystemProfile', 'getSystemProfiles'])(
  'a change made during %s is not lost',
  async (field) => {
    cloud.profiles.set('one', profile('one'));
    keep(profile('one', edited));
    const answer = cloud.answers[field];
    cloud.answers[field] = (variables) => {
      updateRealmData('SystemProfile', { id: 'one', name: 'changed again', ...edited });
      cloud.answers[field] = answer ?? refuse;
      return answer?.(variables);
    };
    await listed(online);
    expect(row('one')).toMatchObject({ name: 'changed again', ...edited });
    await listed(online);
    expect(cloud.profiles.get('one')?.name).toBe('changed again');
  },
);

test('the changes of another organisation are neither shown nor sent nor lost', async () => {
  signInTo('southwind');
  await new SystemProfilesSyncManager().createSystemProfile(profile('theirs'));
  signInTo(null, 'lost user');
  await new SystemProfilesSyncManager().createSystemProfile(profile('of a user without organisation'));
  signInTo('northwind');
  expect(await listed(online)).toEqual([]);
  expect(cloud.sent).toEqual(['getSystemProfiles']);
  expect(stored()).toHaveLength(2);

  signInTo('northwind', 'lost user');
  expect(await listed(new SystemProfilesSyncManager(true, 'their token'))).toHaveLength(1);
  expect(stored()).toMatchObject([{ id: 'theirs', ...added }, { name: 'of a user without organisation' }]);
});

test('a list of waiting changes that cannot be read is a failed push', async () => {
  keep(profile('one', added));
  const read = jest.spyOn(OfflineDB, 'read').mockImplementation(() => {
    throw new Error('disk I/O error');
  });
  expect(await online.getSystemProfiles(true, 'protocol')).toEqual({ data: [], status: 'FailedSync' });
  read.mockRestore();
  expect(cloud.sent).not.toContain('createSystemProfile');
  expect(row('one')).toMatchObject(added);
});

test('an answer succeeds by its data, whatever errors stand beside them', () => {
  const action = { resultFieldName: 'getSystemProfiles' } as const;
  const errors = [{ message: 'Slow' }];
  const judge = (value: SystemProfile[] | null, problems?: typeof errors) =>
    online.handleAPIResponse({ data: { getSystemProfiles: value }, errors: problems }, action);
  expect(judge([], errors)).toEqual({ data: [], status: 'SuccessSync' });
  expect(judge(null, errors)).toEqual({ data: [], status: 'FailedSync', error: 'Slow' });
  expect(judge(null)).toEqual({ data: [], status: 'FailedSync', error: 'Network request failed' });
});
