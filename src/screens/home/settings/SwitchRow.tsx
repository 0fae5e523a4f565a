/*
 * Adapts SwitchView to the look of a card's row and passes the state and the toggle straight
 * through, keeping none itself.
 */
import { StyleSheet } from 'react-native';
import { SwitchView } from '@/components/common/buttons/SwitchView';
import { ROW_HEIGHT, Spacing } from '@/components/common/layout';
import { useThemeAwareObject, type Theme } from '@/theme';

interface SwitchRowProps {
  text: string;
  isOn: boolean;
  id: string;
  /**
   * Receives the id and not the new state, so the owner of the choices works out the change and
   * one handler can serve several switches.
   */
  onToggle: (id: string) => void;
}

/** A switch among the rows of a card. */
export function SwitchRow({ text, isOn, id, onToggle }: SwitchRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <SwitchView
      name={text}
      isEnabled={isOn}
      enableKey={id}
      onSwitchValueChangeKey={onToggle}
      viewStyles={styles.row}
      switchTextStyles={styles.text}
    />
  );
}

/**
 * The top and right borders are set to zero so that the divider is drawn at the bottom.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: ROW_HEIGHT,
      paddingVertical: Spacing.xs,
      borderTopWidth: 0,
      borderRightWidth: 0,
      borderBottomWidth: 1,
      borderColor: colors.stroke.divider,
    },
    text: { flex: 1 },
  });
