import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashboardService } from '@/api/services/dashboard';
import { FittedText } from '@/components/common/FittedText';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { StringConstants } from '@/constants/strings';
import { type Theme, useTheme, useThemeAwareObject } from '@/theme';
import { DashboardCardView } from './DashboardCardView';
import { HealthRing } from './HealthRing';
import { shareIn } from './shares';
import { useRepeatedReading, useWidgetReading } from './useDashboard';

type Summary = Awaited<ReturnType<typeof DashboardService.getDashboardSystemHealth>>;

const { Errors, SystemHealth: texts } = StringConstants;

const categories = ({ colors }: Theme) =>
  [
    { name: 'critical', label: 'Critical Error', color: colors.status.critical },
    { name: 'minor', label: 'Minor Error', color: colors.icon.warning },
    { name: 'reminder', label: 'Reminder', color: colors.text.tint },
    { name: 'online', label: 'OK', color: colors.background.success },
  ] as const;

/** The organisation's systems by what is wrong with them. */
export function SystemHealth() {
  const reading = useWidgetReading(DashboardService.getDashboardSystemHealth);
  useRepeatedReading(reading);

  return (
    <DashboardCardView title={texts.Title}>
      <ReadingView reading={reading} failureText={Errors.SomethingWentWrong} expectedHeight={210}>
        {(summary) => <Health summary={summary} />}
      </ReadingView>
    </DashboardCardView>
  );
}

const Health = memo(function Health({ summary }: { summary: Summary }) {
  const styles = useThemeAwareObject(createStyles);
  const { theme } = useTheme();
  const parts = categories(theme).map((category) => ({ ...category, ...shareIn(summary[category.name]) }));
  if (!parts.some(({ count }) => count > 0)) {
    return (
      <EmptyState
        text={Errors.NoData}
        picture={<Icon name="check-circle" size={60} color={theme.colors.icon.checkMark} />}
      />
    );
  }
  return (
    <View style={styles.content}>
      <HealthRing
        slices={parts.map(({ percentage, color }) => ({ share: percentage, color }))}
        errors={shareIn(summary.critical).count}
      />
      <View style={styles.legend}>
        {parts.map(({ name, label, color, count }) => (
          <View key={name} accessible accessibilityLabel={`${label}: ${count}`} style={styles.entry}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <FittedText maxFontSizeMultiplier={1.2} style={styles.label}>
              {label}
            </FittedText>
          </View>
        ))}
      </View>
    </View>
  );
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: Spacing.l,
      padding: 15,
    },
    legend: { flexShrink: 1, gap: Spacing.m },
    entry: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
    square: { width: 20, height: 20, borderRadius: 4 },
    label: { flexShrink: 1, color: colors.text.primary, fontSize: 14 },
  });
