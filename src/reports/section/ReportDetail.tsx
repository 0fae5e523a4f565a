import { ScrollView, StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { dateText } from '@/utils/dateText';
import { StepTitleView } from '../StepTitleView';
import type { Report } from './useReports';

/** "March 5, 2025,2:07 pm" */
export const creationTime = ({ created_at }: Pick<Report, 'created_at'>): string =>
  dateText(created_at, 'MMMM d, yyyy,h:mm aaa');

export function ReportDetail({ reportData }: { reportData: Report }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <ScrollView>
      <StepTitleView title={reportData.name} />
      <View style={styles.page}>
        <Text style={styles.caption}>{StringConstants.Reports.CreatedBy}</Text>
        <Text selectable>{reportData.reporter_name}</Text>
        <Text>{creationTime(reportData)}</Text>
        {reportData.notes ? (
          <Text selectable style={styles.notes}>
            {reportData.notes}
          </Text>
        ) : null}
      </View>
    </ScrollView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { ...column, gap: Spacing.xs, padding: 15 },
    caption: { color: colors.text.secondary, fontSize: 15 },
    notes: { marginTop: Spacing.l },
  });
