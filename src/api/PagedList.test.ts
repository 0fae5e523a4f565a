import { PagedList, type PageRequest } from './PagedList';

interface Row {
  id: string;
  name?: string;
}

type Request = PageRequest & { sortBy: string };

/** A cloud whose answers the test lets arrive. */
function listOver(cloud: Row[], hides: (row: Row) => boolean = () => false) {
  const requests: { request: Request; answer: () => Promise<void>; fail: () => Promise<void> }[] = [];
  let rows: Row[] = [];
  const settled = () => new Promise<void>((resolve) => setTimeout(resolve));
  const list = new PagedList<Row, { sortBy: string }>({
    query: { sortBy: 'name' },
    pageSize: 3,
    rows: { get: () => rows, set: (next) => (rows = next) },
    read: (request) =>
      new Promise((resolve, reject) => {
        const { page, pageSize } = request;
        const items = cloud.slice((page - 1) * pageSize, page * pageSize).filter((row) => !hides(row));
        requests.push({
          request,
          answer: () => {
            resolve({ items, pageSize, totalPages: Math.ceil(cloud.length / pageSize) });
            return settled();
          },
          fail: () => {
            reject(new Error('Lost'));
            return settled();
          },
        });
      }),
  });
  return {
    list,
    requests,
    shown: () => rows.map(({ id }) => id).join(''),
    row: (index: number) => rows[index],
    /** The newest request. */
    get newest() {
      const request = requests.at(-1);
      if (!request) throw new Error('Nothing was asked for');
      return request;
    },
  };
}

const alphabet = (letters: string): Row[] => [...letters].map((id) => ({ id }));

async function opened(letters = 'abcdefgh') {
  const cloud = alphabet(letters);
  const setting = listOver(cloud);
  void setting.list.refresh('first');
  await setting.newest.answer();
  return Object.assign(setting, { cloud });
}

test('pages follow each other until the last, each asked for once', async () => {
  const setting = await opened();
  for (const shown of ['abcdef', 'abcdefgh', 'abcdefgh']) {
    void setting.list.next();
    void setting.list.next();
    await setting.newest.answer();
    expect(setting.shown()).toBe(shown);
  }
  expect(setting.requests.map(({ request }) => request.page)).toEqual([1, 2, 3]);
});

test('a page that did not arrive is asked for again', async () => {
  const setting = await opened();
  void setting.list.next();
  await setting.newest.fail();
  expect(setting.list.getState()).toMatchObject({
    failure: new Error('Lost'),
    hasMore: true,
    changed: false,
  });
  void setting.list.next();
  await setting.newest.answer();
  expect(setting.shown()).toBe('abcdef');
});

test('a late page is dropped when the list was read from its start since', async () => {
  const setting = await opened();
  void setting.list.next();
  const late = setting.newest;
  void setting.list.refresh('pulled', { sortBy: 'status' });
  await setting.newest.answer();
  await late.answer();
  expect(setting.shown()).toBe('abc');
  void setting.list.next();
  expect(setting.newest.request).toEqual({ sortBy: 'status', page: 2, pageSize: 3 });
});

test('who comes back finds the place up to date first, and the rest on the way there', async () => {
  const setting = await opened('abcdefghijklmn');
  for (let page = 2; page <= 4; page++) {
    void setting.list.next();
    await setting.newest.answer();
  }
  const untouched = setting.row(7);
  setting.requests.length = 0;

  setting.list.look(7, 9);
  expect(setting.requests).toHaveLength(0);
  // A deletion, a change and a new entry.
  setting.cloud.splice(0, 1);
  setting.cloud.splice(7, 1, { id: 'i', name: 'Ida' }, { id: 'I' });
  void setting.list.renew();
  expect(setting.list.getState().waiting).toBe('quiet');
  // The end of the list may be reached meanwhile.
  void setting.list.next();
  await setting.newest.answer();
  await setting.newest.answer();
  expect(setting.row(6)).toBe(untouched);
  expect(setting.shown()).toBe('abcdefhiIjkl');
  expect(setting.row(7)).toEqual({ id: 'i', name: 'Ida' });
  await setting.newest.answer();
  expect(setting.shown()).toBe('abcdefhiIjklmn');

  setting.list.look(0, 2);
  await setting.newest.answer();
  setting.list.look(3, 5);
  await setting.newest.answer();
  expect(setting.shown()).toBe('bcdefghiIjklmn');
  expect(setting.requests.map(({ request }) => request.page)).toEqual([3, 4, 5, 1, 2]);
  expect(setting.requests.every(({ request }) => request.pageSize === 3)).toBe(true);
});

test('a place that could not be brought up to date waits for the next visit', async () => {
  const setting = await opened();
  void setting.list.next();
  await setting.newest.answer();
  void setting.list.renew();
  await setting.newest.fail();
  setting.list.look(0, 1);
  expect(setting.requests).toHaveLength(3);
  expect(setting.list.getState().changed).toBe(true);
  setting.cloud.splice(1);
  void setting.list.renew();
  await setting.newest.answer();
  expect(setting.shown()).toBe('a');
  expect(setting.list.getState()).toMatchObject({ hasMore: false, changed: false, failure: undefined });
});

test('an entry that moved to the next page is shown once', async () => {
  const setting = await opened();
  setting.cloud.unshift({ id: 'A' });
  void setting.list.next();
  await setting.newest.answer();
  expect(setting.shown()).toBe('abcde');
});

test('a refresh that fails keeps the rows and goes on being offered', async () => {
  const setting = await opened();
  setting.list.setChanged(true);
  void setting.list.refresh('covered');
  expect(setting.list.getState().changed).toBe(false);
  await setting.newest.fail();
  expect(setting.shown()).toBe('abc');
  expect(setting.list.getState()).toMatchObject({ waiting: undefined, changed: true });
});

test('what another query has found never stands among the rows of the one before', async () => {
  const setting = await opened();
  void setting.list.renew({ sortBy: 'status' });
  await setting.newest.fail();
  expect(setting.shown()).toBe('');
  void setting.list.renew();
  await setting.newest.answer();
  expect(setting.newest.request).toMatchObject({ sortBy: 'status', page: 1 });
  expect(setting.shown()).toBe('abc');
});

test('a page on which nothing is to be shown leads on to the next', async () => {
  const setting = listOver(alphabet('abcd'), ({ id }) => id !== 'd');
  void setting.list.refresh('first');
  await setting.newest.answer();
  await setting.newest.answer();
  expect(setting.shown()).toBe('d');
});
