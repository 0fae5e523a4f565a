import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View, type ScrollView } from 'react-native';
import { TOUCH_SIZE } from '@/components/common/layout';
import { useNewest } from '@/components/common/reading/useNewest';
import { Text } from '@/components/common/Text';
import { Palette } from '@/constants/colors';
import { useThemeAwareObject, type Theme } from '@/theme';

interface WheelProps {
  /** Names the wheel for screen readers. */
  label: string;
  items: readonly string[];
  /** The row in the band; -1 while none is chosen. */
  selected: number;
  onSelect: (index: number) => void;
}

const ROW_HEIGHT = Math.max(45, TOUCH_SIZE);
/** A wheel that only slows down has not chosen yet. */
const REST = 200;

/** A list that turns under a fixed band: the row that comes to rest in the band is chosen, and so is one that is touched. */
export function Wheel({ label, items, selected, onSelect }: WheelProps) {
  const styles = useThemeAwareObject(createStyles);
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(new Animated.Value(Math.max(selected, 0) * ROW_HEIGHT)).current;
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The row in the band, or the one that the wheel is turning to by itself. */
  const shown = useRef(Math.max(selected, 0));
  const isTurning = useRef(false);
  const isLeft = useRef(false);
  // Another wheel may have changed the value while this one came to rest.
  const newest = useNewest({ selected, onSelect });

  const turnTo = (index: number, animated = true) => {
    isTurning.current = animated && index !== shown.current;
    shown.current = index;
    scroll.current?.scrollTo({ y: index * ROW_HEIGHT, animated });
  };
  useEffect(() => {
    // Another wheel has pushed this one.
    if (selected >= 0 && selected !== shown.current) turnTo(selected);
  }, [selected]);

  const choose = useCallback(() => {
    clearTimeout(rest.current);
    rest.current = undefined;
    if (shown.current !== newest.current.selected) newest.current.onSelect(shown.current);
  }, [newest]);
  useFocusEffect(
    useCallback(() => {
      isLeft.current = false;
      return () => {
        isLeft.current = true;
        if (rest.current !== undefined) choose();
      };
    }, [choose]),
  );

  const follow = (y: number) => {
    // A browser tells of a wheel that has gone as if it stood at its first row.
    if (isLeft.current) return;
    const index = Math.min(Math.max(Math.round(y / ROW_HEIGHT), 0), items.length - 1);
    if (index === shown.current) isTurning.current = false;
    if (!isTurning.current) shown.current = index;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      // Browsers do not snap.
      if (Math.abs(y - index * ROW_HEIGHT) > 1) turnTo(index);
      shown.current = index;
      choose();
    }, REST);
  };

  const step = (by: number) => {
    const index = shown.current + by;
    if (items[index] !== undefined) turnTo(index);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={items[selected]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={styles.wheel}
    >
      <View pointerEvents="none" style={styles.band} />
      <Animated.ScrollView
        ref={scroll}
        // Android would offer every row beside the wheel.
        importantForAccessibility="no-hide-descendants"
        contentOffset={{ x: 0, y: Math.max(selected, 0) * ROW_HEIGHT }}
        onLayout={() => turnTo(shown.current, false)}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: (event: { nativeEvent: { contentOffset: { y: number } } }) =>
            follow(event.nativeEvent.contentOffset.y),
        })}
        onScrollBeginDrag={() => {
          isTurning.current = false;
        }}
        contentContainerStyle={styles.content}
      >
        {items.map((item, index) => (
          <Pressable key={item} onPress={() => turnTo(index)} style={styles.row}>
            <Animated.View style={{ transform: [{ scale: scaleOf(offset, index) }] }}>
              <Text numberOfLines={1} style={index === selected ? styles.chosen : styles.other}>
                {item}
              </Text>
            </Animated.View>
          </Pressable>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

/** Rows shrink with their distance from the band. */
const scaleOf = (offset: Animated.Value, index: number) =>
  offset.interpolate({
    inputRange: [-2, 0, 2].map((rows) => (index + rows) * ROW_HEIGHT),
    outputRange: [0.6, 1, 0.6],
    extrapolate: 'clamp',
  });

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    wheel: {
      width: '100%',
      flexShrink: 1,
      height: 3 * ROW_HEIGHT,
      backgroundColor: colors.background.primary,
    },
    content: { paddingVertical: ROW_HEIGHT },
    band: {
      position: 'absolute',
      top: ROW_HEIGHT,
      width: '100%',
      height: ROW_HEIGHT,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.stroke.secondary,
    },
    row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
    chosen: { color: Palette.BLACK_1, fontSize: 25 },
    other: { color: Palette.GRAY, fontSize: 20 },
  });
