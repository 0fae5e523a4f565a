import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { onUserCountUpdate } from '@/api/documents';
import type { OnUserCountUpdateSubscription } from '@/api/documents/schema.generated';
import { present } from '@/api/services/answers';
import { MembersService } from '@/api/services/dashboard';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { DashboardCardView } from './DashboardCardView';
import { useWidgetReading } from './useDashboard';
import { useLiveCount } from './useLiveCount';
import { WidgetCount } from './WidgetCount';

const { Errors, TeamMembers } = StringConstants;

const roles = [
  { name: 'admin', label: 'administrators' },
  { name: 'technician', label: 'technicians' },
  { name: 'installer', label: 'installers' },
] as const;

type Counts = Record<(typeof roles)[number]['name'], number | null>;

const largestOf = (counts: Counts) => Math.max(...roles.map(({ name }) => counts[name] ?? 0));

const readCounts = async (): Promise<Counts> =>
  present(await MembersService.getWidgetMembersCount(), Errors.SomethingWentWrong);

/** How many people of each role work for the organisation. They are managed elsewhere. */
export function MembersDash() {
  const styles = useThemeAwareObject(createStyles);
  const reading = useWidgetReading(readCounts);
  const { load, accept } = reading;
  const reload = useCallback(() => void load(1), [load]);
  const takePush = useCallback(
    (pushed: OnUserCountUpdateSubscription | null) => {
      const counts = pushed?.onUserCountUpdate?.user_count;
      if (counts) accept(1, counts);
    },
    [accept],
  );
  useLiveCount(onUserCountUpdate, takePush, reload);

  return (
    <DashboardCardView title={TeamMembers.Title}>
      <ReadingView reading={reading} failureText={Errors.SomethingWentWrong} expectedHeight={105}>
        {(counts) => (
          <View style={styles.rows}>
            {roles.map(({ name, label }) => {
              const count = counts[name] ?? 0;
              return (
                <View key={name} accessible style={styles.row}>
                  <WidgetCount count={count} largest={largestOf(counts)} style={count === 0 && styles.none} />
                  <Text style={count === 0 && styles.none}>{label}</Text>
                </View>
              );
            })}
          </View>
        )}
      </ReadingView>
      <Text style={styles.description}>{TeamMembers.Description}</Text>
    </DashboardCardView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    rows: { gap: Spacing.m, paddingTop: 15, paddingHorizontal: 15 },
    row: { flexDirection: 'row', alignItems: 'center' },
    none: { color: colors.text.secondary },
    description: { padding: 15, color: colors.text.secondary, fontSize: 15 },
  });
