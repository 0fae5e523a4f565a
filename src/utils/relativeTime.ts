const units = [
  { name: 'year', seconds: 365 * 86400 },
  { name: 'month', seconds: 30 * 86400 },
  { name: 'day', seconds: 86400 },
  { name: 'hour', seconds: 3600 },
  { name: 'minute', seconds: 60 },
  { name: 'second', seconds: 1 },
];

/** A distance in time in English words: "3 minutes ago" for -180 seconds, "in 2 days" for 172800. */
export function relativeTime(seconds: number): string {
  const distance = Math.abs(seconds);
  const unit = units.find((candidate) => distance >= candidate.seconds);
  if (!unit) return 'now';
  const count = Math.floor(distance / unit.seconds);
  const phrase = `${count} ${unit.name}${count === 1 ? '' : 's'}`;
  return seconds < 0 ? `${phrase} ago` : `in ${phrase}`;
}
