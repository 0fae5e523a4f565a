import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabSwitch } from '@/components/common/buttons/TabSwitch';
import { HeaderComponent } from '@/components/common/headers/HeaderComponent';
import { customerName } from '@/components/customers/customers';
import { RouteTitle, Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import type { CustomerListItem } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { InviteCustomerModal } from '../forms/InviteCustomerModal';
import { ActiveCustomers } from './ActiveCustomers';
import { InvitedCustomers } from './InvitedCustomers';
import { CurrentListView } from './queryOptions';
import { useCustomerLists } from './useCustomerLists';

type Props = CustomerScreenProps<'CustomerListing'>;

/** The root of the Customers tab: the organisation's customers, and the homeowners who were invited. */
export function CustomerListing({ navigation, route }: Props) {
  const styles = useThemeAwareObject(createStyles);
  const { active, invited, activeTitle, offline, querySearch } = useCustomerLists();
  const [view, setView] = useListView({ navigation, route });
  const [isInviting, setInviting] = useState(false);
  const invite = () => setInviting(true);
  const openCustomer = useCallback(
    (customer: CustomerListItem) =>
      navigation.navigate(Routes.CustomerDetail, { id: customer.id, title: customerName(customer) }),
    [navigation],
  );

  return (
    <View style={styles.screen}>
      <HeaderComponent
        title={RouteTitle.Customers}
        navigation={navigation}
        searchAction={querySearch}
        addAction={invite}
      />
      <TabSwitch
        tabs={[
          { key: CurrentListView.Active, label: activeTitle },
          { key: CurrentListView.Invited, label: StringConstants.Customers.CustomerListing.Invited },
        ]}
        selected={view}
        onSelect={setView}
      />
      <View style={styles.lists}>
        <Layer shown={view === CurrentListView.Active}>
          <ActiveCustomers list={active} offline={offline} onOpen={openCustomer} />
        </Layer>
        <Layer shown={view === CurrentListView.Invited}>
          <InvitedCustomers list={invited} offline={offline} onInvite={invite} />
        </Layer>
      </View>
      <InviteCustomerModal
        visible={isInviting}
        onClose={() => {
          setInviting(false);
          void invited.renew();
        }}
      />
    </View>
  );
}

/** The list on show: the active one, unless the screen is opened for the invitations. */
function useListView({ navigation, route }: Props) {
  const [view, setView] = useState<CurrentListView>(CurrentListView.Active);
  const isFocused = useIsFocused();
  const wantsInvited = route.params?.showInvitedCustomers === true;
  useEffect(() => {
    if (isFocused) return () => setView(CurrentListView.Active);
  }, [isFocused]);
  useEffect(() => {
    if (!wantsInvited) return;
    setView(CurrentListView.Invited);
    navigation.setParams({ showInvitedCustomers: false });
  }, [wantsInvited, navigation]);
  return [view, setView] as const;
}

/** Both lists stay drawn, so that each keeps its place. */
function Layer({ shown, children }: { shown: boolean; children: ReactNode }) {
  return (
    <View
      aria-hidden={!shown}
      importantForAccessibility={shown ? 'auto' : 'no-hide-descendants'}
      style={[StyleSheet.absoluteFill, !shown && hidden]}
    >
      {children}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    lists: { flex: 1 },
  });

const hidden = { opacity: 0, pointerEvents: 'none' } as const;
