import { at, box, disc, line, outlined, solid, type Art, type Tone } from './art';
import { display } from './display';
import { wifi } from './icons';

/** The things that pictures are put together from, each drawn from its own left upper corner. */

/** 90 by 70: a heat pump or air conditioner, as it stands outside. */
export const outdoorUnit: Art = [
  line('M16 63v5M74 63v5', 'ink'),
  outlined(box(1, 1, 88, 61, 5)),
  outlined(disc(34, 31.5, 23), 'mist'),
  ...[0, 120, 240].map((turn) =>
    at(34, 31.5, [outlined('M0-4c-6-5-5-13 3-15 6 1 6 9 2 15z', 'accent')], 1, turn),
  ),
  outlined(disc(34, 31.5, 4)),
  line('M68 14h12M68 22h12M68 30h12M68 38h12M68 46h12', 'shade'),
];

/** 50 by 96: a furnace or air handler, upright: coil above, blower below. */
export const indoorUnit: Art = [
  outlined(box(1, 1, 48, 94, 4)),
  line('M1 48h48', 'ink'),
  line('M14 37 25 13l11 24', 'accent', 5),
  line('M9 42.5h32', 'ink'),
  outlined(disc(25, 71.5, 14), 'mist'),
  line(disc(25, 71.5, 5), 'ink'),
];

/** 60 by 112: a phone; `screen` is drawn on its 52 by 96 display. */
export const phone = (screen: Art): Art => [
  outlined(box(1, 1, 58, 110, 9), 'ink'),
  solid(box(4, 8, 52, 96, 3), 'paper'),
  line('M26 4.5h8', 'shade', 1.5),
  at(4, 8, screen),
];

export const networkList: Art = [0, 1, 2].flatMap((row): Art => {
  const chosen = row === 1;
  const y = 12 + row * 16;
  return [
    ...(chosen ? [outlined(box(2, y - 7, 48, 14, 3), 'pale', 'accent')] : []),
    line(`M7 ${y}h${chosen ? 26 : 18 + row * 2}`, chosen ? 'ink' : 'shade', 3),
    at(39, y - 4.5, wifi(chosen ? 'accent' : 'shade'), 0.36),
  ];
});

export const profileSheet: Art = [0, 1, 2, 3, 4].flatMap((row): Art => {
  const y = 16 + row * 16;
  const value = [24, 14, 32, 20, 28][row];
  return [line(`M8 ${y}h36`, 'shade', 3), line(`M8 ${y}h${value}`, 'accent', 3)];
});

export const checklist: Art = [0, 1, 2, 3].flatMap((row): Art => {
  const y = 18 + row * 20;
  return [line(`M7 ${y}l3.5 3.5 6-7`, 'good', 3), line(`M24 ${y}h20`, 'shade', 3)];
});

/** 96 by 64: the thermostats by model. */
const screenOf = (tone: Tone): Art => [outlined(box(2, 3, 92, 58, 7)), solid(box(8, 9, 80, 46, 3), tone)];
export const thermostats = {
  plus: [
    ...screenOf('ink'),
    display('72', 20, 21, 22, 'paper', 3),
    line(disc(53.5, 22.5, 1.8), 'paper', 1.5),
    line('M62 20h17M62 32h17M62 44h17', 'lit', 3),
  ],
  touch: [
    outlined(box(18, 2, 60, 60, 9)),
    solid(box(24, 8, 48, 48, 5), 'ink'),
    line('M35.5 44.5a17.5 17.5 0 1 1 25 0', 'lit', 3),
    display('72', 40, 25, 14, 'paper', 2.5),
  ],
  lite: [
    outlined(box(2, 3, 92, 58, 7)),
    outlined(box(11, 10, 74, 28, 3), 'mist'),
    display('72', 22, 16, 16, 'ink', 2.5),
    at(56, 13, wifi('accent'), 0.9),
    line('M16 50h9M36 50h9M56.5 48l4 4 4-4M75 52l4-4 4 4', 'ink'),
  ],
  smart: [
    outlined(disc(48, 32, 30)),
    solid(disc(48, 32, 23), 'ink'),
    line('M36.7 43.3a16 16 0 1 1 22.6 0', 'lit', 3),
    display('72', 40.5, 26, 12, 'paper', 2.5),
  ],
} satisfies Record<string, Art>;

/** 48 by 34. */
export const cloud: Art = [
  outlined('M12 32.5a10.5 10.5 0 0 1-1-21A14 14 0 0 1 37.5 13.5 9.7 9.7 0 0 1 37 32.5z', 'pale'),
];

/** 150 by 110: a house in section, its floor at the bottom. */
export const house = (inside: Tone): Art => [
  solid('M14 46 75 6l61 40v62H14z', inside),
  line('M3 53 75 6l72 47M14 47v61h122V47', 'ink'),
];

export const barcode = (height: number): Art => [
  line(`M1 0v${height}M8 0v${height}M18 0v${height}M29 0v${height}M39 0v${height}M46 0v${height}`, 'ink', 2),
  line(`M13 0v${height}M23.5 0v${height}M34.5 0v${height}`, 'ink', 3.5),
];

/** 36 by 36: a code as a thermostat shows it. */
export const squareCode: Art = [
  line([box(2, 2, 10, 10), box(24, 2, 10, 10), box(2, 24, 10, 10)].join(''), 'ink', 3),
  solid([box(5.5, 5.5, 3, 3), box(27.5, 5.5, 3, 3), box(5.5, 27.5, 3, 3)].join(''), 'ink'),
  line('M18 2v4M18 12v6h-6M2 18h4M24 18h4v4M34 18v6M18 24v10M24 28v6h4M34 31v3', 'ink', 3),
];

/** 40 by 44: head and shoulders. */
export const person = (fill: Tone): Art => [
  outlined('M2 42.5c0-12 7.5-18 18-18s18 6 18 18z', fill),
  outlined(disc(20, 12, 10)),
];

/** The same with a hard hat. */
export const technician = (fill: Tone): Art => [
  ...person(fill),
  outlined('M9 10.5a11 11 0 0 1 22 0z', 'warn'),
  line('M6 10.5h28', 'ink'),
];

/** 44 by 30. */
export const envelope: Art = [outlined(box(1, 1, 42, 28, 3)), line('M3 4l19 14L41 4', 'ink')];

/** 32 across: the sign that a thing is in order. */
export const done: Art = [
  outlined(disc(16, 16, 14), 'good', 'paper'),
  line('M9.5 16.5l4.5 4.5 8.5-9', 'paper', 3),
];

/** 48 by 48: an H whose bar is a breath of air. */
const halvernMark: Art = [line('M8 6v36M40 6v36M8 26c10-9 22 7 32-4', 'ink', 1.5)];

const fan: Art = [0, 120, 240].map((turn) => at(0, 0, [line('M0-1.5c-2.5-3-1.5-6 2-6.5', 'paper')], 1, turn));
const buttons = { fan: 38, mode: 79, cooler: 121, warmer: 162 };
type Button = keyof typeof buttons;

/** 200 by 140: the thermostat with buttons, as large as its instructions need. */
export const buttonThermostat = (screen: Art, ...pressed: Button[]): Art => [
  outlined(box(1, 1, 198, 138, 12)),
  outlined(box(16, 14, 168, 66, 5), 'mist'),
  ...screen,
  ...Object.entries(buttons).flatMap(([name, x]): Art => {
    const isPressed = pressed.includes(name as Button);
    return [
      outlined(box(x - 15, 91, 30, 26, 6), isPressed ? 'accent' : 'ink', isPressed ? 'accent' : 'ink'),
      ...(isPressed ? [line(box(x - 19, 87, 38, 34, 9), 'accent')] : []),
    ];
  }),
  at(buttons.fan, 104, fan),
  at(93, 121, halvernMark, 0.3),
  line('M73 101h12M73 107h12M115.5 101.5l5.5 5.5 5.5-5.5M156.5 106.5l5.5-5.5 5.5 5.5', 'paper'),
];
