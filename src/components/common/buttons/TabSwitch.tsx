/*
 * Draws one pressable tab for each entry of `tabs` and marks the one whose key equals `selected`.
 * The choice belongs to the caller: a press only reports its key through `onSelect`, and the mark
 * moves once `selected` comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { column, Spacing } from '../layout';
import { Text } from '../Text';
import { Touchable } from './Touchable';

interface TabSwitchProps<Key extends string> {
  /**
   * Keys must differ from each other: they identify the tabs to React and decide which one is
   * marked.
   */
  tabs: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
}

/** A row of equal tabs above the lists that they choose between. */
export function TabSwitch<Key extends string>({ tabs, selected, onSelect }: TabSwitchProps<Key>) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.ground}>
      <View accessibilityRole="tablist" style={styles.row}>
        {tabs.map(({ key, label }) => {
          // Drives the look and what screen readers hear together. Pressing the tab that is
          // already selected still calls `onSelect`.
          const isSelected = key === selected;
          return (
            <Touchable
              key={key}
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(key)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <Text numberOfLines={2} style={[styles.label, isSelected && styles.selectedLabel]}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Each tab has its 3-pixel lower border from the start, only transparent, so selecting one
 * recolours it without shifting the label.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.secondary },
    row: { ...column, flexDirection: 'row' },
    tab: {
      flex: 1,
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: Spacing.s,
      paddingVertical: Spacing.xs,
      borderBottomWidth: 3,
      borderBottomColor: 'transparent',
    },
    selected: { backgroundColor: colors.background.primary, borderBottomColor: colors.icon.primary },
    label: { fontSize: 16, textAlign: 'center' },
    selectedLabel: { fontWeight: 'bold' },
  });
