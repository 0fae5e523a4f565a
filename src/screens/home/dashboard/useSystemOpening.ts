import { useCallback } from 'react';
import { failureMessage } from '@/components/common/failureMessage';
import { useAttempt } from '@/components/common/useAttempt';
import { Routes } from '@/constants/routes';
import { findSystem, openSystem as openInCustomersTab } from '@/screens/customers/openFromElsewhere';
import type { DashboardProps } from './routes';

/** Opens the system behind a widget's row, and the fault if the row is one. */
export function useSystemOpening(navigation: DashboardProps['navigation']) {
  const { isBusy, attempt } = useAttempt();
  const openSystem = useCallback(
    (reference: { customer_id: string; system_id: string }, faultId?: string) => {
      const { customer_id, system_id } = reference;
      const open = async () => {
        const found = await findSystem(customer_id, system_id);
        const tabs = navigation.getParent();
        // The user may have gone on to another tab.
        if (!tabs || !navigation.isFocused()) return;
        const fault = { faultId: faultId ?? '', SystemId: system_id, previousPage: Routes.Dashboard };
        openInCustomersTab(tabs, found, found.place && faultId ? fault : undefined);
      };
      void attempt(open, { failed: failureMessage, toastDelay: 0 });
    },
    [navigation, attempt],
  );
  return { isOpening: isBusy, openSystem };
}
