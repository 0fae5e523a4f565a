import { Platform } from 'react-native';
import { LogLevel, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import { buildSettings } from '../settings';
import type { Push, PushStart } from './types';

export type * from './types';

let initialised = false;
let isWanted = false;
let onOpened: PushStart['onOpened'] | undefined;

/** The service refuses every other call before this one. */
function initialise() {
  if (initialised) return;
  // The verbose log holds the user's e-mail address.
  OneSignal.Debug.setLogLevel(__DEV__ ? LogLevel.Verbose : LogLevel.None);
  OneSignal.Debug.setAlertLevel(LogLevel.None);
  OneSignal.setConsentRequired(false);
  OneSignal.initialize(buildSettings.pushAppId);
  OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
    onOpened?.(notification.additionalData as Record<string, unknown> | undefined),
  );
  // The user may allow notices in the phone's settings later.
  OneSignal.Notifications.addEventListener('permissionChange', () => void optInWherePermitted());
  initialised = true;
}

/** Without the permission, opting in would ask for it again, whatever the user has answered. */
async function optInWherePermitted(): Promise<void> {
  const isPermitted = await OneSignal.Notifications.getPermissionAsync();
  if (isPermitted && isWanted) OneSignal.User.pushSubscription.optIn();
}

export const push: Push = {
  start(options) {
    onOpened = options.onOpened;
    initialise();
    OneSignal.login(options.externalId);
    // Android's permission is asked for by the caller, before the start.
    if (Platform.OS === 'ios') void OneSignal.Notifications.requestPermission(false);
    push.disablePush(false);
  },
  disablePush(disabled) {
    initialise();
    isWanted = !disabled;
    if (!disabled) return void optInWherePermitted();
    OneSignal.User.pushSubscription.optOut();
    // They name homeowners, and would open for whoever signs in next.
    OneSignal.Notifications.clearAll();
  },
};
