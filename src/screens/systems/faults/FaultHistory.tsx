import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GetSystemFaultsQuery } from '@/api/documents/schema.generated';
import { ownRows, PagedList } from '@/api/PagedList';
import { FaultsService } from '@/api/services';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Icon } from '@/components/common/Icon';
import { PagedListView } from '@/components/common/lists/PagedListView';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useIntervalFetch } from '@/components/common/reading/useIntervalFetch';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';
import { useNetworkState } from '@/platform/network';
import type { CustomerScreenProps } from '@/routes/customers';
import { useThemeAwareObject, type Theme } from '@/theme';
import { FaultRow } from './FaultRow';

type Fault = NonNullable<GetSystemFaultsQuery['getSystemFaults']>['items'][number];

const service = new FaultsService();
const PAGE_SIZE = 15;

/** Every fault that a system has had. */
export function FaultHistory({ navigation, route }: CustomerScreenProps<'FaultHistory'>) {
  const { SystemId: systemId } = route.params;
  const styles = useThemeAwareObject(createStyles);
  const { list, rows, isOffline } = useHistory(systemId);
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => list.setChanged(true));

  const openFault = useCallback(
    (faultId: string) => navigation.navigate(Routes.FaultDetails, { faultId, SystemId: systemId }),
    [navigation, systemId],
  );
  const renderItem = useCallback(
    ({ item }: { item: Fault }) => <FaultRow fault={item} onOpen={openFault} titleLines={2} />,
    [openFault],
  );
  return (
    <View style={styles.screen}>
      <NewNavBar Title={StringConstants.FaultHistory.NavTitle} navigation={navigation} />
      <SectionHeader title={StringConstants.FaultHistory.Title} />
      <PagedListView
        list={list}
        rows={rows}
        renderItem={renderItem}
        emptyText={StringConstants.Errors.NoAlertsFound}
        emptyPicture={<Icon name="check-circle" size={60} color={styles.check.color} />}
        offline={isOffline}
      />
    </View>
  );
}

function createList(systemId: string) {
  const rows = ownRows<Fault>();
  const list = new PagedList({
    query: { systemId },
    pageSize: PAGE_SIZE,
    read: (request) => service.getSystemFaults(request),
    rows,
  });
  return { list, shown: rows.get };
}

/** The history is read anew, as far as it was read, whenever the screen gains the focus or the network. */
function useHistory(systemId: string) {
  const [{ list, shown }] = useState(() => createList(systemId));
  const rows = useSyncExternalStore(list.subscribe, shown);
  const isOffline = useNetworkState().isConnected === false;
  useDrawnFocusEffect(
    useCallback(() => {
      if (!isOffline) void list.renew();
    }, [list, isOffline]),
  );
  useEffect(() => () => list.close(), [list]);
  return { list, rows, isOffline };
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    check: { color: colors.status.online },
  });
