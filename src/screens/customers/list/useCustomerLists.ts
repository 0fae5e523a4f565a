import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { PagedList } from '@/api/PagedList';
import { CustomerService } from '@/api/services';
import { setCustomerList, setInvitedCustomerList } from '@/api/services/actions';
import { StringConstants } from '@/constants/strings';
import { useNetworkState } from '@/platform/network';
import { AppStore, useAppSelector } from '@/store';
import type { CustomerListItem, InvitedCustomerItem } from '@/store/records';
import { showToast } from '@/utils/common';
import { alignListed, followCustomerLists } from './listUpdates';
import {
  PAGE_SIZE,
  activeListTitle,
  activeQueryParams,
  invitedQueryParam,
  withStoredOptions,
  type ActiveQuery,
  type InvitedQuery,
} from './queryOptions';

export type ActiveList = PagedList<CustomerListItem, ActiveQuery>;
export type InvitedList = PagedList<InvitedCustomerItem, InvitedQuery>;

const SEARCH_PAUSE = 500;
const HEAD_START = 1_000;

const service = new CustomerService();

const createActiveList = (): ActiveList =>
  new PagedList({
    query: activeQueryParams,
    pageSize: PAGE_SIZE,
    read: (query) => service.getCustomers(query),
    rows: {
      get: () => AppStore.getState().customers.customerList,
      set: (rows) => AppStore.dispatch(setCustomerList(rows)),
    },
  });

/** Whether the homeowner has not answered yet. */
export const isOpen = ({ type }: Pick<InvitedCustomerItem, 'type'>): boolean =>
  type.toLowerCase() === 'invited';

const createInvitedList = (): InvitedList =>
  new PagedList({
    query: invitedQueryParam,
    pageSize: PAGE_SIZE,
    read: async (query) => {
      const page = await service.getInvitedCustomers(query);
      return page && { ...page, items: page.items.filter(isOpen) };
    },
    rows: {
      get: () => AppStore.getState().customers.invitedCustomerList ?? [],
      set: (rows) => AppStore.dispatch(setInvitedCustomerList(rows)),
    },
  });

/** The two lists of the Customers tab, which are read and followed live while their screen has focus. */
export function useCustomerLists() {
  const [active] = useState(createActiveList);
  const [invited] = useState(createInvitedList);
  const [activeTitle, setActiveTitle] = useState(activeListTitle(activeQueryParams));
  const isFocused = useIsFocused();
  const { isConnected, isInternetReachable } = useNetworkState();
  // Until the phone has reported on its network, requests are worth a try.
  const connected = isConnected !== false;
  const offline = !connected || isInternetReachable === false;

  useEffect(() => {
    AppStore.dispatch(setCustomerList([]));
    AppStore.dispatch(setInvitedCustomerList([]));
    return () => {
      active.close();
      invited.close();
    };
  }, [active, invited]);

  const selected = useAppSelector(({ customers }) => customers.customer.data);
  useEffect(() => {
    if (selected) alignListed(selected);
  }, [selected]);

  useEffect(() => {
    if (!isFocused || !connected) return;
    let left = false;
    const options = withStoredOptions(active.query).catch(() => active.query);
    void options.then((query) => {
      if (left) return;
      setActiveTitle(activeListTitle(query));
      const patience = new Promise((resolve) => setTimeout(resolve, HEAD_START));
      // The invitations lie behind the customers: drawing them first would keep those waiting.
      void Promise.race([active.renew(query), patience]).then(() => {
        if (!left) void invited.renew();
      });
    });
    return () => {
      left = true;
    };
  }, [isFocused, connected, active, invited]);

  useEffect(
    () => (isFocused ? followCustomerLists(active.setChanged, invited.setChanged) : undefined),
    [isFocused, active, invited],
  );

  // Only here: over a thermostat's access point, other screens rightly have no internet.
  useEffect(() => {
    if (!isFocused || !offline) return;
    const timer = setTimeout(() => showToast(StringConstants.Errors.InternetError), 500);
    return () => clearTimeout(timer);
  }, [isFocused, offline]);

  const searchTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(searchTimer.current), []);
  /** The header's search was cleared. */
  const querySearch = useCallback(() => {
    clearTimeout(searchTimer.current);
    searchTimer.current = setTimeout(() => void active.renew(), SEARCH_PAUSE);
  }, [active]);

  return { active, invited, activeTitle, offline, querySearch };
}
