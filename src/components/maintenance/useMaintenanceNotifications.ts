import { useCallback, useState } from 'react';
import { MaintenanceType, type PopupContent, checkActiveMaintenance, refreshStoredNotices } from './notices';

/** The check that comes before everything else at start: is the app locked out? */
export function useMaintenanceNotifications() {
  const [isLoading, setLoading] = useState(true);
  const [activeLockoutData, setActiveLockout] = useState<PopupContent | null>(null);

  const fetchAndStoreMaintenanceMessage = useCallback(async () => {
    setLoading(true);
    try {
      await refreshStoredNotices();
      const [lockout] = await checkActiveMaintenance(MaintenanceType.lockout);
      setActiveLockout(lockout?.popupContent ?? null);
    } catch {
      console.log('Error fetching maintenance notifications:');
    } finally {
      setLoading(false);
    }
  }, []);

  return { fetchAndStoreMaintenanceMessage, activeLockoutData, isLoading };
}
