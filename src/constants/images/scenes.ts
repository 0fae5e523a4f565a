import { at, box, disc, line, outlined, solid, type Art, type Picture } from './art';
import { display } from './display';
import { wifi } from './icons';
import {
  barcode,
  buttonThermostat,
  checklist,
  cloud,
  done,
  envelope,
  house,
  indoorUnit,
  networkList,
  outdoorUnit,
  person,
  phone,
  profileSheet,
  squareCode,
  technician,
  thermostats,
} from './parts';

const picture = (width: number, height: number, ...art: Art): Picture => ({ width, height, art });
const model = (art: Art) => picture(96, 64, ...art);
/** A picture within the text of a screen. */
const scene = (...art: Art) => picture(280, 160, ...art);
/** A picture of the what's-new pages, on its own ground. */
const feature = (...art: Art) => picture(360, 184, solid(box(0, 0, 360, 184, 12), 'mist'), ...art);

const advanced = (screen: Art, ...pressed: Parameters<typeof buttonThermostat>[1][]) =>
  picture(220, 156, at(10, 8, buttonThermostat(screen, ...pressed)));

/** The indoor unit as it is mounted, with the way that the air takes. */
const orientation = (turn: number) =>
  picture(
    120,
    120,
    at(
      60,
      60,
      [
        at(-20, -38.5, indoorUnit, 0.8),
        line('M0-42v-14M-6.5-49.5 0-56l6.5 6.5', 'accent', 3),
        line('M0 56V42', 'shade', 3),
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

  connectToThermostat: scene(
    at(10, 7, phone([at(11, 26, wifi('accent', 3), 1.25), line('M14 68h24', 'shade', 3)]), 1.3),
    line('M100 80h.1M112 80h.1M124 80h.1', 'accent', 4),
    at(138, 36, thermostats.plus, 1.4),
  ),
  selectEquipment: scene(
    at(20, 17, indoorUnit, 1.4),
    at(112, 41, outdoorUnit, 1.6),
    at(70, 2, done),
    at(234, 26, done),
  ),
  applyProfile: scene(
    at(10, 7, phone(profileSheet), 1.3),
    line('M98 80h28M117 71l9 9-9 9', 'accent', 3),
    at(138, 36, thermostats.plus, 1.4),
    at(246, 20, done),
  ),
  connectToCloud: scene(
    at(6, 40, thermostats.plus, 1.25),
    line('M134 80h.1M146 80h.1M158 80h.1', 'accent', 4),
    at(166, 42, cloud, 2.2),
    at(198, 62, wifi('accent', 3), 1.8),
  ),
  phoneWifiSettings: scene(at(62, 8, phone(networkList), 2.6)),

  lineLength: scene(
    at(4, 18, house('mist'), 1.22),
    at(44, 70, indoorUnit, 0.83),
    at(200, 95, outdoorUnit, 0.86),
    line('M2 150h276', 'ink'),
    line('M86 122h114', 'accent', 5),
    line('M86 106h114M86 100v12M200 84v28', 'ink'),
  ),
  refrigerantTank: scene(
    outlined('M108 52c0-13 12-19 32-19s32 6 32 19v77c0 5-3 8-8 8h-48c-5 0-8-3-8-8z', 'mist'),
    outlined('M121 35V17h38v18'),
    outlined(box(133, 19, 14, 15, 2), 'accent'),
    line('M127 12h26M140 12v7', 'ink', 3),
    outlined('M140 66c9 11 14 17 14 24a14 14 0 0 1-28 0c0-7 5-13 14-24z', 'cool'),
    outlined(box(88, 138, 104, 18, 4)),
    display('12', 133, 142.5, 9, 'ink', 1.5),
  ),
  serviceValve: scene(
    outlined(box(20, -10, 120, 150, 8)),
    line('M36 14h58M36 26h58M36 38h58M36 50h58', 'shade'),
    outlined(box(84, 62, 44, 78, 5), 'mist'),
    line('M128 84h104v76', 'ink', 11),
    line('M128 84h104v76', 'accent', 7),
    line('M128 118h60v42', 'ink', 7),
    line('M128 118h60v42', 'warn', 3),
    outlined(box(112, 74, 34, 20, 4), 'warn'),
    outlined(box(114, 110, 30, 16, 4), 'warn'),
    line('M123 79v10M129 79v10M135 79v10M125 114v8M131 114v8', 'ink'),
    at(160, 20, done, 1.2),
  ),
  upflow: orientation(0),
  downflow: orientation(180),
  horizontalLeft: orientation(-90),
  horizontalRight: orientation(90),

  scanBox: picture(
    300,
    136,
    outlined(box(30, 38, 124, 92, 4), 'pale'),
    outlined('M30 42 44 12h96l14 30z'),
    line('M92 12v30', 'ink'),
    outlined(box(56, 62, 72, 46, 3)),
    at(68, 71, barcode(28)),
    line('M168 85h.1M180 85h.1M192 85h.1', 'accent', 4),
    at(206, 6, phone([at(3, 34, barcode(24)), line('M-1 46h54', 'bad')]), 1.1),
  ),
  barcodeOnThermostat: picture(
    160,
    110,
    outlined(box(4, 8, 152, 94, 10)),
    solid(box(13, 17, 134, 76, 4), 'ink'),
    line('M26 32h56M26 78h64', 'shade', 3),
    solid(box(18, 43, 124, 24, 4), 'accent'),
    line('M26 55h70M128 50l5 5-5 5', 'paper', 3),
  ),
  barcodeScreen: picture(
    160,
    110,
    outlined(box(4, 8, 152, 94, 10)),
    solid(box(13, 17, 134, 76, 4), 'mist'),
    at(51, 26, squareCode, 1.6),
  ),

  advancedHoldButtons: advanced([display('OFF', 70, 34, 26, 'ink', 3)], 'mode', 'cooler'),
  advancedAllIcons: advanced(
    [
      display('888', 30, 30, 26, 'ink', 3),
      at(96, 18, wifi('ink')),
      line('M134 22v16M127 26l14 8M141 26l-14 8', 'cool'),
      line('M163 40c-6-2-7-8-2-12 1 3 2 3 3 0 1-2 1-3 0-6 7 4 10 15-1 18z', 'warm'),
      line('M100 56h68M100 66h40', 'ink', 3),
    ],
    'mode',
  ),
  advancedThermostatId: advanced(
    [display('STAT ID', 28, 24, 13, 'ink'), display('QRX-100', 28, 47, 22, 'ink', 2.5)],
    'mode',
  ),
  advancedExit: advanced(
    [display('72', 36, 30, 34, 'ink', 4), at(128, 26, wifi('ink', 3), 1.5)],
    'mode',
    'cooler',
  ),

  ownerInvitations: feature(
    at(24, 52, technician('accent'), 2),
    line('M118 112h54M160 100l12 12-12 12', 'accent', 3),
    at(117, 50, envelope, 1.25),
    at(188, 26, house('paper'), 1.05),
    at(238, 73, person('accent'), 1.5),
  ),
  installProgramme: feature(
    at(16, 54, outdoorUnit, 1.3),
    at(144, 18, phone(checklist), 1.3),
    at(234, 54, thermostats.plus, 1.2),
  ),
  chargeMonitoring: feature(
    at(20, 42, outdoorUnit, 1.5),
    outlined(disc(262, 92, 70)),
    line('M217 120a53 53 0 0 1 9-66', 'cool', 8),
    line('M238 45a53 53 0 0 1 48 0', 'good', 8),
    line('M298 54a53 53 0 0 1 9 66', 'warm', 8),
    line('M262 92l9-34', 'ink', 4),
    outlined(disc(262, 92, 7), 'ink'),
    at(246, 116, done),
  ),
  careApp: picture(
    64,
    64,
    solid(box(2, 2, 60, 60, 14), 'accent'),
    solid('M32 49C20 40 14 34 14 26a9 9 0 0 1 18-2 9 9 0 0 1 18 2c0 8-6 14-18 23z', 'paper'),
  ),
} satisfies Record<string, Picture>;
