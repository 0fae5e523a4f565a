import { Equipment } from '@/datamap/accessors';
import { switchBy, toggle, type EditingPlace } from '../items';
import { group, section } from '../sectionLayout';

const { AirHandler, ZoneBoard } = Equipment;

/** A commissioning job has settled its zoning before the settings are sent through the cloud. */
const settled = (_datamap: unknown, { inCloudCommissioning = false }: EditingPlace) => inCloudCommissioning;

const zoneBoard = switchBy(ZoneBoard.added, (on) => (on ? ZoneBoard.add() : ZoneBoard.remove()));
const zone1 = switchBy(
  (datamap) => !ZoneBoard.isSecondary(datamap),
  (on) => (on ? ZoneBoard.setPrimary() : ZoneBoard.setSecondary()),
);

export const ZoningSection = section(
  'ZoningSection',
  'Zoning',
  [
    group('ZoningData', [
      toggle('DIZ zone board', zoneBoard, { locked: settled }),
      toggle('zone 1', zone1, { locked: settled, visible: ZoneBoard.added }),
      toggle('heater kit installed', AirHandler.HeaterKitInstalled, { visible: ZoneBoard.isSecondary }),
    ]),
  ],
  { supported: ZoneBoard.supported, keepsHeader: true },
);
