import { relativeTime } from './relativeTime';

test.each([
  [0.4, 'now'],
  [-1, '1 second ago'],
  [-59.9, '59 seconds ago'],
  [-90, '1 minute ago'],
  [-7200, '2 hours ago'],
  [90_000, 'in 1 day'],
  [-45 * 86400, '1 month ago'],
  [800 * 86400, 'in 2 years'],
])('%d seconds are "%s"', (seconds, phrase) => expect(relativeTime(seconds)).toBe(phrase));
