import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Spacing } from './layout';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface SwipeableRowProps {
  /** The text of the button that a swipe to the left reveals. */
  actionText: string;
  onAction: () => void;
  /** False: the row cannot be swiped. */
  enabled?: boolean;
  children: ReactNode;
}

/** A row with a destructive button behind it. Screen readers offer the same action without the swipe. */
export function SwipeableRow({ actionText, onAction, enabled = true, children }: SwipeableRowProps) {
  const styles = useThemeAwareObject(createStyles);
  if (!enabled) return children;
  return (
    <ReanimatedSwipeable
      friction={1.5}
      rightThreshold={40}
      overshootRight={false}
      renderRightActions={(_progress, _translation, methods) => (
        <Touchable
          onPress={() => {
            methods.close();
            onAction();
          }}
          style={styles.action}
        >
          <Text style={styles.actionText}>{actionText}</Text>
        </Touchable>
      )}
    >
      <View
        accessible
        accessibilityActions={[{ name: 'delete', label: actionText }]}
        onAccessibilityAction={onAction}
      >
        {children}
      </View>
    </ReanimatedSwipeable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    action: {
      minWidth: 88,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: Spacing.l,
      backgroundColor: colors.background.error,
    },
    actionText: { color: colors.text.light, fontWeight: '500' },
  });
