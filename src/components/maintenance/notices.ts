import { getMaintenanceNotifications } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from '@/api/storage';
import { StringConstants } from '@/constants/strings';
import { MAINTENANCE_API_FETCH_TIMEOUT } from '@/constants/timeouts';
import { device } from '@/platform/device';
import { cloudDate } from '@/utils/cloudDate';
import { twentyFourHoursInMs } from '@/utils/common';

export const MaintenanceType = { lockout: 'LOCKOUT', banner: 'BANNER' } as const;
export type MaintenanceType = (typeof MaintenanceType)[keyof typeof MaintenanceType];

export const BannerSeverity = {
  Success: 'SUCCESS',
  Info: 'INFO',
  Warning: 'WARNING',
  Error: 'ERROR',
} as const;

export interface PopupContent {
  title?: string | null;
  message?: string | null;
  footer_message?: string | null;
  button?: { text?: string | null; link?: string | null } | null;
  image?: { caption?: string | null; link?: string | null } | null;
}

interface StoredNotice {
  id: string;
  translations: Record<
    string,
    { message?: string | null; popup_content?: PopupContent | null } | null | undefined
  >;
  maintenanceType: string;
  startDate: string;
  endDate: string;
  severity: string;
}

interface MaintenanceCache {
  lastFetched: string;
  data: StoredNotice[];
}

export interface ActiveNotice {
  id: string;
  popupContent: PopupContent | null;
  severity: string;
  endDate: string;
}

async function storedNotices(): Promise<MaintenanceCache | null> {
  const text = await KeyValueStorage.getItem(StringConstants.AsyncStorage.MaintenanceMessage);
  if (!text) return null;
  try {
    return JSON.parse(text) as MaintenanceCache;
  } catch {
    console.log('Error parsing JSON:');
    return null;
  }
}

/** A notice without a zone begins and ends by each phone's own clock. */
export const noticeDate = (date: string): Date => cloudDate(date, 'phone');

/** The notices of a kind whose period holds this moment, from what is stored; the cloud is not asked. */
export async function checkActiveMaintenance(kind: MaintenanceType): Promise<ActiveNotice[]> {
  const stored = await storedNotices();
  const now = Date.now();
  return (stored?.data ?? [])
    .filter(({ maintenanceType, startDate, endDate }) => {
      return (
        maintenanceType === kind &&
        now > noticeDate(startDate).getTime() &&
        now < noticeDate(endDate).getTime()
      );
    })
    .map(({ id, translations, severity, endDate }) => {
      if (!translations.en) throw new Error(`The notice ${id} has no English text`);
      return { id, severity, endDate, popupContent: translations.en.popup_content ?? null };
    });
}

/** A time in the future was stored while the phone's clock was ahead. */
function isFresh({ lastFetched }: MaintenanceCache): boolean {
  const age = Date.now() - Date.parse(lastFetched);
  return age >= 0 && age <= twentyFourHoursInMs;
}

/** Asks the cloud for the notices unless those stored are less than a day old. */
export async function refreshStoredNotices(): Promise<void> {
  const stored = await storedNotices();
  if (stored && isFresh(stored)) return;

  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), MAINTENANCE_API_FETCH_TIMEOUT);
  try {
    const { data } = await GraphqlExecutor.execute(
      getMaintenanceNotifications,
      { app: StringConstants.AppName, platform: device.platform() },
      { authorization: 'apiKey', signal: patience.signal },
    );
    const notices = data?.maintenanceNotifications;
    if (!notices) return;
    const cache: MaintenanceCache = {
      lastFetched: new Date().toISOString(),
      data: notices.map((notice) => ({
        id: notice.id,
        translations: notice.translations,
        maintenanceType: notice.maintenance_type,
        startDate: notice.start_date,
        endDate: notice.end_date,
        severity: notice.severity,
      })),
    };
    await KeyValueStorage.setItem(StringConstants.AsyncStorage.MaintenanceMessage, cache);
  } finally {
    clearTimeout(timer);
  }
}
