import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FaultRecord } from '@/api/documents/records';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { IntlDateFormatter } from '@/components/common/IntlDateFormatter';
import { column, ROW_HEIGHT, Spacing } from '@/components/common/layout';
import { spokenSign } from '@/components/common/spokenSign';
import { StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getAlertTitle } from '@/utils/records';

interface FaultRowProps {
  fault: Pick<FaultRecord, 'id' | 'code' | 'header' | 'is_active' | 'reported_at'> & {
    status: { name: string };
  };
  onOpen: (faultId: string) => void;
  /** Lists whose rows are all `ROW_HEIGHT` high have room for two. */
  titleLines?: number;
}

/** One fault of a list: what is wrong and since when. */
export const FaultRow = memo(function FaultRow({ fault, onOpen, titleLines = 3 }: FaultRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable onPress={() => onOpen(fault.id)} style={styles.row}>
      <View style={styles.icon} {...(!fault.is_active && spokenSign('Resolved'))}>
        {fault.is_active ? (
          <StatusComponent status={fault.status.name} />
        ) : (
          <Icon name="check-circle" size={20} color={styles.resolved.color} />
        )}
      </View>
      <Text numberOfLines={titleLines} style={styles.title}>
        {getAlertTitle(fault)}
      </Text>
      {fault.reported_at && (
        <IntlDateFormatter
          dateToFormat={fault.reported_at}
          textLineLimit={1}
          maxFontSizeMultiplier={1}
          textWrapperStyle={styles.time}
        />
      )}
      <Icon name="chevron-thin-right" size={16} color={styles.chevron.color} />
    </Touchable>
  );
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      ...column,
      minHeight: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    icon: { width: 24, alignItems: 'center' },
    title: { flex: 1, minWidth: 0, color: colors.text.dark },
    time: { color: colors.text.secondary, fontSize: 14 },
    resolved: { color: colors.status.no_access },
    chevron: { color: colors.icon.secondary },
  });
