import { at, box, disc, line, outlined, solid, type Art, type Picture } from './art';
import { display } from './display';
import { wifi } from './icons';
import {
  barcode,
  cloud,
  done,
  envelope,
  house,
  indoorUnit,
  outdoorUnit,
  person,
  phone,
  press,
  squareCode,
  thermostats,
} from './parts';

const picture = (width: number, height: number, ...art: Art): Picture => ({ width, height, art });
const model = (art: Art) => picture(96, 64, ...art);
/** A slide of a carousel. */
const slide = (...art: Art) => picture(320, 180, ...art);
/** A slide of the what's-new pages. */
const wide = (...art: Art) => picture(360, 184, solid(box(0, 0, 360, 184, 12), 'mist'), ...art);

const dots = (d: string): Art[number] => line(d, 'accent', 3);
const rows = (count: number): Art =>
  Array.from({ length: count }, (_, row) => line(`M8 ${16 + row * 14}h36`, 'shade', 3));

/** 200 by 130: the thermostat with buttons, as large as its instructions need. */
const buttonThermostat = (screen: Art, pressed: Art = []): Art => [
  outlined(box(1, 1, 198, 128, 12)),
  outlined(box(16, 14, 168, 66, 5), 'mist'),
  ...screen,
  ...[38, 79, 121, 162].map((x) => outlined(box(x - 14, 92, 28, 24, 6))),
  line('M73 101h12M73 107h12M115.5 101.5l5.5 5.5 5.5-5.5M156.5 106.5l5.5-5.5 5.5 5.5', 'ink'),
  ...[0, 120, 240].map((turn) => at(38, 104, [line('M0-1.5c-2.5-3-1.5-6 2-6.5', 'ink')], 1, turn)),
  ...pressed,
];
const modeAndCooler = [...press(79, 104), ...press(121, 104)];
const advanced = (screen: Art, pressed?: Art) => slide(at(60, 25, buttonThermostat(screen, pressed)));

/** 120 by 120: the indoor unit in its place, with the way that the air takes. */
const orientation = (turn: number) =>
  picture(
    120,
    120,
    at(
      60,
      60,
      [
        at(-19, -36, indoorUnit, 0.75),
        line('M0-40v-15M-6.5-49 0-55.5l6.5 6.5', 'accent', 3),
        line('M0 55V40', 'shade', 3),
      ],
      1,
      turn,
    ),
  );

export const scenes = {
  axoPlus: model(thermostats.plus),
  axoTouch: model(thermostats.touch),
  axoLite: model(thermostats.lite),
  orvikSmart: model(thermostats.smart),

  connectToThermostat: slide(
    at(52, 34, phone([at(14, 34, wifi('accent')), line('M14 72h24', 'shade', 3)])),
    dots('M134 90h.1M148 90h.1M162 90h.1'),
    at(184, 58, thermostats.plus),
  ),
  selectEquipment: slide(
    at(56, 40, indoorUnit),
    at(130, 66, outdoorUnit),
    at(92, 26, done),
    at(206, 50, done),
  ),
  applyProfile: slide(
    at(52, 34, phone([...rows(5), line('M8 16h22M8 44h28M8 72h18', 'accent', 3)])),
    line('M130 90h34M154 80l10 10-10 10', 'accent', 3),
    at(184, 58, thermostats.plus),
    at(264, 42, done),
  ),
  connectToCloud: slide(
    at(40, 58, thermostats.plus),
    dots('M152 90h.1M166 90h.1M180 90h.1'),
    at(200, 58, cloud(), 1.7),
    at(226, 74, wifi('accent'), 1.2),
  ),
  phoneWifiSettings: slide(
    at(
      130,
      6,
      phone([
        ...[0, 1, 2, 3].flatMap((row): Art => [
          line(`M6 ${18 + row * 21}h${row === 1 ? 24 : 18 + row * 3}`, row === 1 ? 'ink' : 'shade', 3),
          at(36, 10 + row * 21, wifi(row === 1 ? 'accent' : 'shade'), 0.6),
        ]),
        line(box(2, 28, 48, 21, 4), 'accent'),
      ]),
      1.5,
    ),
  ),

  lineLength: slide(
    at(20, 34, house, 1.24),
    at(62, 88, indoorUnit, 0.82),
    at(222, 108, outdoorUnit, 0.9),
    line('M20 168h280', 'ink'),
    line('M104 106h30v-14h76v42h12', 'accent', 3),
    line('M134 80v-6M210 80v-6M134 77h76', 'ink'),
  ),
  refrigerantTank: slide(
    outlined('M128 62c0-14 12-20 32-20s32 6 32 20v84c0 5-3 8-8 8h-48c-5 0-8-3-8-8z', 'pale'),
    outlined('M140 44v-20h40v20'),
    outlined(box(152, 26, 16, 16, 2), 'accent'),
    line('M146 20h28M160 20v6', 'ink', 3),
    outlined('M160 78c9 11 14 18 14 25a14 14 0 0 1-28 0c0-7 5-14 14-25z', 'accent'),
    outlined(box(106, 156, 108, 16, 4)),
    line('M150 164h20', 'ink'),
  ),
  serviceValve: slide(
    outlined(box(30, 14, 150, 152, 8)),
    line('M48 34h60M48 46h60M48 58h60M48 70h60', 'shade'),
    outlined(box(116, 84, 46, 70, 5), 'mist'),
    line('M146 102h92v64M146 136h52v30', 'accent', 5),
    ...[102, 136].flatMap((y): Art => [outlined(disc(146, y, 10), 'warn'), line(`M141 ${y}h10`, 'ink')]),
    at(214, 32, done, 1.3),
  ),
  upflow: orientation(0),
  downflow: orientation(180),
  horizontalLeft: orientation(-90),
  horizontalRight: orientation(90),

  scanBox: picture(
    320,
    140,
    outlined(box(40, 40, 120, 92, 4), 'pale'),
    outlined('M40 44 54 16h92l14 28z'),
    line('M100 16v28', 'ink'),
    outlined(box(66, 66, 68, 44, 3)),
    at(76, 74, barcode(28)),
    line('M166 88h30', 'accent', 3),
    at(208, 14, phone([at(3, 34, barcode(24)), line('M2 46h48', 'bad')])),
  ),
  barcodeOnThermostat: picture(160, 110, at(8, 16, thermostats.plus, 1.5)),
  barcodeScreen: picture(
    160,
    110,
    outlined(box(8, 16, 144, 88, 10)),
    outlined(box(18, 26, 124, 68, 4), 'mist'),
    at(54, 33, squareCode, 1.5),
  ),

  advancedHoldButtons: advanced([display('OFF', 70, 34, 26, 'ink', 3)], modeAndCooler),
  advancedAllIcons: advanced(
    [
      display('888', 28, 30, 26, 'ink', 3),
      at(100, 20, wifi('ink'), 1),
      line('M136 24v16M129 28l14 8M143 28l-14 8', 'cool'),
      line('M164 42c-6-2-7-8-2-12 1 3 2 3 3 0 1-2 1-3 0-6 7 4 10 15-1 18z', 'warm'),
      line('M100 66h72', 'accent', 3),
    ],
    press(79, 104),
  ),
  advancedThermostatId: advanced(
    [display('STAT ID', 26, 24, 14, 'ink', 2), display('QRX-100', 26, 50, 20, 'ink', 2.5)],
    press(79, 104),
  ),
  advancedExit: advanced(
    [display('72', 34, 30, 34, 'ink', 3.5), at(130, 26, wifi('accent'), 1.5)],
    modeAndCooler,
  ),

  ownerInvitations: wide(
    at(50, 52, person('accent'), 1.9),
    line('M146 92h50M184 80l12 12-12 12', 'accent', 3),
    at(150, 34, envelope),
    at(208, 46, house, 0.85),
    at(254, 94, person('pale'), 0.9),
  ),
  installProgramme: wide(
    at(40, 60, outdoorUnit, 1.2),
    at(
      160,
      36,
      phone([
        ...[0, 1, 2, 3].flatMap((row): Art => [
          line(`M6 ${20 + row * 18}l4 4 7-8`, 'good', 2.5),
          line(`M24 ${20 + row * 18}h20`, 'shade', 3),
        ]),
      ]),
      1.05,
    ),
    at(240, 58, thermostats.plus),
  ),
  chargeMonitoring: wide(
    at(34, 60, outdoorUnit, 1.2),
    outlined(disc(246, 92, 62)),
    line('M206 118a47 47 0 0 1 8-59', 'cool', 6),
    line('M224 51a47 47 0 0 1 44 0', 'good', 6),
    line('M278 59a47 47 0 0 1 8 59', 'warm', 6),
    line('M246 92l14-28', 'ink', 3),
    outlined(disc(246, 92, 6), 'ink'),
  ),
  careApp: picture(
    64,
    64,
    solid(box(2, 2, 60, 60, 14), 'accent'),
    outlined('M32 49C20 40 14 34 14 26a9 9 0 0 1 18-2 9 9 0 0 1 18 2c0 8-6 14-18 23z', 'paper', 'paper'),
  ),
} satisfies Record<string, Picture>;
