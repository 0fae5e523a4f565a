import { useCallback, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { getProfile } from '@/api/documents/users';
import { GraphqlExecutor } from '@/api/executor';
import { setSystem } from '@/api/services/actions';
import { TextButton } from '@/components/common/buttons/TextButton';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { keptAnswer } from '@/components/common/reading/keptAnswer';
import { useReadingOf } from '@/components/common/reading/useReading';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { AwaitedPage } from '@/components/common/waiting/ContentState';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { customerName } from '@/components/customers/customers';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import { useAppDispatch, useAppSelector } from '@/store';
import type { LocationRecord, SystemRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { UserType } from '@/utils/common';
import { useDeletion } from '../useDeletion';
import { AddSystemWizard } from '../wizard/AddSystemWizard';
import { AssignUsers } from './AssignUsers';
import { CardWithButton } from './CardWithButton';
import { ContactRows } from './ContactRows';
import { contactsOf } from './contacts';
import { EditCustomer } from './EditCustomer';
import { EditLocation } from './EditLocation';
import { LocationCard } from './LocationCard';
import { texts } from './texts';
import { useCustomer } from './useCustomer';
import { useCustomerActions } from './useCustomerActions';

type Props = CustomerScreenProps<'CustomerDetail'>;

const { ActionSheetOptionsTitle, Alert, NoSystem } = StringConstants;

/** One customer: how to reach them, their homes with the systems, and the technicians who look after them. */
export function CustomerDetail(props: Props) {
  // Another tab may open another customer while this screen is open.
  return <OpenCustomer key={props.route.params.id} {...props} />;
}

function OpenCustomer({ navigation, route }: Props) {
  const { id, title } = route.params;
  const styles = useThemeAwareObject(createStyles);
  const showOptions = useOptionSheet();
  const isTechnician = useRole() === UserType.Technician;
  const { customer, error, absence, ...source } = useCustomer(id);
  const isOwnDeletion = useDeletion(absence !== undefined, texts.absences[absence ?? 'deleted'], () =>
    navigation.popTo(Routes.CustomerListing),
  );
  const { isBusy, attempt, reload, refresh, deleteCustomer, deleteLocation } = useCustomerActions(
    id,
    source,
    isOwnDeletion,
  );
  const openSystem = useOpenSystem(navigation);
  const [isEditing, setEditing] = useState(false);
  const [editedLocation, editLocation] = useState<LocationRecord>();
  const [isAddingSystem, setAdding] = useState(false);

  const openOptions = () =>
    showOptions([
      ...(customer ? contactsOf(customer) : []),
      { text: ActionSheetOptionsTitle.Refresh, onPress: refresh },
      ...(customer ? [{ text: ActionSheetOptionsTitle.EditCustomer, onPress: () => setEditing(true) }] : []),
      ...(customer && !isTechnician
        ? [
            {
              text: ActionSheetOptionsTitle.DeleteCustomer,
              onPress: () => confirmDeletion(Alert.Message.DeleteCustomerOrLocation, deleteCustomer),
              destructive: true,
            },
          ]
        : []),
    ]);

  const locations = customer?.locations ?? [];
  const currentLocation = locations.find(({ id: other }) => other === editedLocation?.id);
  const addSystem = <TextButton text={ActionSheetOptionsTitle.AddSystem} onPress={() => setAdding(true)} />;
  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={customer ? customerName(customer) : title}
        navigation={navigation}
        showRightOption
        triggerActionSheetMode
        triggerActionSheet={openOptions}
      />
      <View style={styles.content}>
        {!customer && <AwaitedPage failure={error} onRefresh={reload} />}
        {customer && (
          <FlatList
            data={locations}
            keyExtractor={(location) => location.id}
            keyboardShouldPersistTaps="handled"
            refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
            ListHeaderComponent={
              <>
                {error !== '' && <FailureNotice reason={error} onRefresh={reload} />}
                <ContactRows phone_number={customer.phone_number} email={customer.email} />
                {locations.length > 0 && <SectionHeader title={texts.systems}>{addSystem}</SectionHeader>}
              </>
            }
            renderItem={({ item }) => (
              <LocationCard
                location={item}
                onOpenSystem={openSystem}
                onDelete={deleteLocation}
                onEdit={editLocation}
              />
            )}
            ListEmptyComponent={
              <View style={styles.noSystem}>
                <CardWithButton
                  title={NoSystem.title}
                  description={NoSystem.content}
                  touchableText={NoSystem.touchableText}
                  onPress={refresh}
                />
                {addSystem}
              </View>
            }
            ListFooterComponent={
              <AssignUsers
                customerId={id}
                assignedUsers={customer.assigned_users}
                canAssign={!isTechnician}
              />
            }
          />
        )}
        <LoadingComponent spinner={isBusy} />
      </View>
      {isEditing && customer && (
        <EditCustomer
          customer={customer}
          isBusy={isBusy}
          attempt={attempt}
          onClose={() => setEditing(false)}
        />
      )}
      {editedLocation && (
        <EditLocation
          location={currentLocation ?? editedLocation}
          isDeleted={!currentLocation}
          isBusy={isBusy}
          attempt={attempt}
          onSaved={reload}
          onClose={() => editLocation(undefined)}
        />
      )}
      {isAddingSystem && <AddSystemWizard customerId={id} onClose={() => setAdding(false)} />}
    </View>
  );
}

async function readRole(_userId: string): Promise<number | undefined> {
  const role = (await GraphqlExecutor.execute(getProfile)).data?.getProfile?.role;
  return role ? Number(role.id) : undefined;
}
const keptRole = keptAnswer<number | undefined, string>();

/** The role as the cloud knows it now; until it answers, the one that the user signed in with. */
function useRole(): number | undefined {
  const { user_id, role_id } = useAppSelector(({ user }) => user.userPreference) ?? {};
  return useReadingOf(user_id ?? undefined, readRole, keptRole).shown?.answer ?? role_id ?? undefined;
}

function useOpenSystem(navigation: Props['navigation']) {
  const dispatch = useAppDispatch();
  return useCallback(
    (system: SystemRecord) => {
      dispatch(setSystem(system));
      navigation.navigate(Routes.SystemDetail, {
        currentSystem: system.id,
        customerId: system.customer_id,
      });
    },
    [dispatch, navigation],
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { flex: 1 },
    noSystem: { alignItems: 'center' },
  });
