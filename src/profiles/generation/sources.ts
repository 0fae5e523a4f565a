import type { AlertData } from '@/components/common/alerts/types';
import { OfflineDB } from '../offline/database';
import { refreshTable } from '../offline/refresh';
import { SyncStatus } from '../offline/syncStatus';

/** What the settings of new and standard profiles are made from, besides the profile that they start from. */
const sources = ['EquipmentModels', 'EquipmentSettings', 'ClimateZoneSettings'] as const;

export const missingProfilesAlertData: AlertData = {
  title: 'Profiles Not On This Phone Yet',
  description:
    'Connect the phone to the internet. The profiles are then downloaded by themselves, and what you have selected stays.',
  positiveButtonText: 'OK',
};

const missingSources = () => sources.filter((table) => OfflineDB.isEmpty(table));

export const hasProfileSources = (): boolean => missingSources().length === 0;

/**
 * Fetches the sources that the phone has never had; false while one is missing. A source may have nothing for some
 * equipment, but without the whole of it a profile would turn off what the equipment can do.
 */
export async function bringProfileSources(isOnline: boolean): Promise<boolean> {
  const missing = missingSources();
  if (missing.length > 0 && !isOnline) return false;
  const results = await Promise.all(missing.map((table) => refreshTable(table)));
  return !results.includes(SyncStatus.FailedSync);
}
