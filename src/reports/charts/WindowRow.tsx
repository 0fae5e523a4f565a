import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { FittedText } from '@/components/common/FittedText';
import { Icon } from '@/components/common/Icon';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { ChartWindow } from './chartWindow';
import { DateSheet } from './DateSheet';
import { texts } from './texts';
import { ChartType } from './types';

interface WindowRowProps {
  window: ChartWindow;
  earliest: Date;
  isLoading: boolean;
  /** Absent when there is nothing newer. */
  onNewer?: () => void;
  onOlder?: () => void;
  onPick: (date: Date) => void;
}

const dateText = (date: Date) => format(date, 'MMMM dd');

/** The days that the chart shows, between the steps to those before and after. */
export function WindowRow({ window, earliest, isLoading, onNewer, onOlder, onPick }: WindowRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const [isPicking, setPicking] = useState(false);
  const arrow = (label: string, icon: 'chevron-left' | 'chevron-right', step?: () => void) => (
    <IconButton label={label} onPress={() => step?.()} disabled={!step || isLoading}>
      <Icon name={icon} size={26} color={styles.icon.color} />
    </IconButton>
  );
  return (
    <View style={styles.row}>
      {arrow(texts.older, 'chevron-left', onOlder)}
      <Touchable
        disabled={isLoading}
        onPress={() => setPicking(true)}
        style={[styles.dates, isLoading && styles.resting]}
      >
        <Icon name="calendar" size={20} color={styles.icon.color} />
        <FittedText style={styles.text}>
          {window.view === ChartType.day
            ? dateText(window.start)
            : `${dateText(window.start)} - ${dateText(window.end)}`}
        </FittedText>
      </Touchable>
      {arrow(texts.newer, 'chevron-right', onNewer)}
      <DateSheet
        visible={isPicking}
        onClose={() => setPicking(false)}
        selected={window.start}
        earliest={earliest}
        onSelect={onPick}
      />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.s },
    dates: {
      flexShrink: 1,
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingHorizontal: Spacing.s,
    },
    resting: { opacity: 0.5 },
    text: { flexShrink: 1, color: colors.text.dark, fontSize: 16 },
    icon: { color: colors.icon.primary },
  });
