import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import {
  failedToUploadAlertData,
  localNetworkPermissionDeniedAlertData,
  systemProfileUploadSuccessfulAlertData,
  thermostatNotAPAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useIsShown } from '@/components/common/useIsShown';
import { StringConstants } from '@/constants/strings';
import type { PartialDatamap } from '@/datamap';
import { getEquipmentModels } from '@/profiles/referenceLookups';
import { AppStore } from '@/store';
import { getWifiSSIDWithoutAlert } from '@/utils/wifi';
import { otherNetworkAlertData } from '../../local/otherNetwork';
import { getWifiScanResults, joinedNetwork, setThermostatProperties } from '../../local/thermostat';
import { attemptThrice } from '../attempts';
import { uploadRecord, type InstalledEquipment } from './uploadRecord';

const { Errors, ResponseStatus } = StringConstants;

const WifiConnectionStatus = {
  NotConnected: ResponseStatus.NotConnected,
  LocationPermissionDenied: ResponseStatus.LocationPermissionDenied,
  Connected: ResponseStatus.Connected,
} as const;

type NetworkPermission = {
  status: typeof ResponseStatus.Success | typeof ResponseStatus.NetworkPermissionDenied;
};

/** Whether the phone lets the app reach the thermostat; nothing when that can't be told. */
async function checkNetworkPermission(): Promise<NetworkPermission | undefined> {
  try {
    await getWifiScanResults();
    return { status: ResponseStatus.Success };
  } catch (failure) {
    const isDenied = (failure as Error).message === Errors.NetworkRequestFailed;
    return isDenied ? { status: ResponseStatus.NetworkPermissionDenied } : undefined;
  }
}

/** Sends a profile's settings to the thermostat that the phone has joined. */
export function useProfileUpload(equipment: InstalledEquipment) {
  const [isSending, setSending] = useState(false);
  const [outcome, setOutcome] = useState<AlertData>();
  const isShown = useIsShown();
  const isUnderWay = useRef(false);
  /** The network of the thermostat that may have got a part of the settings. */
  const begunAt = useRef<string>(undefined);

  const send = async (settings: PartialDatamap): Promise<AlertData> => {
    const permission = await checkNetworkPermission();
    if (permission?.status === ResponseStatus.NetworkPermissionDenied && Platform.OS === 'ios') {
      return localNetworkPermissionDeniedAlertData;
    }
    const { status } = await getWifiSSIDWithoutAlert();
    if (
      status === WifiConnectionStatus.NotConnected ||
      status === WifiConnectionStatus.LocationPermissionDenied
    ) {
      return thermostatNotAPAlertData;
    }
    const joined = await joinedNetwork();
    if (begunAt.current && joined !== begunAt.current) return otherNetworkAlertData(begunAt.current);
    begunAt.current = joined;
    const family = getEquipmentModels().find(({ prefix }) => prefix === equipment.outdoorFamilyName);
    const record = uploadRecord(settings, {
      equipment,
      outdoorUnit: family?.name,
      dealer: AppStore.getState().organizationReducer,
    });
    const isDone = await attemptThrice(
      async () => (await setThermostatProperties(record, joined)).status === ResponseStatus.Success,
      () => !isShown.current,
    );
    if (isDone) begunAt.current = undefined;
    return isDone ? systemProfileUploadSuccessfulAlertData : failedToUploadAlertData;
  };

  const upload = async (settings: PartialDatamap) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setSending(true);
    const result = await send(settings).catch(() => failedToUploadAlertData);
    isUnderWay.current = false;
    setSending(false);
    setOutcome(result);
  };

  return { isSending, outcome, upload, closeOutcome: () => setOutcome(undefined) };
}
