import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { Spacing } from '../layout';
import { Text } from '../Text';

export interface SwipeableRowProps {
  /** The text of the button that a swipe to the left reveals. */
  actionText: string;
  onAction: () => void;
  /** False: the row cannot be swiped. */
  enabled?: boolean;
  children: ReactNode;
}

/** A row with a destructive button beyond its end. Give the row a button for those who cannot swipe. */
export function SwipeableRow({ enabled = true, ...props }: SwipeableRowProps) {
  return enabled ? <SwipeArea {...props} /> : props.children;
}

/** The phone scrolls it by itself, so the row follows the finger however busy the app is. */
function SwipeArea({ actionText, onAction, children }: SwipeableRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState<number>();
  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      // Rests at either end: phones go by the offset, browsers by the page.
      snapToOffsets={[0]}
      pagingEnabled
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={width === undefined && styles.unmeasured}
    >
      <View style={{ width: width ?? '100%' }}>{children}</View>
      <Touchable
        aria-hidden
        tabIndex={-1}
        onPress={() => {
          scroller.current?.scrollTo({ x: 0 });
          onAction();
        }}
        style={styles.action}
      >
        <Text style={styles.actionText}>{actionText}</Text>
      </Touchable>
    </ScrollView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    unmeasured: { width: '100%' },
    action: {
      flex: 1,
      minWidth: 88,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: Spacing.l,
      backgroundColor: colors.background.error,
    },
    actionText: { color: colors.text.light, fontWeight: '500' },
  });
