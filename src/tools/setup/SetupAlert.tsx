import type { ImageSourcePropType } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { AlertType, type AlertData } from '@/components/common/alerts/types';
import { openSystemSettings, type SettingsPage } from '@/platform/systemSettings';

/** The page of the phone's settings on which the user can mend what the alert is about. */
const settingsPages: Record<string, SettingsPage | undefined> = {
  locationServices: 'location',
  wifiServices: 'wifi',
  locationAccess: 'app',
  [AlertType.localNetworkServices]: 'app',
};

interface SetupAlertProps {
  alert?: AlertData;
  onClose: () => void;
  /** Follows the positive button of an alert that opens no settings. */
  onAccept?: (alert: AlertData) => void;
  /** Follows the third button, where there is one. */
  onAction?: () => void;
  image?: ImageSourcePropType;
  smallAlert?: boolean;
}

export function SetupAlert({ alert, onClose, onAccept, onAction, ...look }: SetupAlertProps) {
  if (!alert) return null;
  const settingsPage = settingsPages[alert.alertType ?? ''];
  return (
    <Alert
      visible
      {...alert}
      {...look}
      positiveButtonAction={settingsPage && onAction ? 'negative' : 'positive'}
      onPressPositive={() => {
        onClose();
        if (settingsPage) openSystemSettings(settingsPage).catch(() => undefined);
        else onAccept?.(alert);
      }}
      onPressNegative={onClose}
      onPressAction={
        onAction &&
        (() => {
          onClose();
          onAction();
        })
      }
    />
  );
}
