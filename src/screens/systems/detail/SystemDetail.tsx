import { useMemo, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { customerName } from '@/components/customers/customers';
import { RouteTitle, Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { Reports } from '@/reports/section/Reports';
import type { CustomerScreenProps } from '@/routes/customers';
import { useDeletion } from '@/screens/customers/useDeletion';
import { useAppSelector } from '@/store';
import type { SystemRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { removeDuplicatesById } from '@/utils/records';
import { ActiveFaults } from '../faults/ActiveFaults';
import { ActiveReminders } from './ActiveReminders';
import { EditSystem } from './EditSystem';
import { Equipments } from './Equipments';
import { HomeSoldBanner } from './HomeSoldBanner';
import { InTurn } from './InTurn';
import { Thermostats } from './Thermostats';
import { useSystem } from './useSystem';
import { useSystemActions } from './useSystemActions';

const { ActionSheetOptionsTitle } = StringConstants;

interface SystemDetailProps extends Pick<CustomerScreenProps<'SystemDetail'>, 'navigation'> {
  currentSystem: SystemRecord;
  homeSold?: boolean | null;
}

/** One system of a customer: what is wrong, what is due, and what it is made of. */
export function SystemDetail({ navigation, currentSystem, homeSold }: SystemDetailProps) {
  const styles = useThemeAwareObject(createStyles);
  const showOptions = useOptionSheet();
  const customer = useAppSelector(({ customers }) => customers.customer.data);
  const { system, isDeleted, isLoading, unitPreference, load, live } = useSystem(currentSystem);
  const { isBusy, attempt } = useAttempt();
  const title = customerName(customer ?? {});
  const isOwnDeletion = useDeletion(isDeleted, 'This system has been deleted.', () =>
    navigation.popTo(Routes.CustomerDetail, { id: currentSystem.customer_id, title }),
  );
  const { rename, confirmRemoval } = useSystemActions(system.id, live, attempt, isOwnDeletion);
  const [isEditing, setEditing] = useState(false);
  const [pulls, setPulls] = useState(0);
  const thermostats = useDevices(system.thermostats);
  const equipments = useDevices(system.equipments);

  const openOptions = () =>
    showOptions([
      { text: ActionSheetOptionsTitle.EditSystem, onPress: () => setEditing(true) },
      { text: ActionSheetOptionsTitle.DeleteSystem, onPress: confirmRemoval, destructive: true },
    ]);

  const refresh = () => {
    setPulls(pulls + 1);
    void load(true);
  };

  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={system.name || RouteTitle.Overview}
        navigation={navigation}
        showRightOption
        triggerActionSheetMode={!homeSold}
        triggerActionSheet={openOptions}
      />
      <View style={styles.content}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        >
          {homeSold && <HomeSoldBanner />}
          <View style={styles.sections}>
            <InTurn>
              <ActiveFaults systemDetails={system} pulls={pulls} navigation={navigation} />
              <ActiveReminders systemDetails={system} pulls={pulls} />
              <Thermostats
                thermostats={thermostats}
                unitPreference={unitPreference}
                isLoading={isLoading}
                navigation={navigation}
                attempt={attempt}
              />
              <Equipments
                equipments={equipments}
                systemId={system.id}
                isLoading={isLoading}
                isBusy={isBusy}
                attempt={attempt}
              />
              {system.showReports && thermostats && thermostats.length > 0 && (
                <Reports
                  key={system.id}
                  system={system}
                  pulls={pulls}
                  customer={customer}
                  navigation={navigation}
                  attempt={attempt}
                />
              )}
            </InTurn>
            {homeSold && <View style={styles.cover} />}
          </View>
        </ScrollView>
        <LoadingComponent spinner={isBusy} />
      </View>
      {isEditing && (
        <EditSystem name={system.name} isSaving={isBusy} onSave={rename} onClose={() => setEditing(false)} />
      )}
    </View>
  );
}

const useDevices = <Device extends { id: string }>(devices?: Device[] | null) =>
  useMemo(() => (devices ? removeDuplicatesById(devices) : undefined), [devices]);

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { flex: 1 },
    sections: { paddingBottom: Spacing.xl },
    // Dims what can be seen and scrolled but not used.
    cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.background.dark, opacity: 0.3 },
  });
