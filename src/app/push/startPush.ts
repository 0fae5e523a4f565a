import { KeyValueStorage } from '@/api/storage';
import { StringConstants } from '@/constants/strings';
import { device } from '@/platform/device';
import { feedback } from '@/platform/feedback';
import { permissions } from '@/platform/permissions';
import { type NoticeData, push } from '@/platform/push';
import { AppStore } from '@/store';

const customerNotificationKeys = ['customerId', 'systemId', 'faultDetailId'];
const tesmorInstallNotificationKeys = ['jobId'];

const isRecognised = (data: NoticeData): boolean =>
  [customerNotificationKeys, tesmorInstallNotificationKeys].some((keys) => keys.every((key) => key in data));

export type OnNotice = (data: NoticeData) => void;

function initializePushNotifications(email: string, onNotice: OnNotice): void {
  try {
    push.start({
      externalId: email.toLowerCase(),
      onOpened: async (data) => {
        if (!data || !isRecognised(data)) return;
        // A full phone stores nothing, and opens its notices all the same.
        await KeyValueStorage.setItem(StringConstants.AsyncStorage.PushNotificationReadStatus, 'false').catch(
          () => undefined,
        );
        onNotice(data);
      },
    });
  } catch (failure) {
    feedback.alert(StringConstants.Errors.InitPushNotificationFailed, (failure as Error).message);
  }
}

async function askForPermission(): Promise<void> {
  const status = await permissions.check('notifications');
  if (status !== 'granted' && status !== 'unavailable') await permissions.request('notifications');
}

/** Android asks for the permission first; push starts whatever the answer. */
export async function requestPermission(email: string, onNotice: OnNotice): Promise<void> {
  if (device.platform() === 'android') await askForPermission().catch(() => undefined);
  // The user may have signed out while the question was open.
  if (AppStore.getState().user.email === email) initializePushNotifications(email, onNotice);
}
