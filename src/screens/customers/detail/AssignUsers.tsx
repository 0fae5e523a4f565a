import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { replaceCustomer, selected } from '@/api/live/selection';
import { showAnswer } from '@/api/live/showAnswer';
import { CustomerService } from '@/api/services';
import { present } from '@/api/services/answers';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Icon } from '@/components/common/Icon';
import { kitLabels } from '@/components/common/kitLabels';
import { atColumnEnd, Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import type { AssignedUserRecord } from '@/store/records';
import { useTheme } from '@/theme';
import { inTurn } from '@/utils/inTurn';
import { AssignUsersForm, type TeamChange } from './AssignUsersForm';
import { formatTechnicianName } from './technicians';

interface AssignUsersProps {
  customerId: string;
  assignedUsers?: AssignedUserRecord[] | null;
  canAssign: boolean;
}

const service = new CustomerService();
const nobody: AssignedUserRecord[] = [];

/** The technicians who look after a customer. */
export const AssignUsers = memo(function AssignUsers({
  customerId,
  assignedUsers,
  canAssign,
}: AssignUsersProps) {
  const { colors } = useTheme().theme;
  const [isAssigning, setAssigning] = useState(false);
  const { attempt } = useAttempt();
  const { isBusy, run } = useOneAtATime();
  const assigned = assignedUsers ?? nobody;

  /** The cloud takes the whole list: what did not build on its present one, or on the last tap, would undo others' changes. */
  const saveAssigned = async (change: TeamChange) => {
    const answer = await service.getUsersAssignedToCustomer(customerId);
    const users = change(present(answer, 'Failed to get the assigned users').assigned_users ?? []);
    await service.assignUsersToCustomer(
      customerId,
      users.map(({ id }) => id),
    );
    return users;
  };
  const show = (users: AssignedUserRecord[]) => {
    const customer = selected.customer();
    if (customer?.id === customerId) replaceCustomer(customer, { ...customer, assigned_users: users });
  };
  const assign = (change: TeamChange) => {
    const save = () => inTurn(`team of ${customerId}`, () => saveAssigned(change));
    return attempt(() => showAnswer(save, show), { failed: failureMessage, toastDelay: 0 });
  };
  return (
    <>
      <SectionHeader title={StringConstants.AssignUsers.AssignedTechs}>
        {canAssign && (
          <IconButton label={kitLabels.add} onPress={() => setAssigning(true)} style={atColumnEnd}>
            <Icon name="add" size={25} color={colors.text.pressable} />
          </IconButton>
        )}
      </SectionHeader>
      <Card style={styles.card}>
        {assigned.length === 0 && <ListRow title={StringConstants.AssignUsers.NoneAssigned} disabled />}
        {assigned.map((user) => (
          <ListRow key={user.id} title={formatTechnicianName(user)} />
        ))}
      </Card>
      {isAssigning && (
        <AssignUsersForm
          assignedUsers={assigned}
          isBusy={isBusy}
          onAssign={(change) => void run(() => assign(change))}
          onClose={() => setAssigning(false)}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({ card: { marginBottom: Spacing.xl } });
