import { useRef, useState, type ReactNode } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { ROW_HEIGHT, TOUCH_SIZE } from '@/components/common/layout';
import { type Theme, useThemeAwareObject } from '@/theme';
import { move } from './widgetChoice';

interface DraggableRowsProps<Item> {
  items: Item[];
  /** Draws a row of `ROW_HEIGHT` with the handle in it. */
  renderItem: (item: Item, handle: ReactNode) => ReactNode;
  /** The dropped order stays on show until this has ended. */
  onReorder: (items: Item[]) => Promise<unknown>;
  onDragging: (isDragging: boolean) => void;
}

interface Drag {
  from: number;
  to: number;
  /** Where the finger took hold. */
  start: number;
}

/** A short list that is put into another order by the handles of its rows. */
export function DraggableRows<Item extends { id: string; name: string }>({
  items,
  renderItem,
  onReorder,
  onDragging,
}: DraggableRowsProps<Item>) {
  const styles = useThemeAwareObject(createStyles);
  const [dropped, setDropped] = useState<Item[]>();
  const [drag, setDrag] = useState<Drag>();
  const distance = useRef(new Animated.Value(0)).current;
  const rows = dropped ?? items;

  const reorder = async (from: number, to: number) => {
    if (to === from || to < 0 || to >= rows.length) return;
    const order = move(rows, from, to);
    setDropped(order);
    await onReorder(order);
    setDropped(undefined);
  };
  const end = (to: number | undefined) => {
    setDrag(undefined);
    onDragging(false);
    if (drag && to !== undefined) void reorder(drag.from, to);
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag) return;
    const highest = -drag.from * ROW_HEIGHT;
    const lowest = (rows.length - 1 - drag.from) * ROW_HEIGHT;
    const moved = Math.min(Math.max(nativeEvent.pageY - drag.start, highest), lowest);
    distance.setValue(moved);
    const to = drag.from + Math.round(moved / ROW_HEIGHT);
    if (to !== drag.to) setDrag({ ...drag, to });
  };

  const handle = (item: Item, index: number) => (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={`Move ${item.name}`}
      accessibilityActions={[
        { name: 'increment', label: 'Move up' },
        { name: 'decrement', label: 'Move down' },
      ]}
      onAccessibilityAction={({ nativeEvent }) =>
        void reorder(index, nativeEvent.actionName === 'increment' ? index - 1 : index + 1)
      }
      onStartShouldSetResponder={() => !dropped}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        distance.setValue(0);
        setDrag({ from: index, to: index, start: nativeEvent.pageY });
        onDragging(true);
        // Keeps the page from scrolling along.
        return true;
      }}
      onResponderMove={follow}
      onResponderRelease={() => end(drag?.to)}
      onResponderTerminate={() => end(undefined)}
      style={styles.handle}
    >
      <Icon name="menu" size={22} color={styles.icon.color} />
    </View>
  );

  return rows.map((item, index) => {
    const isDragged = index === drag?.from;
    const translateY = isDragged ? distance : makeRoom(index, drag);
    return (
      <Animated.View key={item.id} style={[{ transform: [{ translateY }] }, isDragged && styles.lifted]}>
        {renderItem(item, handle(item, index))}
      </Animated.View>
    );
  });
}

/** How far a resting row steps aside for the dragged one. */
function makeRoom(index: number, drag: Drag | undefined): number {
  if (!drag) return 0;
  if (index > drag.from && index <= drag.to) return -ROW_HEIGHT;
  if (index < drag.from && index >= drag.to) return ROW_HEIGHT;
  return 0;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    handle: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
    icon: { color: colors.icon.secondary },
    lifted: { zIndex: 1, boxShadow: `0 2px 8px ${colors.backdrop.reducedOpacity}` },
  });
