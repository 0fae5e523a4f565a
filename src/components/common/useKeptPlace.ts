import type { FlashListRef } from '@shopify/flash-list';
import { useMemo, useRef, type RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Until the rows of a list that returns have their heights again. */
const SETTLING = 50;

/**
 * Keeps a list's place while another screen covers it. A phone does so itself, but a browser takes all room from a
 * covered screen: its list scrolls to the start and seems to be at its end.
 */
export function useKeptPlace<Item>(view: RefObject<FlashListRef<Item> | null>) {
  const place = useRef({ height: 0, offset: 0 });
  return useMemo(
    () => ({
      isCovered: () => !view.current?.getWindowSize().height,
      /** Of the area that the list fills. */
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        const { height, offset } = place.current;
        place.current.height = nativeEvent.layout.height;
        if (height > 0 || offset === 0) return;
        setTimeout(() => view.current?.scrollToOffset({ offset, animated: false }), SETTLING);
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, layoutMeasurement } = nativeEvent;
        if (place.current.height > 0 && layoutMeasurement.height > 0) place.current.offset = contentOffset.y;
      },
    }),
    [view],
  );
}
