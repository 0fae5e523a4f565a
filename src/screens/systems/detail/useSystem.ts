import { useCallback, useState } from 'react';
import {
  CustomerSubscriptions,
  EquipmentsSubscriptions,
  SystemSubscriptions,
  ThermostatsSubscriptions,
} from '@/api/live';
import { readSystem } from '@/api/live/readSystem';
import { selected } from '@/api/live/selection';
import { setSystem } from '@/api/services/actions';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useIntervalFetch } from '@/components/common/reading/useIntervalFetch';
import { useReading } from '@/components/common/reading/useReading';
import { useFailureToast } from '@/components/common/waiting/useFailureToast';
import { useUserPreferences } from '@/components/useUserPreferences';
import { StringConstants } from '@/constants/strings';
import { Temperature } from '@/constants/thermostats';
import { DEFAULT_TOAST_TIMEOUT, WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';
import { AppStore, useAppSelector } from '@/store';
import type { SystemRecord } from '@/store/records';

/** The system of an open screen, read at each focus and kept current while the screen has it. */
export function useSystem(opened: SystemRecord) {
  const { id } = opened;
  const held = useAppSelector(({ system }) => system.data);
  const isDeleted = !held?.id;
  const isOwn = held?.id === id;

  /** The user hears of a failure only when they asked for the reading. */
  const { failed, awaited, load } = useReading(async (_isAskedFor: boolean) => {
    // Another tab may have selected another system meanwhile.
    const current = selected.system();
    if (current && current.id !== id) AppStore.dispatch(setSystem(opened));
    await readSystem(id);
  });
  useDrawnFocusEffect(useCallback(() => void load(true), [load]));
  // Temperatures are not pushed.
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => void load(false));
  useFailureToast(
    failed?.key ? failed : undefined,
    () => StringConstants.Toast.SystemFetchError,
    DEFAULT_TOAST_TIMEOUT,
  );

  return {
    system: isOwn ? (held as SystemRecord) : opened,
    isDeleted,
    isLoading: awaited !== undefined,
    unitPreference: useTemperatureUnit(),
    load,
    live: useLiveUpdates(opened),
  };
}

/** The user's unit; absent while it is not known yet, for a number in the wrong unit misleads. */
function useTemperatureUnit(): string | undefined {
  const { shown, awaited } = useUserPreferences();
  if (awaited && !shown) return undefined;
  return shown?.answer.temperature ?? Temperature.celsius;
}

/** Gives the merger of pushed changes, for changes that this screen makes itself. */
function useLiveUpdates({ id, customer_id }: SystemRecord): Pick<SystemSubscriptions, 'updateSystemDetails'> {
  const organizationId = useAppSelector(({ user }) => user.userPreference?.organization_id) ?? '';
  const [thermostats] = useState(() => new ThermostatsSubscriptions());
  const [equipment] = useState(() => new EquipmentsSubscriptions());
  const [systems] = useState(() => new SystemSubscriptions());
  const [customers] = useState(() => new CustomerSubscriptions());

  useDrawnFocusEffect(
    useCallback(() => {
      thermostats.addSubscriptions(organizationId, id);
      equipment.addSubscriptions(organizationId, id);
      systems.addSubscriptions(customer_id, organizationId);
      systems.addDeleteSystemSubscription(customer_id);
      customers.addLocationSubscriptions(customer_id);
      customers.addSubscriptions(customer_id, organizationId);
      return () => {
        thermostats.removeSubscriptions();
        equipment.removeSubscriptions();
        systems.removeSubscriptions();
        systems.removeDeleteAndUpdateSystemSubscription();
        customers.removeLocationSubscriptions();
        customers.removeSubscriptions();
      };
    }, [thermostats, equipment, systems, customers, id, customer_id, organizationId]),
  );
  return systems;
}
