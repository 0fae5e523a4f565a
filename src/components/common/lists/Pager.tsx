/*
 * Shows the place among the pages and offers the neighbours on both sides. It keeps no page of its
 * own: a press only reports the wanted number, and the text changes once the parent passes another
 * `page`.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { Text } from '../Text';

interface PagerProps {
  page: number;
  totalPages: number;
  /** While another page is awaited. */
  disabled?: boolean;
  /**
   * Receives the number of the page to show, not a step.
   */
  onTurn: (page: number) => void;
}

/** Turns the pages of a section: "2 of 5" between two arrows. */
export function Pager({ page, totalPages, disabled = false, onTurn }: PagerProps) {
  const styles = useThemeAwareObject(createStyles);
  const arrow = (direction: 'left' | 'right', target: number) => {
    // On page 1 of 5 the left target is 0 and leads nowhere, while the right one is 2. The icon's
    // colour follows this alone, so waiting for a page does not recolour it.
    const leads = target >= 1 && target <= totalPages;
    return (
      <IconButton
        label={direction === 'left' ? kitLabels.previous : kitLabels.next}
        onPress={() => onTurn(target)}
        disabled={disabled || !leads}
      >
        <Icon
          name={`chevron-thin-${direction}`}
          size={20}
          color={leads ? styles.usable.color : styles.ended.color}
        />
      </IconButton>
    );
  };
  return (
    <View style={styles.row}>
      {arrow('left', page - 1)}
      <Text>{`${page} of ${totalPages}`}</Text>
      {arrow('right', page + 1)}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    usable: { color: colors.icon.primary },
    ended: { color: colors.icon.disabled },
  });
