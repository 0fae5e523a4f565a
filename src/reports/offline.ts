import type { EntityStatus } from '@/store/records';

/** The cloud's statuses "offline" and "no access". */
const unreachable = [2, 6];

/** Whether a thermostat or an equipment has nothing to tell in a report. */
export const isOffline = ({ status }: { status?: EntityStatus | null }): boolean =>
  unreachable.includes(Number(status?.id));
