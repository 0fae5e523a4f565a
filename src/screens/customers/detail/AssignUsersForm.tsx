import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CustomerService } from '@/api/services';
import { IconButton } from '@/components/common/buttons/IconButton';
import { SearchField } from '@/components/common/fields/SearchField';
import { HeaderShell } from '@/components/common/headers/HeaderShell';
import { Icon } from '@/components/common/Icon';
import { atColumnEnd } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { LongList } from '@/components/common/lists/LongList';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { useReadingOf } from '@/components/common/reading/useReading';
import { ModalShell } from '@/components/common/sheets/ModalShell';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { USER_EXIST_TIMEOUT } from '@/constants/timeouts';
import type { AssignedUserRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showToast } from '@/utils/common';
import { removeDuplicatesById } from '@/utils/records';
import { breakableAddress } from '@/utils/text';
import { findTechnicians, formatTechnicianName } from './technicians';

/** Makes a change in whoever is assigned by then, also by a colleague. */
export type TeamChange = (assigned: AssignedUserRecord[]) => AssignedUserRecord[];

interface AssignUsersFormProps {
  assignedUsers: AssignedUserRecord[];
  /** A change is being saved: the next one waits for it. */
  isBusy: boolean;
  onAssign: (change: TeamChange) => void;
  onClose: () => void;
}

const { AssignUsers, Errors, Swipe, Toast } = StringConstants;
const service = new CustomerService();

const readTechnicians = async (): Promise<AssignedUserRecord[]> =>
  (await service.getUsersToAssignCustomer()).data?.getUsersToAssignCustomer ?? [];

/** A tap assigns one of the organisation's technicians; the cross takes an assigned one away. */
export function AssignUsersForm({ assignedUsers, isBusy, onAssign, onClose }: AssignUsersFormProps) {
  const styles = useThemeAwareObject(createStyles);
  const [query, setQuery] = useState('');
  const { shown, failed, awaited, retry } = useReadingOf('technicians', readTechnicians);
  const technicians = shown?.answer;
  const isAssigned = ({ id }: AssignedUserRecord) => assignedUsers.some((user) => user.id === id);

  const add = (user: AssignedUserRecord) =>
    isAssigned(user)
      ? showToast(Toast.UserExists, USER_EXIST_TIMEOUT)
      : onAssign((assigned) => removeDuplicatesById([...assigned, user]));
  const remove = (user: AssignedUserRecord) =>
    onAssign((assigned) => assigned.filter(({ id }) => id !== user.id));

  const header = (
    <HeaderShell color={styles.page.backgroundColor} signs="dark">
      <SearchField
        value={query}
        onChangeText={setQuery}
        onCancel={onClose}
        editable={technicians !== undefined}
      />
    </HeaderShell>
  );
  return (
    <ModalShell visible onRequestClose={onClose} header={header}>
      <View style={[styles.page, styles.available]}>
        {awaited && <LoadingState />}
        {failed && <ErrorState text={failureMessage(failed.reason)} onAction={retry} />}
        {technicians && (
          <LongList
            search={query}
            data={findTechnicians(technicians, query)}
            keyExtractor={({ id }) => id}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={<EmptyState text={Errors.NoSearchResults} />}
            renderItem={({ item }) => (
              <ListRow
                title={breakableAddress(formatTechnicianName(item))}
                titleLines={2}
                onPress={() => add(item)}
                trailing={isAssigned(item) && <Icon name="checkmark" size={22} color={styles.check.color} />}
              />
            )}
          />
        )}
      </View>
      <View style={styles.assigned}>
        <SectionHeader title={AssignUsers.AssignedTechs} />
        <FlatList
          data={assignedUsers}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<ListRow title={AssignUsers.NoneAssigned} disabled />}
          renderItem={({ item }) => (
            <ListRow
              title={breakableAddress(formatTechnicianName(item))}
              titleLines={2}
              trailing={
                <IconButton
                  label={`${Swipe.Delete} ${formatTechnicianName(item)}`}
                  onPress={() => remove(item)}
                  style={atColumnEnd}
                >
                  <Icon name="minus-circle" size={26} color={styles.remove.color} />
                </IconButton>
              }
            />
          )}
        />
      </View>
      <LoadingComponent spinner={isBusy} />
    </ModalShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background.primary },
    available: { flex: 1, borderTopWidth: 1, borderTopColor: colors.stroke.divider },
    assigned: {
      maxHeight: '45%',
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
      backgroundColor: colors.background.wrapper,
    },
    check: { color: colors.icon.primary },
    remove: { color: colors.icon.danger },
  });
