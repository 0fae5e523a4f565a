import { StyleSheet, View } from 'react-native';
import { DashboardService } from '@/api/services/dashboard';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { hp, wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { DashboardCardView } from './DashboardCardView';
import { shareIn } from './shares';
import { useRepeatedReading, useWidgetReading } from './useDashboard';
import { WidgetCount } from './WidgetCount';

const { Errors, SystemAccess: texts } = StringConstants;

const levels = [
  { name: 'edit', label: 'adjust settings' },
  { name: 'view', label: 'monitor' },
  { name: 'no_access', label: 'no access' },
  { name: 'offline', label: 'offline' },
] as const;

type Summary = Awaited<ReturnType<typeof DashboardService.getDashboardSystemAccess>>;

const largestOf = (summary: Summary) => Math.max(...levels.map(({ name }) => shareIn(summary[name]).count));

/** What the dealer may do with the organisation's systems. */
export function SystemAccess() {
  const styles = useThemeAwareObject(createStyles);
  const reading = useWidgetReading(DashboardService.getDashboardSystemAccess);
  useRepeatedReading(reading);

  return (
    <DashboardCardView title={texts.Title}>
      <ReadingView reading={reading} failureText={Errors.SomethingWentWrong} expectedHeight={150}>
        {(summary) => (
          <View style={styles.rows}>
            {levels.map(({ name, label }) => {
              const { count, percentage } = shareIn(summary[name]);
              return (
                <View key={name} accessible style={styles.row}>
                  <WidgetCount count={count} largest={largestOf(summary)} />
                  <Text numberOfLines={2} style={styles.label}>
                    {label}
                  </Text>
                  <View style={styles.track}>
                    {count > 0 && <View style={[styles.bar, { width: `${percentage}%` }]} />}
                  </View>
                </View>
              );
            })}
          </View>
        )}
      </ReadingView>
    </DashboardCardView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    rows: { gap: Spacing.l, padding: 15 },
    row: { minHeight: hp(20), flexDirection: 'row', alignItems: 'center' },
    label: { width: 122 },
    track: { flex: 1, marginLeft: wp(Spacing.m) },
    bar: { height: hp(20), borderRadius: hp(3), backgroundColor: colors.background.progressbar },
  });
