import { at, box, disc, line, outlined, solid, type Art, type Picture } from '../../src/constants/images/art';
import { display } from '../../src/constants/images/display';
import { wifi } from '../../src/constants/images/icons';
import {
  barcode,
  buttonThermostat,
  cloud,
  done,
  indoorUnit,
  outdoorUnit,
  phone,
  thermostats,
} from '../../src/constants/images/parts';
import { scenes } from '../../src/constants/images/scenes';
import { brandMark, type Brand } from './brands';

const picture = (width: number, height: number, ...art: Art): Picture => ({ width, height, art });
/** A card of the tools menu. */
const tool = (...art: Art) => picture(50, 50, ...art);
/** One step at the thermostat with buttons. */
const step = (...thermostat: Parameters<typeof buttonThermostat>) =>
  picture(220, 156, at(10, 8, buttonThermostat(...thermostat)));
/** What the thermostat's screen shows during the connection to the cloud. */
const touchScreen = (...art: Art) =>
  picture(280, 180, outlined(box(2, 2, 276, 176, 16)), solid(box(14, 14, 252, 152, 6), 'ink'), ...art);

export const toolCards = {
  cloudCommissioning: tool(at(1, 6, cloud), at(25, 24, done, 0.72)),
  applyProfile: tool(
    outlined(box(4, 2, 30, 40, 4)),
    line('M11 12h16M11 20h16M11 28h8', 'shade', 3),
    outlined(disc(36, 36, 12), 'accent', 'paper'),
    line('M30.5 36h11M37 31.5l4.5 4.5-4.5 4.5', 'paper'),
  ),
  setupWifi: tool(
    at(11, -2, wifi('accent'), 1.15),
    outlined(box(5, 27, 40, 21, 5), 'ink'),
    display('72', 18.5, 33, 9, 'paper'),
  ),
  systemProfile: tool(
    outlined(box(5, 2, 40, 46, 5)),
    line('M13 14h24M13 25h24M13 36h24', 'shade', 3),
    outlined(disc(30, 14, 4), 'accent', 'paper'),
    outlined(disc(18, 25, 4), 'accent', 'paper'),
    outlined(disc(26, 36, 4), 'accent', 'paper'),
  ),
} satisfies Record<string, Picture>;

export const bitmapScenes = {
  restricted: picture(
    140,
    100,
    outlined(box(12, 8, 84, 84, 6), 'mist', 'shade'),
    line('M26 28h34M26 44h56M26 60h24', 'shade', 3),
    outlined(disc(92, 62, 23), 'paper'),
    line('M109 79l18 15', 'ink', 5),
    line('M84 54l16 16M100 54 84 70', 'shade', 3),
  ),
  offline: picture(
    87,
    78,
    line('M18 62a16 16 0 0 1 0-32 24 24 0 0 1 46-3 17.5 17.5 0 0 1 8 34H18', 'paper', 3),
    line('M14 8l58 64', 'ink', 9),
    line('M14 8l58 64', 'paper', 3),
  ),
  connectAlertWarning: picture(
    200,
    200,
    at(26, 6, thermostats.plus, 1.55),
    line('M78 121a31 31 0 0 1 44 0M89 132a15.5 15.5 0 0 1 22 0', 'accent', 4),
    at(57, 143, phone([at(14, 8, wifi('accent', 3))]), 1.43),
  ),
  scanFrame: picture(
    260,
    260,
    line(
      'M4 54V20A16 16 0 0 1 20 4h34M206 4h34a16 16 0 0 1 16 16v34M256 206v34a16 16 0 0 1-16 16h-34M54 256H20a16 16 0 0 1-16-16v-34',
      'paper',
      6,
    ),
  ),
  scanLabel: picture(
    120,
    80,
    outlined(box(4, 4, 112, 72, 6)),
    at(37, 16, barcode(48)),
    line('M20 40h80', 'bad'),
  ),

  stepFanButton: step([display('72', 36, 30, 34, 'ink', 4)], 'fan'),
  stepWirelessSetup: step(
    [display('WIRELESS', 30, 24, 18, 'ink', 2.5), display('SETUP', 30, 52, 18, 'ink', 2.5)],
    'cooler',
  ),
  stepAccessPoint: step([
    display('AP MODE', 30, 24, 18, 'ink', 2.5),
    display('ACTIVE', 30, 52, 18, 'ink', 2.5),
  ]),
  stepWifiConnected: step([display('72', 36, 30, 34, 'ink', 4), at(122, 20, wifi('accent', 3), 2)]),

  beginSetup: touchScreen(
    at(28, 40, indoorUnit, 1.05),
    at(96, 67, outdoorUnit, 1.05),
    solid(disc(228, 90, 20), 'accent'),
    line('M222 80l10 10-10 10', 'paper', 4),
  ),
  waitingForCloud: touchScreen(
    at(34, 62, wifi('paper', 4), 2.3),
    line('M110 96h.1M126 96h.1M142 96h.1', 'lit', 5),
    at(164, 60, cloud, 1.7),
  ),
  waitingForAccess: touchScreen(
    line('M60 48h160M84 64h112', 'shade', 4),
    solid(box(34, 96, 98, 44, 8), 'shade'),
    line('M68 118h30', 'ink', 4),
    solid(box(148, 96, 98, 44, 8), 'accent'),
    line('M184 118l9 9 17-18', 'paper', 5),
  ),
} satisfies Record<string, Picture>;

/** From the brand's app to the one that takes its place. */
export const appSwitch = (brand: Brand): Picture =>
  picture(
    290,
    134,
    solid(box(22, 23, 88, 88, 20), 'ink'),
    at(22, 23, [brandMark(brand, 88)]),
    line('M128 67h36M151 54l13 13-13 13', 'shade', 4),
    at(180, 20, scenes.careApp.art, 1.47),
  );
