import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { GET_APP_VERSION } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import {
  forceUpdateAlertData,
  initialAlertData,
  optionalUpdateAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useReadingOf } from '@/components/common/reading/useReading';
import { getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { storeLink } from '@/utils/storeLink';
import { setLastSkippedVersionAlertDate, updatePrompt } from './versionCheck';

const { Title, Message, ButtonTitle } = StringConstants.Alert;

const readVersions = async (app: typeof StringConstants.AppName) =>
  (await GraphqlExecutor.execute(GET_APP_VERSION, { app })).data?.getAppVersion;

const storeUnreachable = (): AlertData => ({
  title: Title.Error,
  description: device.platform() === 'ios' ? Message.UpdateLinkIosError : Message.UpdateLinkAndroidError,
  positiveButtonText: ButtonTitle.Ok,
});

/** Tells the user of a newer version when the tabs open and each time the app comes back. */
export function useUpdateAlert() {
  const [alertData, setAlertData] = useState<AlertData>(initialAlertData);
  const [visible, setVisible] = useState(false);
  const [appState, setAppState] = useState<AppStateStatus>('active');
  const { shown, awaited, load } = useReadingOf(StringConstants.AppName, readVersions);
  const record = shown?.answer;

  const show = (alert: AlertData) => {
    setAlertData(alert);
    setVisible(true);
  };

  useEffect(() => {
    if (!record || awaited || appState !== 'active') return;
    let stale = false;
    void updatePrompt(record, device.appVersion(), device.platform()).then((prompt) => {
      if (!prompt || stale) return;
      const alert = prompt.forced ? forceUpdateAlertData : optionalUpdateAlertData;
      show(prompt.message ? { ...alert, description: prompt.message } : alert);
    });
    return () => {
      stale = true;
    };
  }, [record, awaited, appState]);

  const lastState = useRef(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') setVisible(false);
      if (state === 'active' && lastState.current === 'background') void load(StringConstants.AppName);
      lastState.current = state;
      setAppState(state);
    });
    return () => subscription.remove();
  }, [load]);

  const openStoresUrl = useCallback(async () => {
    const link = storeLink(getBrandName());
    try {
      if (await links.canOpen(link)) await links.open(link);
      setVisible(false);
    } catch {
      show(storeUnreachable());
    }
  }, []);

  const skip = useCallback(async () => {
    setVisible(false);
    await setLastSkippedVersionAlertDate().catch(() => console.log('The skip was not stored'));
  }, []);

  const isStoreError = alertData.title === Title.Error;
  return {
    ...alertData,
    visible,
    smallAlert: true,
    onPressPositive: isStoreError ? () => setVisible(false) : () => void openStoresUrl(),
    onPressNegative: alertData.negativeButtonText ? () => void skip() : undefined,
  };
}
