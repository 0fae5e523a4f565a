import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View, type ViewProps } from 'react-native';

/**
 * How much of a view's lower end the keyboard hides. Only Android's: it lies over the window, while iOS moves scrolled
 * content by itself.
 */
export function useHiddenHeight() {
  const ref = useRef<View>(null);
  const [hidden, setHidden] = useState(0);
  const measure = useCallback(() => {
    const keyboardTop = Platform.OS === 'android' ? Keyboard.metrics()?.screenY : undefined;
    if (keyboardTop === undefined) return setHidden(0);
    ref.current?.measureInWindow((_x, y, _width, height) => setHidden(Math.max(0, y + height - keyboardTop)));
  }, []);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', measure),
      Keyboard.addListener('keyboardDidHide', measure),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [measure]);
  // What stands below may rise above the keyboard too, and take less of the view with it.
  return { ref, onLayout: measure, hidden };
}

/** Ends where the keyboard begins. */
export function AboveKeyboard({ style, ...props }: Omit<ViewProps, 'onLayout'>) {
  const { hidden, ...measured } = useHiddenHeight();
  return <View {...props} {...measured} style={[style, { paddingBottom: hidden }]} />;
}
