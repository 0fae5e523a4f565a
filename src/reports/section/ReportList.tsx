import { ScrollView, StyleSheet, useWindowDimensions, View, type ScrollViewProps } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { CardRow } from '@/components/common/lists/CardRow';
import { Text } from '@/components/common/Text';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { creationTime } from './ReportDetail';
import type { Report, useReports } from './useReports';

type ReportListProps = Omit<ReturnType<typeof useReports>, 'remove'> & {
  onOptions: (report: Report) => void;
};

/** Less than one page of rows, so that there is always something to scroll to. */
const MOST_HEIGHT = 430;

/** How far from its end, in heights of the list, the next page is asked for. */
const READ_AHEAD = 0.3;

/** The rows scroll on their own: the sections around them stay within reach. */
export function ReportList({
  reports,
  isLoading,
  isLoadingMore,
  failure,
  readOn,
  refresh,
  onOptions,
}: ReportListProps) {
  const styles = useThemeAwareObject(createStyles);
  const { height } = useWindowDimensions();

  if (reports.length === 0) {
    if (isLoading) return <LoadingState />;
    if (!failure) return <EmptyState text={StringConstants.Reports.NoReports} />;
    return <ErrorState text={failureMessage(failure)} onAction={() => void refresh()} />;
  }

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (rest < READ_AHEAD * layoutMeasurement.height) readOn();
  };
  return (
    <>
      {failure !== undefined && (
        <FailureNotice reason={failureMessage(failure)} onRefresh={() => void refresh()} />
      )}
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={onScroll}
        style={{ maxHeight: Math.min(MOST_HEIGHT, height * 0.55) }}
      >
        {reports.map((report) => (
          <CardRow key={report.id}>
            <View style={styles.texts}>
              <Text style={styles.detail}>{report.type}</Text>
              <Text numberOfLines={2} style={styles.name}>
                {report.name}
              </Text>
              <Text style={styles.detail}>{creationTime(report)}</Text>
            </View>
            <OptionsButton of={report.name} onPress={() => onOptions(report)} color={styles.more.color} />
          </CardRow>
        ))}
        {isLoadingMore && <LoadingState />}
      </ScrollView>
    </>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    texts: { flex: 1, gap: 2 },
    name: { color: colors.text.dark, fontWeight: '500' },
    detail: { color: colors.text.secondary, fontSize: 15 },
    more: { color: colors.icon.primary },
  });
