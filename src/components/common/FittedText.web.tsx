import { useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type Text as NativeText, type TextProps } from 'react-native';
import { SMALLEST_FIT } from './layout';
import { Text } from './Text';

/** Smaller letters are a little wider than their share of the size. */
const ROOM_USED = 0.97;

/** A text of one line that shrinks where it would be cut off. A browser has to be helped with that. */
export function FittedText({ style, ...props }: TextProps) {
  const text = useRef<NativeText>(null);
  const { fontSize = 17 } = StyleSheet.flatten(style) ?? {};
  const fit = useCallback(() => {
    const element = text.current as unknown as HTMLElement;
    // Every change of style ahead of a measurement has the browser lay out the whole page once more.
    const wanted = `${fontSize}px`;
    if (element.style.fontSize && element.style.fontSize !== wanted) element.style.fontSize = wanted;
    const { clientWidth, scrollWidth } = element;
    // A covered screen has no room at all.
    if (clientWidth === 0 || scrollWidth <= clientWidth) return;
    const share = Math.max(SMALLEST_FIT, (ROOM_USED * clientWidth) / scrollWidth);
    element.style.fontSize = `${fontSize * share}px`;
  }, [fontSize]);
  useLayoutEffect(() => {
    // It tells of the first size too, when the page has been laid out anyway and not yet painted.
    const observer = new ResizeObserver(fit);
    observer.observe(text.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [fit, props.children]);
  return <Text numberOfLines={1} {...props} ref={text} style={style} />;
}
