import { LocationFilters } from '@/utils/common';

/** The word of the display filter that lets a status pass. */
const filterWords: Readonly<Record<string, string>> = {
  ...LocationFilters,
  needsAttention: 'NeedsAttention',
};
const statusWords = new Set(Object.values(filterWords));

export const defaultFilter: readonly string[] = Object.values(LocationFilters);

/** A filter without any status word, such as "only my customers", lets every status pass. */
export function passesFilter(filter: readonly unknown[], status: string): boolean {
  const isLimited = filter.some((word) => statusWords.has(word as string));
  return !isLimited || (Object.hasOwn(filterWords, status) && filter.includes(filterWords[status]));
}

/** The worst comes first: a group of locations shows the worst status in it. */
const bySeverity = [
  'critical',
  'needsAttention',
  'minor',
  'reminder',
  'offline',
  'no access',
  'no_access',
  'online',
];

const rankOf = (status: string) =>
  bySeverity.includes(status) ? bySeverity.indexOf(status) : bySeverity.length;

export const worstOf = (statuses: readonly string[]): string =>
  statuses.reduce((worst, each) => (rankOf(each) < rankOf(worst) ? each : worst));
