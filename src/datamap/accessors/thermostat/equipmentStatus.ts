import { EquipmentStatus as Status } from '../../enumerations';
import type { Datamap } from '../../record';
import { toggle } from '../setting';

type Zone = 1 | 2 | 3 | 4 | 5 | 6;

const get = (datamap: Datamap, zone: Zone = 1): Status => {
  const code = zone === 1 ? datamap.equipmentStatus : datamap[`Zone${zone}equipmentStatus`];
  return code in Status ? code : Status.Idle;
};

/** What the equipment does for a zone; without one, for the thermostat's own. */
export const EquipmentStatus = {
  get,
  isCooling: (datamap: Datamap, zone?: Zone) => [Status.Cool, Status.Overcool].includes(get(datamap, zone)),
  isHeating: (datamap: Datamap, zone?: Zone) => get(datamap, zone) === Status.Heat,
};

export const EquipmentStatusMessages: Readonly<Record<Status, string>> = {
  [Status.Cool]: 'cooling',
  [Status.Overcool]: 'cooling to dehumidify',
  [Status.Heat]: 'heating',
  [Status.Fan]: 'circulating air',
  [Status.Idle]: 'idle',
  [Status.WaitingCool]: 'waiting to cool',
  [Status.WaitingHeat]: 'waiting to heat',
  [Status.AuxHumidifier]: 'humidifying',
  [Status.AuxDehumidifier]: 'dehumidifying',
};

/** Only R-32 equipment lets the user choose; all other equipment keeps close to the setpoint. */
const isR32 = ({ ctAHRefrigerantType }: Datamap) => /R-?32/.test(ctAHRefrigerantType);

const tightControl = toggle('ctTightTempControlEnable');

export const TightSetpointControl = {
  ...tightControl,
  supported: isR32,
  get: (datamap: Datamap) => !isR32(datamap) || tightControl.get(datamap),
  options: (datamap: Datamap) => (isR32(datamap) ? [false, true] : []),
  set(datamap: Datamap, on: boolean) {
    if (!isR32(datamap)) throw new Error('Equipment does not support configuring the control algorithm');
    return tightControl.set(datamap, on);
  },
};
