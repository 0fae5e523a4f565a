import { KeyValueStorage } from '@/api/storage';
import { activeListTitle, activeQueryParams, withStoredOptions } from './queryOptions';

const SORT = 'customer-sort-options';
const FILTER = 'customer-options';

beforeEach(async () => {
  await KeyValueStorage.deleteItem(SORT);
  await KeyValueStorage.deleteItem(FILTER);
});

test('without settings the query stays as it is, and the order is stored', async () => {
  expect(await withStoredOptions(activeQueryParams)).toBe(activeQueryParams);
  expect(await KeyValueStorage.getItem(SORT)).toBe('Alphabetical Ascending');
});

test('words that the cloud no longer knows are left out of a stored filter', async () => {
  await KeyValueStorage.setItem(FILTER, '["Critical","Broken",7]');
  expect((await withStoredOptions(activeQueryParams)).filter).toEqual(['Critical']);
});

test.each([
  ['Alphabetical Descending', '[]', { sortBy: 'name', orderBy: 'DESC' }],
  ['Status Ascending', '["MyAssignedCustomers","Critical"]', { sortBy: 'status', orderBy: 'ASC' }],
  ['Status Descending', '["Critical","MyAssignedCustomers"]', { sortBy: 'status', orderBy: 'DESC' }],
  ['By shoe size', 'null', {}],
  ['By shoe size', '["Crit', {}],
])('the stored order "%s" and filter %s', async (sort, filter, order) => {
  await KeyValueStorage.setItem(SORT, sort);
  await KeyValueStorage.setItem(FILTER, filter);
  const query = await withStoredOptions(activeQueryParams);
  const words = filter.endsWith(']') ? JSON.parse(filter) : [];
  expect(query).toEqual({ ...activeQueryParams, ...order, filter: words });
  expect(activeListTitle(query)).toBe(words.length ? 'View My customers' : 'Active Customers');
  expect(await withStoredOptions(query)).toBe(query);
});
