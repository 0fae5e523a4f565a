import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Spacing } from './layout';
import type { SwipeableRowProps } from './SwipeableRow';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** The part of a swipeable row that needs the libraries for gestures and animation. */
export function SwipeArea({ actionText, onAction, children }: SwipeableRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <GestureHandlerRootView>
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
    </GestureHandlerRootView>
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
