import {
  memo,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { RefreshControl, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ROW_HEIGHT } from '../layout';
import { useNewest } from '../reading/useNewest';

interface EvenRowsProps<Item extends { id: string }> {
  rows: Item[];
  /** Keep it the same between drawings: only rows whose record changed draw again then. */
  renderItem: ({ item }: { item: Item }) => ReactElement;
  /** Tells which rows are drawn, from the first to the last. */
  onLook: (first: number, last: number) => void;
  /** The end is near: called once for each length of the list. */
  onEndReached: () => void;
  refreshing: boolean;
  onRefresh: () => void;
  /** Stands after the rows, or in the middle when there are none. */
  children?: ReactNode;
  ref?: Ref<{ scrollToTop: () => void }>;
}

/** How many rows are drawn above and below those on show. */
const DRAWN_AHEAD = 10;

/** How many rows change places at once: laying out and painting costs nearly the same for one as for a few. */
const TURN = 3;

/** How far from its end, in screens, the list asks for more: it is there before the thumb. */
const READ_AHEAD = 2;

/**
 * A scrolling list of any length whose rows are all `ROW_HEIGHT` high, so that nothing has to be measured. A row that
 * comes into sight takes the views of one that left it: a scrolled row costs the drawing of its texts.
 */
export function EvenRows<Item extends { id: string }>({
  rows,
  renderItem,
  onLook,
  onEndReached,
  refreshing,
  onRefresh,
  children,
  ref,
}: EvenRowsProps<Item>) {
  const [height, setHeight] = useState(useWindowDimensions().height);
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const moveTo = useRef<(top: number) => void>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => {
      offset.current = 0;
      view.current?.scrollTo({ y: 0 });
    },
  }));
  useKeptPlace(rows, offset, view);

  return (
    <ScrollView
      ref={view}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // A browser tells of the last scroll late: a screen that was covered since has no place then.
        if (layoutMeasurement.height === 0) return;
        offset.current = contentOffset.y;
        const turns = Math.floor(offset.current / (TURN * ROW_HEIGHT));
        moveTo.current?.(Math.max(0, turns * TURN));
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        // A browser gives a covered screen no room at all.
        if (layout.height > 0) setHeight(layout.height);
      }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      contentContainerStyle={rows.length === 0 && styles.centred}
    >
      <DrawnRows
        ref={moveTo}
        rows={rows}
        renderItem={renderItem}
        onScreen={Math.ceil(height / ROW_HEIGHT)}
        onLook={onLook}
        onEndReached={onEndReached}
      />
      {children}
    </ScrollView>
  );
}

interface DrawnRowsProps<Item extends { id: string }> extends Pick<
  EvenRowsProps<Item>,
  'rows' | 'renderItem' | 'onLook' | 'onEndReached'
> {
  /** How many rows fit on the screen. */
  onScreen: number;
  /** Takes the number of the row at the top of the screen, or of one just above it. */
  ref: Ref<(top: number) => void>;
}

/** The rows around the place. Only they draw again when it moves, not the scrolling view around them. */
function DrawnRows<Item extends { id: string }>({
  rows,
  renderItem,
  onScreen,
  onLook,
  onEndReached,
  ref,
}: DrawnRowsProps<Item>) {
  const [top, setTop] = useState(0);
  useImperativeHandle(ref, () => setTop, []);

  const slots = onScreen + 2 * DRAWN_AHEAD + TURN;
  const first = Math.max(0, Math.min(top, rows.length - onScreen) - DRAWN_AHEAD);
  const last = Math.min(first + slots, rows.length) - 1;

  const reports = useNewest({ onLook, onEndReached });
  useEffect(() => reports.current.onLook(first, last), [reports, first, last]);
  const isNearEnd = rows.length > 0 && top + (1 + READ_AHEAD) * onScreen >= rows.length;
  useEffect(() => {
    if (isNearEnd) reports.current.onEndReached();
  }, [reports, isNearEnd, rows.length]);

  return (
    <View style={{ height: rows.length * ROW_HEIGHT }}>
      {Array.from({ length: Math.min(slots, rows.length) }, (_, slot) => {
        // Each row stays in its slot for as long as it is drawn.
        const index = first + ((slot - (first % slots) + slots) % slots);
        const item = rows[index];
        return item && <Slot key={slot} index={index} item={item} renderItem={renderItem} />;
      })}
    </View>
  );
}

interface SlotProps {
  index: number;
  item: unknown;
  renderItem: (row: { item: never }) => ReactElement;
}

const Slot = memo(function Slot({ index, item, renderItem }: SlotProps) {
  return (
    <View style={[styles.slot, { top: index * ROW_HEIGHT }]}>{renderItem({ item: item as never })}</View>
  );
});

/** Keeps the row on show where it is when others come or go above it. */
function useKeptPlace(
  rows: { id: string }[],
  offset: { current: number },
  view: { current: ScrollView | null },
): void {
  const before = useRef(rows);
  useLayoutEffect(() => {
    const old = before.current;
    before.current = rows;
    const place = Math.floor(offset.current / ROW_HEIGHT);
    const id = old[place]?.id;
    if (offset.current <= 0 || id === undefined || rows[place]?.id === id) return;
    const moved = rows.findIndex((row) => row.id === id) - place;
    if (moved >= -place) view.current?.scrollTo({ y: offset.current + moved * ROW_HEIGHT, animated: false });
  }, [rows, offset, view]);
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 0, right: 0, height: ROW_HEIGHT },
  centred: { flexGrow: 1, justifyContent: 'center' },
});
