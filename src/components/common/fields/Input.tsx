import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';

/** By then a sheet that has just opened is the window that Android gives the keyboard to. */
const OPENING = 300;

/** The platform's text input. One that takes the focus by itself has the keyboard too, also on a sheet. */
export function Input({ autoFocus = false, ref, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const isLate = autoFocus && Platform.OS === 'android';
  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => input.current?.focus(), OPENING);
    return () => clearTimeout(timer);
  }, [isLate]);
  return <TextInput ref={input} autoFocus={autoFocus && !isLate} {...props} />;
}
