import type { LocationRecord } from '@/store/records';
import { setLocationStatus } from './merges';

const status = (name: string) => ({ id: 1, name, priority: 1 });
const home = { id: 'home', status: status('offline') } as LocationRecord;

test.each([
  // A filter without a status word must not empty the map push by push.
  [[], 'online', true],
  [['MyAssignedCustomers'], 'needsAttention', true],
  [['Critical', 'NoAccess'], 'no access', true],
  [['Critical', 'NeedsAttention'], 'needsAttention', true],
  [['Critical', 'NoAccess'], 'online', false],
  [['Critical'], 'unheard of', false],
])('with the filter %j a location that turns %s is shown: %s', (filter, name, isShown) => {
  const merge = setLocationStatus({ id: 'home', status: status(name) }, filter);
  expect(merge([home]).locations).toEqual(isShown ? [{ ...home, status: status(name) }] : []);
  // Only the cloud knows the rest of a location that comes into view.
  expect(merge([])).toEqual({ locations: [], isDoubtful: isShown });
});
