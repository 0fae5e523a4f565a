/*
 * Lays a round icon button over whatever shares its parent view, centred near the lower edge and
 * without taking up room in the layout.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { Spacing, TOUCH_SIZE } from '../layout';
import { IconButton } from './IconButton';

/** Floats on the lower edge of a list that has changed elsewhere. Place it after the list, in the same view. */
export function RefreshButton({ onPress }: { onPress: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.place}>
      <IconButton label={kitLabels.refresh} onPress={onPress} style={styles.button}>
        <Icon name="refresh-cw" size={20} color={styles.icon.color} />
      </IconButton>
    </View>
  );
}

/**
 * `place` spans the full width to centre the button, so `box-none` is needed: without it the strip
 * beside the button would swallow touches meant for the list. Half of TOUCH_SIZE rounds
 * IconButton's square into a circle.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      right: 0,
      bottom: Spacing.l,
      left: 0,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
    button: {
      borderRadius: TOUCH_SIZE / 2,
      backgroundColor: colors.button.primary,
      boxShadow: `0 2px 8px ${colors.backdrop.reducedOpacity}`,
    },
    icon: { color: colors.icon.light },
  });
