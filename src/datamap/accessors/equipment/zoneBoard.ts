import { MathUtils, TemperatureUnit } from '@/utils/math';
import { DeviceNamePreset, Protocol, TestStatus } from '../../enumerations';
import type { Datamap, KeyOf, PartialDatamap } from '../../record';
import type { Setting } from '../setting';
import { amount, freeText, isReported, percent, toggle, unit } from '../setting';
import { DeviceNamePreset as RoomName } from '../thermostat/deviceName';

export const availableZones = [1, 2, 3, 4, 5, 6] as const;
export type Zone = (typeof availableZones)[number];

const interfaces = [1, 2, 3, 4, 5] as const;
const sensors = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** A zoned system has a zone board and one thermostat for zone 1; the others are secondary. */
export const supported = ({ equipmentCommunication }: Datamap) => equipmentCommunication === Protocol.CT;
export const added = ({ ctZoneBoardExists }: Datamap) => ctZoneBoardExists === 1;
export const isSecondary = (datamap: Datamap) => added(datamap) && datamap.ctZone1orOther;

/** This thermostat speaks for zone 1; one without a zone board always does. */
export const isDizZone1Selector = ({ ctZoneBoardExists, ctZone1orOther }: Datamap) =>
  ctZoneBoardExists === 0 || (ctZoneBoardExists === 1 && ctZone1orOther === false);

export const setPrimary = (): PartialDatamap => ({ ctZone1orOther: false });
export const setSecondary = (): PartialDatamap => ({ ctZone1orOther: true });

export const enabled = ({ zoningEnable }: Datamap) => zoningEnable;

/** The airflow reduction and the circulation follow the zoning. */
export const setEnabled = (on: boolean): PartialDatamap => ({
  zoningEnable: on,
  ctZoneAirflowReduction: on ? 2 : 1,
  ctCirculationSelection: on ? 1 : 2,
});

export const add = (): PartialDatamap => ({ ctZoneBoardExists: 1, ...setEnabled(true) });
export const remove = (): PartialDatamap => ({ ctZoneBoardExists: 0, ...setPrimary(), ...setEnabled(false) });

/** What the board says of itself; unset characters arrive as replacement characters. */
const identity = (key: KeyOf<string>) => (datamap: Datamap) =>
  datamap[key] === '0xFF' ? undefined : datamap[key].replaceAll('\uFFFD', '').trim();

export const model = identity('zoneBoardModel');
export const serial = identity('zoneBoardSerialNum');
export const version = identity('zoneBoardFwVersion');

export const connected = (datamap: Datamap) => Boolean(model(datamap));

const fault = (key: KeyOf<number>) => (datamap: Datamap) =>
  datamap[key] === 0 || !isReported(datamap, key) ? undefined : MathUtils.hexString(datamap[key]);

export const criticalFault = fault('zoneBoardCriticalFault');
export const minorFault = fault('zoneBoardMinorFault');

const temperature = (key: KeyOf<number>) => (datamap: Datamap) =>
  isReported(datamap, key) ? TemperatureUnit.temperatureCelsiusToUser(datamap, datamap[key]) : undefined;

export const supplyAirTemp = temperature('zoneBoardSupplyAirTemp');
export const returnAirTemp = temperature('zoneBoardReturnAirTemp');
export const differentialPressure = ({ zoneBoardDiffPressure: pressure }: Datamap) =>
  pressure === 32767 ? undefined : pressure;
export const damperPosition = (datamap: Datamap, zone: Zone) => {
  const key = `Zone${zone}ScaledDamperPosition` as const;
  return isReported(datamap, key) ? datamap[key] : undefined;
};

export const enabledZones = (datamap: Datamap) =>
  connected(datamap) ? availableZones.filter((zone) => datamap[`Zone${zone}Enable`] === 1) : [];
export const disabledZones = (datamap: Datamap) =>
  connected(datamap) ? availableZones.filter((zone) => datamap[`Zone${zone}Enable`] !== 1) : [];

type SettingsByZone<Value> = Record<Zone, Setting<Value>>;

const byZone = <Value>(make: (zone: Zone) => Setting<Value>) =>
  Object.fromEntries(availableZones.map((zone) => [zone, make(zone)])) as SettingsByZone<Value>;

/** The other zones are named as thermostats are: by a room, or by a text of their own. */
export const ZoneName = byZone((zone) =>
  zone === 1
    ? freeText('Zone1Name')
    : {
        ...freeText(`Zone${zone}deviceNameCustom`),
        get(datamap) {
          const room = datamap[`Zone${zone}deviceName`];
          return room === DeviceNamePreset.Other
            ? datamap[`Zone${zone}deviceNameCustom`]
            : RoomName.format(datamap, room);
        },
        set: (_datamap, name) => ({
          [`Zone${zone}deviceName`]: DeviceNamePreset.Other,
          [`Zone${zone}deviceNameCustom`]: name,
        }),
      },
);
/** The demand of a voting zone calls the equipment. */
export const ZoneVoting = byZone((zone) => toggle(`Zone${zone}Voting`));
/** The zone's share of the indoor unit's airflow. */
export const ZoneWeight = byZone((zone) => amount(`Zone${zone}Weight`, MathUtils.fill(0, 100, 5), percent));
/** How far the zone's damper opens during the zoning test. */
export const ZoneTestOpening = byZone((zone) =>
  amount(`Zone${zone}TestOpenPercent`, MathUtils.fill(0, 100, 5), percent),
);
export const ZoningTest = toggle('ZoningTestMode', { off: TestStatus.Stopped, on: TestStatus.Running });
export const DamperTravelTime = amount('zoneBoardDamperTravelTime', MathUtils.fill(5, 60, 5), unit(' sec'));

/** A zone needs a thermostat or a sensor of its own. Wireless devices without a zone count as members of zone 1. */
const hasDevices = (datamap: Datamap, zone: Zone) =>
  zone === 1 ||
  datamap[`Zone${zone}WiredSensorEnable`] ||
  interfaces.some((number) => datamap[`ZoneInt${number}AssignedZone`] === zone) ||
  sensors.some((number) => datamap[`RFtempHumSensor${number}Zone`] === zone);

export class ZonesWithoutDevicesError extends Error {
  constructor(zone: Zone) {
    super(`No devices assigned to zone ${zone}`);
  }
}

/** The enabled zones that nothing measures, as errors in zone order. */
export const zoneFailures = (datamap: Datamap) =>
  enabledZones(datamap)
    .filter((zone) => !hasDevices(datamap, zone))
    .map((zone) => new ZonesWithoutDevicesError(zone));

const RUNNING = 2;

/** The airflow of each zone is being measured. */
export const measuring = ({ allZoneAutoWeightStatus }: Datamap) => allZoneAutoWeightStatus === RUNNING;
export const startMeasuring = (): PartialDatamap => ({ allZoneAutoWeightStatus: RUNNING });
export const stopMeasuring = (): PartialDatamap => ({ allZoneAutoWeightStatus: 1 });

/** The board is looking for its dampers. */
export const scanning = ({ zoneBoardDamperDetectStatus }: Datamap) => zoneBoardDamperDetectStatus === RUNNING;
export const startScan = (): PartialDatamap => ({ zoneBoardDamperDetectStatus: 1 });
