import { type DimensionValue, ScrollView, StyleSheet, View } from 'react-native';
import { READABLE_WIDTH } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { announcement, formatEndDate } from './announcements';
import { Bullet } from './Bullet';
import type { PopupContent } from './notices';
import { renderTextWithBold } from './renderTextWithBold';
import { SuccessorLink, SuccessorPicture } from './Successor';

const { Maintenance } = StringConstants;
const DEFAULT_WIDTH = '80%';

interface MaintenanceDetailsProps extends PopupContent {
  severity: string;
  endDate?: string;
  width?: DimensionValue;
}

/** A notice in full: what changes and when, and the way to the new app. */
export function MaintenanceDetails({
  severity,
  endDate,
  width = DEFAULT_WIDTH,
  ...popupContent
}: MaintenanceDetailsProps) {
  const styles = useThemeAwareObject(createStyles);
  const news = announcement(severity);
  const withBold = (text: string) =>
    renderTextWithBold(text, { date: formatEndDate(endDate) }, { baseStyle: null, boldStyle: styles.bold });

  return (
    <ScrollView bounces={false} style={styles.screen} contentContainerStyle={[styles.column, { width }]}>
      {news && (
        <View>
          <Text accessibilityRole="header" style={[styles.title, styles.bold]}>
            {news.title}
          </Text>
          <Text style={styles.text}>{withBold(news.message)}</Text>
          <Text style={[styles.text, styles.bold]}>{Maintenance.RebrandingDetails}</Text>
          {news.points.map((point) => (
            <Bullet key={point}>{withBold(point)}</Bullet>
          ))}
        </View>
      )}
      <SuccessorPicture image={popupContent.image} />
      <SuccessorLink popupContent={popupContent} buttonText={Maintenance.DownloadButton} />
    </ScrollView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    column: { alignSelf: 'center', maxWidth: READABLE_WIDTH, gap: hp(16), paddingVertical: hp(24) },
    title: { fontSize: 22 },
    text: { marginTop: hp(14), fontSize: 16, lineHeight: 22 },
    bold: { color: colors.text.highlight, fontWeight: 'bold' },
  });
