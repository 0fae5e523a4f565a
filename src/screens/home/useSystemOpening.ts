import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { Routes } from '@/constants/routes';
import { findSystem, openSystem as openInCustomersTab } from '@/screens/customers/openFromElsewhere';

type TabScreenNavigation = Pick<NavigationProp<ParamListBase>, 'getParent' | 'isFocused'>;

/** Opens the system behind something on the first screen of a tab, and the fault if it is one. */
export function useSystemOpening(navigation: TabScreenNavigation) {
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
