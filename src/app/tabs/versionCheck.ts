import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import lt from 'semver/functions/lt';
import prerelease from 'semver/functions/prerelease';
import valid from 'semver/functions/valid';
import { KeyValueStorage } from '@/api/storage';
import { StringConstants } from '@/constants/strings';
import type { PlatformName } from '@/platform/device';

export interface AppVersionRecord {
  ios_supported_version?: string | null;
  ios_current_version?: string | null;
  android_supported_version?: string | null;
  android_current_version?: string | null;
  optional_message?: string | null;
  force_message?: string | null;
}

export interface UpdatePrompt {
  forced: boolean;
  /** The cloud's own words, if it sent any. */
  message: string;
}

const SKIP_DATE_FORMAT = 'yyyy-MM-dd HH:mm:ss';
const skipDateKey = StringConstants.AsyncStorage.LastSkippedVersionAlertDate;

export const setLastSkippedVersionAlertDate = () =>
  KeyValueStorage.setItem(skipDateKey, format(new Date(), SKIP_DATE_FORMAT));

async function skippedWithinTheLastDay(): Promise<boolean> {
  const skipped = await KeyValueStorage.getItem(skipDateKey);
  if (!skipped) return false;
  const now = new Date();
  const skippedAt = parse(skipped, SKIP_DATE_FORMAT, now);
  // A time in the future was stored while the phone's clock was ahead.
  return skippedAt <= now && differenceInHours(now, skippedAt) < 24;
}

/** Which update prompt the app version calls for, if any. */
export async function updatePrompt(
  record: AppVersionRecord,
  appVersion: string,
  platform: PlatformName,
): Promise<UpdatePrompt | null> {
  const supported = valid(record[`${platform}_supported_version`]);
  const current = valid(record[`${platform}_current_version`]);
  if (!supported || !current || !valid(appVersion)) return null;
  if (lt(appVersion, supported)) return { forced: true, message: record.force_message ?? '' };
  if (!lt(appVersion, current) || prerelease(appVersion) || (await skippedWithinTheLastDay())) return null;
  return { forced: false, message: record.optional_message ?? '' };
}
