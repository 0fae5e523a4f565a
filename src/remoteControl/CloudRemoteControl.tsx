import { useMemo, type ReactNode } from 'react';
import { ThermostatService } from '@/api/services';
import { logFailure } from '@/api/services/answers';
import { StringConstants } from '@/constants/strings';
import { CommissionStatus, type PartialDatamap } from '@/datamap';
import { cloudDate } from '@/utils/cloudDate';
import { showToast } from '@/utils/common';
import { mayEdit } from './access';
import { changesInTurn } from './changesInTurn';
import { ThermostatScreen } from './ThermostatScreen';

interface CloudRemoteControlProps {
  thermostatId: string;
  details: { access_level: string; expired_at?: string | null };
  datamap?: PartialDatamap;
  changeDatamap: (changes: PartialDatamap) => void;
  /** A change was not taken: the access may have ended unheard. */
  onRefusal: () => void;
  accessButtonHandler: () => void;
  /** Says that what is shown could not be read again. */
  failure?: ReactNode;
}

/** The datamap's stream brings the change back. */
async function storeSettingChangeData(thermostatId: string, changes: PartialDatamap) {
  try {
    const { access_level } = await ThermostatService.getThermostatDetails(thermostatId);
    if (!mayEdit(access_level)) throw new Error('The access has ended since the screen was drawn');
    const answer = await ThermostatService.updateThermostatSettings(thermostatId, changes);
    if (!answer) throw new Error('The thermostat has not taken the change');
  } catch (failure) {
    logFailure(failure);
    showToast(StringConstants.Errors.SomethingWentWrong);
    throw failure;
  }
}

/** The thermostat's own screen, driven through the cloud. */
export function CloudRemoteControl({
  thermostatId,
  details,
  datamap,
  changeDatamap,
  onRefusal,
  accessButtonHandler,
  failure,
}: CloudRemoteControlProps) {
  const updateDatamap = useMemo(
    () =>
      changesInTurn(thermostatId, (changes) =>
        storeSettingChangeData(thermostatId, changes).catch((refusal: unknown) => {
          onRefusal();
          throw refusal;
        }),
      ),
    [thermostatId, onRefusal],
  );
  const { Commissioned, Commissioning } = CommissionStatus;
  const isCommissioned = datamap?.commissionStatus === Commissioned;
  return (
    <ThermostatScreen
      thermostatId={thermostatId}
      dataMap={datamap}
      accessLevel={details.access_level}
      accessExpiration={details.expired_at ? cloudDate(details.expired_at) : undefined}
      isCommissioned={isCommissioned}
      toggleCommissioned={() =>
        changeDatamap({ commissionStatus: isCommissioned ? Commissioning : Commissioned })
      }
      accessButtonHandler={accessButtonHandler}
      failure={failure}
      updateDatamap={updateDatamap}
    />
  );
}
