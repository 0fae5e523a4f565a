import { ThermostatService } from '@/api/services';
import { logFailure } from '@/api/services/answers';
import type { PartialDatamap } from '@/datamap';
import { isUniversal, mayEdit } from '../remoteControl/access';
import { ThermostatRemoteControlLegacy } from '../remoteControl/ThermostatRemoteControlLegacy';
import { ThermostatRemoteControlUniversal } from '../remoteControl/ThermostatRemoteControlUniversal';
import type { ThermostatDetails } from './useThermostat';

interface RemoteControlProps {
  thermostatId: string;
  details: ThermostatDetails;
  datamap?: PartialDatamap;
  changeDatamap: (changes: PartialDatamap) => void;
  accessButtonHandler: () => void;
}

/** Access may have ended since the screen was drawn. The datamap's stream brings the change back. */
async function storeSettingChangeData(thermostatId: string, changes: PartialDatamap) {
  const { access_level } = await ThermostatService.getThermostatDetails(thermostatId);
  if (mayEdit(access_level)) await ThermostatService.updateThermostatSettings(thermostatId, changes);
}

/** The thermostat's own screen, driven through the cloud. */
export function RemoteControl({
  thermostatId,
  details,
  datamap,
  changeDatamap,
  accessButtonHandler,
}: RemoteControlProps) {
  const isCommissioned = datamap?.commissionStatus === 1;
  const view = {
    dataMap: datamap,
    accessLevel: details.access_level,
    thermostatId,
    accessExpiration: details.expired_at ? new Date(details.expired_at) : undefined,
    isCommissioned,
    toggleCommissioned: () => changeDatamap({ commissionStatus: isCommissioned ? 0 : 1 }),
    accessButtonHandler,
  };
  if (!isUniversal(datamap ?? {})) return <ThermostatRemoteControlLegacy {...view} />;
  return (
    <ThermostatRemoteControlUniversal
      {...view}
      updateDatamap={(changes) => void storeSettingChangeData(thermostatId, changes).catch(logFailure)}
    />
  );
}
