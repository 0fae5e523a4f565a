import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { IconButton } from '@/components/common/IconButton';
import { ListRow } from '@/components/common/ListRow';
import { SectionHeader } from '@/components/common/SectionHeader';
import { kitLabels } from '@/components/common/kitLabels';
import { atColumnEnd, Spacing } from '@/components/common/layout';
import { useAttempt } from '@/components/common/useAttempt';
import { StringConstants } from '@/constants/strings';
import type { AssignedUserRecord } from '@/store/records';
import { useTheme } from '@/theme';
import { AssignUsersForm } from './AssignUsersForm';
import { formatTechnicianName } from './technicians';

interface AssignUsersProps {
  customerId: string;
  assignedUsers?: AssignedUserRecord[] | null;
  canAssign: boolean;
}

const nobody: AssignedUserRecord[] = [];

/** The technicians who look after a customer. */
export const AssignUsers = memo(function AssignUsers({
  customerId,
  assignedUsers,
  canAssign,
}: AssignUsersProps) {
  const { colors } = useTheme().theme;
  const [isAssigning, setAssigning] = useState(false);
  // A change sends the whole list, so the next one must wait for it, also in a form that was opened anew.
  const { isBusy, attempt } = useAttempt();
  const assigned = assignedUsers ?? nobody;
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
          customerId={customerId}
          assignedUsers={assigned}
          isBusy={isBusy}
          attempt={attempt}
          onClose={() => setAssigning(false)}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({ card: { marginBottom: Spacing.xl } });
