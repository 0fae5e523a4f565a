import { askOnce } from '@/utils/askOnce';
import { checkActiveMaintenance, MaintenanceType, refreshStoredNotices } from './notices';

/** What locks the app out, or null. The question comes before everything else at start. */
export const lockout = askOnce(async () => {
  try {
    await refreshStoredNotices();
    const [active] = await checkActiveMaintenance(MaintenanceType.lockout);
    return active?.popupContent ?? null;
  } catch {
    console.log('Error fetching maintenance notifications:');
    return null;
  }
});
