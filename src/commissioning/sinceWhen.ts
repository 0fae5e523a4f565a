import { formatDateToTime } from '@/utils/common';

/** How long something has been awaited: "Since 3:42 PM". */
export const sinceWhen = (time: number): string => `Since ${formatDateToTime(time)}`;
