/*
 * Draws one job as a row with two separate targets: the texts, which take the title's press, and
 * the options button beside them. It keeps no state and leaves the meaning of both presses to its
 * parent.
 */
import { StyleSheet, View } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import type { Job } from '@/store/jobRecords';
import { useThemeAwareObject, type Theme } from '@/theme';
import { timestampToDate } from '@/utils/records';

/**
 * Both handlers may be left out; a press then does nothing.
 */
interface JobListCardProps {
  job: Job;
  onPressIcon?: () => void;
  onPressTitle?: () => void;
}

export function JobListCard({ job, onPressIcon, onPressTitle }: JobListCardProps) {
  const styles = useThemeAwareObject(createStyles);
  // A job may lack its date, address or status. The date and the button's label then fall back to
  // an empty string, and the other texts stay blank.
  return (
    <View style={styles.card}>
      <Touchable onPress={onPressTitle} style={styles.texts}>
        <Text style={styles.detail}>{timestampToDate(job.created_at ?? '')}</Text>
        <Text numberOfLines={2} style={styles.address}>
          {job.address_1}
        </Text>
        <Text style={styles.detail}>{job.status?.name}</Text>
      </Touchable>
      <OptionsButton of={job.address_1 ?? ''} onPress={() => onPressIcon?.()} color={styles.icon.color} />
    </View>
  );
}

/**
 * minWidth 0 lets long texts shrink instead of pushing the button out of the row. The icon entry
 * is never used as a style; it only carries the theme's colour to the button.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      ...column,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingRight: Spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    texts: { flex: 1, minWidth: 0, gap: 2, paddingVertical: Spacing.m, paddingLeft: 15 },
    address: { fontSize: 18, fontWeight: '500' },
    detail: { color: colors.text.secondary, fontSize: 15 },
    icon: { color: colors.icon.primary },
  });
