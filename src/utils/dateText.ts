import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { cloudDate } from './cloudDate';

/** A moment that the cloud tells, in local time; nothing for a record that has none yet. */
export function dateText(moment: Parameters<typeof cloudDate>[0], pattern: string): string {
  const date = cloudDate(moment);
  return isValid(date) ? format(date, pattern) : '';
}
