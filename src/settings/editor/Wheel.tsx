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
const REST = 150;
/** Longer than a turning wheel takes from one place to the next, unless the phone is busy. */
const STANDSTILL = 50;

/** A list that turns under a fixed band: the row that comes to rest in the band is chosen, and so is one that is touched. */
export function Wheel({ label, items, selected, onSelect }: WheelProps) {
  const styles = useThemeAwareObject(createStyles);
  const scroll = useRef<ScrollView>(null);
  const chosenRow = Math.max(selected, 0);
  const offset = useRef(new Animated.Value(chosenRow * ROW_HEIGHT)).current;
  const inBand = useRef(chosenRow);
  /** From when on the row in the band counts as standing there. */
  const standsFrom = useRef(Infinity);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isLeft = useRef(false);

  const turnTo = (index: number, animated = true) =>
    scroll.current?.scrollTo({ y: index * ROW_HEIGHT, animated });
  useEffect(() => {
    // Another wheel has pushed this one.
    if (selected >= 0 && selected !== inBand.current) turnTo(selected);
  }, [selected]);

  const choose = (index: number) => {
    clearTimeout(rest.current);
    rest.current = undefined;
    turnTo(index);
    if (index !== selected) onSelect(index);
  };
  // Another wheel may have changed the value while this one came to rest.
  const newest = useNewest({ chosenRow, choose });

  useFocusEffect(
    useCallback(() => {
      isLeft.current = false;
      // It may have been left while it turned.
      turnTo(newest.current.chosenRow, false);
      return () => {
        isLeft.current = true;
        if (rest.current !== undefined && Date.now() > standsFrom.current)
          newest.current.choose(inBand.current);
        clearTimeout(rest.current);
        rest.current = undefined;
      };
    }, [newest]),
  );

  const follow = (y: number) => {
    // A browser tells of a wheel that has gone as if it stood at its first row.
    if (isLeft.current) return;
    inBand.current = Math.min(Math.max(Math.round(y / ROW_HEIGHT), 0), items.length - 1);
    const isBetweenRows = Math.abs(y - inBand.current * ROW_HEIGHT) > 1;
    standsFrom.current = isBetweenRows ? Infinity : Date.now() + STANDSTILL;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      // Places that the wheel passed while the phone was busy are told only now.
      rest.current = setTimeout(() => newest.current.choose(inBand.current), STANDSTILL);
    }, REST);
  };

  const step = (by: number) => {
    if (items[selected + by] !== undefined) choose(selected + by);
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
        contentOffset={{ x: 0, y: chosenRow * ROW_HEIGHT }}
        onLayout={() => turnTo(chosenRow, false)}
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
        contentContainerStyle={styles.content}
      >
        {items.map((item, index) => (
          <Pressable key={item} onPress={() => choose(index)} style={styles.row}>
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
