import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import {
  failedToUploadAlertData,
  localNetworkPermissionDeniedAlertData,
  systemProfileUploadSuccessfulAlertData,
  thermostatNotAPAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { StringConstants } from '@/constants/strings';
import { typedDatamap, type DatamapKey, type PartialDatamap } from '@/datamap';
import { getEquipmentModels } from '@/profiles/offline/referenceLookups';
import { isSameValue } from '@/remoteControl/HeldChanges';
import { AppStore } from '@/store';
import { otherNetworkAlertData } from '../../local/otherNetwork';
import {
  getItemsFromDataMap,
  getWifiScanResults,
  isOffAccessPoint,
  isOnOtherNetwork,
  joinedAccessPoint,
  joinedNetwork,
  setThermostatProperties,
} from '../../local/thermostat';
import { attemptThrice } from '../attempts';
import { uploadRecord, type InstalledEquipment } from './uploadRecord';

const { ResponseStatus } = StringConstants;

/** Only iOS asks the user whether the app may reach the thermostat, and a refusal looks like no answer. */
const isLocalNetworkClosed = async () =>
  Platform.OS === 'ios' && !(await getWifiScanResults().catch(() => undefined));

/** Whether the thermostat has the settings: a slow one takes them after the phone has given up on its answer. */
async function hasTaken(record: PartialDatamap, accessPoint: string): Promise<boolean> {
  const { status, json } = await getItemsFromDataMap([], accessPoint);
  const isSameThermostat = (await joinedNetwork()) === accessPoint;
  if (status !== 200 || !isSameThermostat) return false;
  const shown = typedDatamap(json());
  return Object.entries(record).every(
    ([key, value]) => value === undefined || isSameValue(shown[key as DatamapKey], value),
  );
}

/** Sends a profile's settings to the thermostat with this access point, and once that has them to the next one joined. */
export function useProfileUpload(equipment: InstalledEquipment, first: string) {
  const [accessPoint, setAccessPoint] = useState(first);
  const served = useRef<string>(undefined);
  const { isBusy: isSending, run } = useOneAtATime();
  const [outcome, setOutcome] = useState<AlertData>();
  const isShown = useIsShown();

  const send = async (settings: PartialDatamap, accessPoint: string): Promise<AlertData> => {
    if (await isLocalNetworkClosed()) return localNetworkPermissionDeniedAlertData;
    if (await isOffAccessPoint()) return thermostatNotAPAlertData;
    if (await isOnOtherNetwork(accessPoint)) return otherNetworkAlertData(accessPoint);
    const family = getEquipmentModels().find(({ prefix }) => prefix === equipment.outdoorFamilyName);
    const record = uploadRecord(settings, {
      equipment,
      outdoorUnit: family?.name,
      dealer: AppStore.getState().organizationReducer,
    });
    const isDone =
      (await attemptThrice(
        async () => (await setThermostatProperties(record, accessPoint)).status === ResponseStatus.Success,
        () => !isShown.current,
      )) || (await hasTaken(record, accessPoint));
    if (!isDone) return failedToUploadAlertData;
    served.current = accessPoint;
    return systemProfileUploadSuccessfulAlertData;
  };

  const upload = (settings: PartialDatamap) =>
    run(async () => {
      const next = (served.current === accessPoint && (await joinedAccessPoint())) || accessPoint;
      setAccessPoint(next);
      setOutcome(await send(settings, next).catch(() => failedToUploadAlertData));
    });

  return { accessPoint, isSending, outcome, upload, closeOutcome: () => setOutcome(undefined) };
}
