import { at, box, disc, line, outlined, solid, type Art, type Picture, type Tone } from './art';

const icon = (...art: Art): Picture => ({ width: 24, height: 24, art });
const filled = (d: string): Art[number] => outlined(d, 'tint', 'tint');

/** A sign in a solid shape, as a status is shown. */
const sign = (shape: string, mark: string, shapeTone: Tone, markTone: Tone): Picture =>
  icon(outlined(shape, shapeTone, shapeTone), line(mark, markTone));

const gear = (): string => {
  const teeth = 8;
  const step = Math.PI / teeth;
  const points = Array.from({ length: teeth * 4 }, (_, index) => {
    const angle = (Math.floor(index / 2) + (index % 2 ? 0.24 : -0.24)) * step;
    const radius = Math.floor(index / 2) % 2 ? 7.2 : 10;
    return `${(12 + radius * Math.sin(angle)).toFixed(2)} ${(12 - radius * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${points.join('L')}z`;
};

const tiles = [box(3, 3, 7, 9, 1), box(14, 3, 7, 5, 1), box(14, 12, 7, 9, 1), box(3, 16, 7, 5, 1)].join('');
const person = disc(9, 7.5, 4) + 'M2 20.5c0-3.7 3-6 7-6s7 2.3 7 6z';
const secondPerson = 'M16 3.8a4 4 0 0 1 0 7.4M18.6 15c2.1.9 3.4 2.8 3.4 5.5';
const pin = 'M12 22C7.3 17.8 4.5 14 4.5 10a7.5 7.5 0 0 1 15 0c0 4-2.8 7.8-7.5 12z';
const wrench = 'M-1.9-11.6v4.4h3.8v-4.4a5 5 0 0 1 .3 9.1V9a2.2 2.2 0 0 1-4.4 0V-2.5a5 5 0 0 1 .3-9.1z';
const ring = disc(12, 12, 9);
const exclamation = 'M12 7.5v5M12 16.4v.1';
const tick = 'M7.5 12.3l3.1 3.1 5.9-6.2';
const bell = 'M5.5 16.5C6.4 15.2 7 13.5 7 10a5 5 0 0 1 10 0c0 3.5.6 5.2 1.5 6.5z';
const clapper = 'M10 20a2.2 2.2 0 0 0 4 0';
const question = 'M9.3 9.3a2.8 2.8 0 1 1 4 2.7c-.9.5-1.3 1-1.3 1.9M12 17v.1';
const envelope = [line(box(2.5, 5, 19, 14, 2)), line('M3.5 7.2 12 13l8.5-5.8')];

const wifiWaves = [
  'M9.3 16.3a4 4 0 0 1 5.4 0',
  'M6 12.8a8.8 8.8 0 0 1 12 0',
  'M2.7 9.3a13.5 13.5 0 0 1 18.6 0',
];
export const wifi = (tone: Tone, weight?: number): Art => [
  line([...wifiWaves, 'M12 20v.1'].join(''), tone, weight),
];

const padlockIn = (body: Tone, keyhole: Tone): Art => [
  outlined(box(6, 11, 12, 9, 1.5), body, body),
  line('M8.5 11V7.5a3.5 3.5 0 0 1 7 0V11', body),
  line('M12 14.5v2', keyhole),
];

export const icons = {
  dashboard: icon(line(tiles)),
  dashboardActive: icon(filled(tiles)),
  customers: icon(line(person), line(secondPerson)),
  customersActive: icon(filled(person), line(secondPerson)),
  locations: icon(line(pin), line(disc(12, 10, 2.5))),
  locationsActive: icon(line(pin), solid(pin + disc(12, 10, 3))),
  tools: icon(at(12.2, 11.8, [line(wrench)], 1, 45)),
  toolsActive: icon(at(12.2, 11.8, [filled(wrench)], 1, 45)),
  settings: icon(line(gear()), line(disc(12, 12, 3))),
  settingsActive: icon(line(gear()), solid(gear() + disc(12, 12, 3.5))),

  needsAttention: sign('M12 2.5 21.5 12 12 21.5 2.5 12z', exclamation, 'tint', 'ink'),
  minorError: sign(disc(12, 12, 10.5), 'M12 7v5.5M12 16.9v.1', 'tint', 'ink'),
  reminder: icon(filled(bell), line(clapper), line('M12 3v1')),
  noAccess: icon(at(4.3, 3.7, padlockIn('paper', 'tint'), 0.64)),
  padlock: icon(...padlockIn('tint', 'paper')),
  wifiOff: icon(...wifi('tint'), line('M4 3l16 18')),
  statusCheck: sign(ring, tick, 'good', 'paper'),
  noRemoteAccess: icon(outlined(ring, 'warn', 'warn'), at(5.1, 4.6, padlockIn('ink', 'warn'), 0.57)),
  offlineCheck: sign(ring, 'M8.5 8.5l7 7M15.5 8.5l-7 7', 'tint', 'paper'),
  // Banners give them the colour that they lie on: the outlines keep them visible.
  attention: icon(outlined('M12 3.2 22 20.5H2z', 'tint', 'ink'), line('M12 10v4.5M12 17.4v.1', 'ink')),
  information: icon(outlined(ring, 'tint', 'ink'), line('M12 11.5v5M12 7.6v.1', 'ink')),

  plus: icon(line('M12 4v16M4 12h16')),
  search: icon(line(disc(10.5, 10.5, 7)), line('M15.6 15.6 21 21')),
  shrink: icon(line('M20.5 3.5 14 10M14 4.5V10h5.5M3.5 20.5 10 14M10 19.5V14H4.5')),
  expand: icon(line('M14 10l6.5-6.5M15 3.5h5.5V9M10 14l-6.5 6.5M9 20.5H3.5V15')),
  calendar: icon(
    line(box(3, 5, 18, 16, 2)),
    line('M3 10h18M8 2.5V6M16 2.5V6M8 14.5v.1M12 14.5v.1M16 14.5v.1'),
  ),
  arrowLeft: icon(line('M20 12H4M10.5 5.5 4 12l6.5 6.5')),
  arrowRight: icon(line('M4 12h16M13.5 5.5 20 12l-6.5 6.5')),
  check: icon(line('M4 12.5 9.5 18 20 6.5')),
  checkCircle: icon(line(ring), line(tick)),
  chevronLeft: icon(line('M15.5 4.5 8 12l7.5 7.5')),
  chevronRight: icon(line('M8.5 4.5 16 12l-7.5 7.5')),
  chevronUp: icon(line('M4.5 15.5 12 8l7.5 7.5')),
  chevronDown: icon(line('M4.5 8.5 12 16l7.5-7.5')),
  remove: icon(line(ring), line('M8 12h8')),
  close: icon(line('M5 5l14 14M19 5 5 19')),
  whatsNew: icon(
    line('M10 5c.8 4.7 2.3 6.2 7 7-4.7.8-6.2 2.3-7 7-.8-4.7-2.3-6.2-7-7 4.7-.8 6.2-2.3 7-7z'),
    line('M18.5 2.5v5M16 5h5M19 17.5v3M17.5 19h3'),
  ),
  help: icon(line(ring), line(question)),

  phone: icon(
    line(
      'M8.2 3.5 5.5 4C4.2 4.3 3.4 5.4 3.6 6.7 4.8 14.2 9.8 19.2 17.3 20.4c1.3.2 2.4-.6 2.7-1.9l.5-2.7-4.7-2.3-2 2.2c-2.3-1.1-4.4-3.2-5.5-5.5l2.2-2z',
    ),
  ),
  message: icon(
    line(
      'M4 4h16a1.5 1.5 0 0 1 1.5 1.5V15a1.5 1.5 0 0 1-1.5 1.5h-9L6 21v-4.5H4A1.5 1.5 0 0 1 2.5 15V5.5A1.5 1.5 0 0 1 4 4z',
    ),
    line('M7.5 10.3v.1M12 10.3v.1M16.5 10.3v.1'),
  ),
  email: icon(...envelope),
  profile: icon(
    line(ring),
    line(disc(12, 9.8, 2.8)),
    line('M6.5 18.5c.8-2.5 2.9-3.8 5.5-3.8s4.7 1.3 5.5 3.8'),
  ),
  refresh: icon(line('M20 11.5a8 8 0 1 0-2.2 6M20.5 5v6.5H14')),
  dragHandle: icon(line('M4 8h16M4 12h16M4 16h16')),
  news: icon(
    line(
      'M17.5 20H5a2 2 0 0 1-2-2V5.5A1.5 1.5 0 0 1 4.5 4H16a1.5 1.5 0 0 1 1.5 1.5V18a2 2 0 0 0 4 0V9h-4M6.5 8H14M6.5 12H14M6.5 16H11',
    ),
  ),
  home: icon(line('M3 11.5 12 4l9 7.5M5.5 9.8V20h13V9.8M10 20v-5.5h4V20')),
} satisfies Record<string, Picture>;
