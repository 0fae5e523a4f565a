/** @jsxImportSource preact */

/** Lines on a field of 24 by 24. */
const drawings = {
  heat: 'M12 3c1 4 5 5.5 5 10a5 5 0 0 1-10 0c0-2 1-3 2-4 .3 1.5 1 2 1.5 2C11.5 8 10.5 6 12 3Z',
  cool: 'M12 3v18M4.2 7.5l15.6 9M19.8 7.5l-15.6 9M9.5 4.5 12 7l2.5-2.5M9.5 19.5 12 17l2.5 2.5',
  auto: 'M4 9h13l-3.5-3.5M20 15H7l3.5 3.5',
  off: 'M12 3v8M7 6.5a8 8 0 1 0 10 0',
  emergency: 'M13 3 5 14h6l-1 7 8-11h-6l1-7Z',
  fan: 'M12 12c-3-2-3.5-8 0-8s3 5 0 8Zm0 0c3-2 8.5.7 7 3.5S13 15.5 12 12Zm0 0c0 3.6-5 7-6.8 4S9 11 12 12Z',
  schedule: 'M12 7v5l3.5 2M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18Z',
  away: 'M4 11.5 12 4l8 7.5M6.5 10v10h11V10M10 20v-5.5h4V20',
  humidity: 'M12 3.5c3 3.8 5.5 6.8 5.5 10.2a5.5 5.5 0 0 1-11 0C6.5 10.3 9 7.3 12 3.5Z',
  minus: 'M5 12h14',
  plus: 'M5 12h14M12 5v14',
  next: 'm9 5 7 7-7 7',
  check: 'm5 12.5 4.5 4.5L19 7.5',
  close: 'M6 6l12 12M18 6 6 18',
};

export type IconName = keyof typeof drawings;

export const Icon = ({ name }: { name: IconName }) => (
  <svg class="icon" viewBox="0 0 24 24" aria-hidden="true">
    <path d={drawings[name]} />
  </svg>
);
