import { format } from 'date-fns/format';

/** How long something has been awaited: "Since 3:42 PM". */
export const sinceWhen = (time: number): string => `Since ${format(time, 'h:mm a')}`;
