import { disc, line, solid, type Shape } from './art';

const plus = line('M12 4v16M4 12h16');
const check = line('M20 6 9 17l-5-5');
const cross = line('M18 6 6 18M6 6l12 12');
const dots = line('M5 12h.01M12 12h.01M19 12h.01', 'tint', 4);
const alertTriangle = line(
  'M10.29 3.86 1.82 18a2 2 0 0 0 1.71 3h16.94a2 2 0 0 0 1.71-3L13.71 3.86a2 2 0 0 0-3.42 0M12 9v4m0 4h.01',
);

/** The icons of controls and rows: one shape each, 24 by 24. Many are of an open set: see symbols.LICENSE. */
export const symbols = {
  add: plus,
  'alert-circle': line('M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20m0 6v4m0 4h.01'),
  'alert-triangle': alertTriangle,
  calendar: line(
    'M5 4h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2m11-2v4M8 2v4m-5 4h18',
  ),
  'camera-off': line(
    'm1 1 22 22m-2-2H3a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h3m3-3h6l2 3h4a2 2 0 0 1 2 2v9.34m-7.72-2.06a4 4 0 1 1-5.56-5.56',
  ),
  check,
  'check-circle': line('M22 11.08V12a10 10 0 1 1-5.93-9.14M22 4 12 14.01l-3-3'),
  checkmark: check,
  'checkmark-circle': solid(
    disc(12, 12, 11.5) +
      'M6.22 13.08l3.5 3.5a1.1 1.1 0 0 0 1.6-.04l6.6-7.3a1.1 1.1 0 0 0-1.64-1.48l-5.82 6.44-2.68-2.68a1.1 1.1 0 0 0-1.56 1.56',
  ),
  'chevron-down': line('m6 9 6 6 6-6'),
  'chevron-left': line('m15 18-6-6 6-6'),
  'chevron-right': line('m9 18 6-6-6-6'),
  'chevron-thin-down': line('m3.6 8 8.4 8.4L20.4 8'),
  'chevron-thin-left': line('m16 3.6-8.4 8.4 8.4 8.4'),
  'chevron-thin-right': line('m8 3.6 8.4 8.4L8 20.4'),
  'chevron-thin-up': line('m3.6 16 8.4-8.4 8.4 8.4'),
  circle: line('M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20'),
  close: cross,
  'eye-off-outline': line(
    'M17.94 17.94A10.07 10.07 0 0 1 12 20c-7 0-11-8-11-8a18.45 18.45 0 0 1 5.06-5.94M9.9 4.24A9.12 9.12 0 0 1 12 4c7 0 11 8 11 8a18.5 18.5 0 0 1-2.16 3.19m-6.72-1.07a3 3 0 1 1-4.24-4.24M1 1l22 22',
  ),
  'eye-outline': line('M1 12s4-8 11-8 11 8 11 8-4 8-11 8-11-8-11-8m11-3a3 3 0 1 0 0 6 3 3 0 1 0 0-6'),
  inbox: line(
    'M22 12h-6l-2 3h-4l-2-3H2m3.45-6.89L2 12v6a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-6l-3.45-6.89A2 2 0 0 0 16.76 4H7.24a2 2 0 0 0-1.79 1.11',
  ),
  'ios-checkmark-outline': check,
  'lock-closed-outline': line(
    'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2m2 0V7a5 5 0 0 1 10 0v4',
  ),
  'map-pin': line('M21 10c0 7-9 13-9 13s-9-6-9-13a9 9 0 0 1 18 0m-9-3a3 3 0 1 0 0 6 3 3 0 1 0 0-6'),
  menu: line('M3 12h18M3 6h18M3 18h18'),
  'minus-circle': line('M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20M8 12h8'),
  'more-horizontal': dots,
  'move-h-a': dots,
  navigation: line('m3 11 19-9-9 19-2-8z'),
  plus: plus,
  'plus-circle': line('M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20m0 6v8m-4-4h8'),
  'refresh-cw': line(
    'M23 4v6h-6M1 20v-6h6M3.51 9a9 9 0 0 1 14.85-3.36L23 10M1 14l4.64 4.36A9 9 0 0 0 20.49 15',
  ),
  scan: line('M3 8V5a2 2 0 0 1 2-2h3m8 0h3a2 2 0 0 1 2 2v3m0 8v3a2 2 0 0 1-2 2h-3m-8 0H5a2 2 0 0 1-2-2v-3'),
  search: line('M11 3a8 8 0 1 0 0 16 8 8 0 1 0 0-16m10 18-4.35-4.35'),
  warning: solid(
    'M9.43 3.35a3 3 0 0 1 5.14 0l8.47 14.11A3 3 0 0 1 20.47 22H3.53a3 3 0 0 1-2.57-4.54zM10.9 9v4.5a1.1 1.1 0 0 0 2.2 0V9a1.1 1.1 0 0 0-2.2 0m-.1 8.5a1.2 1.2 0 0 0 2.4 0 1.2 1.2 0 0 0-2.4 0',
  ),
  'warning-outline': alertTriangle,
  'wifi-off': line(
    'm1 1 22 22m-6.28-11.94A11 11 0 0 1 19 12.55m-14 0a11 11 0 0 1 5.17-2.39m.54-5.11A16 16 0 0 1 22.58 9M1.42 9a16 16 0 0 1 4.7-2.88m2.41 9.99a6 6 0 0 1 6.95 0M12 20h.01',
  ),
  x: cross,
  'x-circle': line('M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20m3 7-6 6m0-6 6 6'),
} satisfies Record<string, Shape>;

export type SymbolName = keyof typeof symbols;
