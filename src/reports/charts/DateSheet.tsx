import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { NewsArea } from '@/components/common/NewsArea';
import { BottomSheet } from '@/components/common/sheets/BottomSheet';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getWeekDay } from './axes';
import { texts } from './texts';

interface DateSheetProps {
  visible: boolean;
  onClose: () => void;
  selected: Date;
  earliest: Date;
  onSelect: (date: Date) => void;
}

/** A bit less than a seventh of a week: a phone that rounds up would push Saturday into the next line. */
const DAY_WIDTH = 14.28;

/** A calendar of the days up to today. A press on a day chooses it and closes the sheet. */
export function DateSheet({ visible, onClose, ...days }: DateSheetProps) {
  return (
    <BottomSheet visible={visible} onClose={onClose} title={texts.date}>
      <Calendar onClose={onClose} {...days} />
    </BottomSheet>
  );
}

function Calendar({ onClose, selected, earliest, onSelect }: Omit<DateSheetProps, 'visible'>) {
  const styles = useThemeAwareObject(createStyles);
  const [month, setMonth] = useState(() => startOfMonth(selected));
  const now = new Date();
  const first = startOfDay(earliest);
  const days = Array.from({ length: getDaysInMonth(month) }, (_, index) => addDays(month, index));
  const arrow = (label: string, icon: 'chevron-left' | 'chevron-right', to: Date, isOffered: boolean) => (
    <IconButton label={label} onPress={() => setMonth(to)} disabled={!isOffered}>
      <Icon name={icon} size={24} color={styles.arrow.color} />
    </IconButton>
  );
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        {arrow(texts.previousMonth, 'chevron-left', addMonths(month, -1), month > first)}
        <NewsArea news={format(month, 'MMMM yyyy')} style={styles.month}>
          <Text style={styles.monthText}>{format(month, 'MMMM yyyy')}</Text>
        </NewsArea>
        {arrow(texts.nextMonth, 'chevron-right', addMonths(month, 1), addMonths(month, 1) <= now)}
      </View>
      <View style={styles.days} aria-hidden>
        {Array.from({ length: 7 }, (_, index) => (
          <Text key={index} style={[styles.cell, styles.weekDay]}>
            {getWeekDay(addDays(month, index - month.getDay()))}
          </Text>
        ))}
      </View>
      <View style={styles.days}>
        <View style={{ width: `${month.getDay() * DAY_WIDTH}%` }} />
        {days.map((day) => {
          const isSelected = isSameDay(day, selected);
          const isOffered = day >= first && day <= now;
          return (
            <Touchable
              key={day.getDate()}
              accessibilityLabel={format(day, 'MMMM d, yyyy')}
              aria-selected={isSelected}
              disabled={!isOffered}
              onPress={() => {
                onClose();
                onSelect(day);
              }}
              style={styles.cell}
            >
              <View style={[styles.day, isSelected && styles.selected]}>
                <Text
                  style={[styles.number, !isOffered && styles.absent, isSelected && styles.selectedNumber]}
                >
                  {day.getDate()}
                </Text>
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    calendar: { minHeight: 7 * TOUCH_SIZE + 40, paddingHorizontal: Spacing.m, paddingBottom: Spacing.l },
    header: { flexDirection: 'row', alignItems: 'center' },
    month: { flex: 1 },
    monthText: { color: colors.text.dark, fontWeight: '500', textAlign: 'center' },
    arrow: { color: colors.icon.primary },
    days: { flexDirection: 'row', flexWrap: 'wrap' },
    cell: { width: `${DAY_WIDTH}%`, minHeight: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
    weekDay: { minHeight: 28, color: colors.text.secondary, fontSize: 13, textAlign: 'center' },
    day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
    selected: { backgroundColor: colors.icon.primary },
    number: { color: colors.text.dark },
    absent: { color: colors.text.secondary, opacity: 0.5 },
    selectedNumber: { color: colors.text.light, fontWeight: 'bold' },
  });
