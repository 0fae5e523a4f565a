import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { atColumnEnd } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { PagedListView } from '@/components/common/lists/PagedListView';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import type { InvitedCustomerItem } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { breakableAddress } from '@/utils/text';
import type { InvitedList } from './useCustomerLists';
import { useInvitations } from './useInvitations';

const { Delete, Resend } = StringConstants.Alert.ButtonTitle;

const none: InvitedCustomerItem[] = [];

interface InvitedCustomersProps {
  list: InvitedList;
  offline: boolean;
  onInvite: () => void;
}

export function InvitedCustomers({ list, offline, onInvite }: InvitedCustomersProps) {
  const styles = useThemeAwareObject(createStyles);
  const invitations = useAppSelector((state) => state.customers.invitedCustomerList) ?? none;
  const { resend, confirmRemoval, waitingText } = useInvitations(list);
  const renderItem = useCallback(
    ({ item }: { item: InvitedCustomerItem }) => (
      <InvitationRow invitation={item} onResend={resend} onDelete={confirmRemoval} />
    ),
    [resend, confirmRemoval],
  );
  return (
    <>
      <PagedListView
        list={list}
        rows={invitations}
        renderItem={renderItem}
        emptyText={StringConstants.Errors.NoCustomerToDisplay}
        offline={offline}
      />
      <View style={styles.foot}>
        <TextButton text={StringConstants.Customers.Invite} onPress={onInvite} />
      </View>
      <LoadingComponent spinner={waitingText !== undefined} loadingText={waitingText} />
    </>
  );
}

interface InvitationRowProps {
  invitation: InvitedCustomerItem;
  onResend: (id: string) => void;
  onDelete: (id: string) => void;
}

const InvitationRow = memo(function InvitationRow({ invitation, onResend, onDelete }: InvitationRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const { id, email } = invitation;
  return (
    <ListRow
      title={breakableAddress(email)}
      titleLines={2}
      trailing={
        <>
          <TextButton text={Resend} onPress={() => onResend(id)} />
          <IconButton label={`${Delete} ${email}`} onPress={() => onDelete(id)} style={atColumnEnd}>
            <Icon name="minus-circle" size={24} color={styles.remove.color} />
          </IconButton>
        </>
      }
    />
  );
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    foot: {
      alignItems: 'center',
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    remove: { color: colors.text.error },
  });
