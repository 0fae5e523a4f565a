import { useRef, useState, type ChangeEvent } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { StringConstants } from '@/constants/strings';
import { feedback } from '../feedback';
import { readCode } from './readCode.web';
import type { CameraAccess, CodeScannerProps } from './types';

export type * from './types';

const CHOOSE_PICTURE = 'Choose a picture of the label';

/** The camera of a phone's browser is the picture chooser's business. */
export const useCameraAccess = (): CameraAccess => 'granted';

/** Reads the code in a picture that the user chooses, or takes when a phone's browser offers it. */
export function CodeScanner({ onRead }: CodeScannerProps) {
  const chooser = useRef<HTMLInputElement>(null);
  const [isReading, setReading] = useState(false);

  const read = async ({ target }: ChangeEvent<HTMLInputElement>) => {
    const picture = target.files?.[0];
    if (!picture) return;
    setReading(true);
    try {
      onRead(await readCode(picture));
    } catch {
      feedback.toast(StringConstants.Errors.InternetError);
    } finally {
      setReading(false);
      // The same picture may be chosen again.
      target.value = '';
    }
  };

  return (
    <>
      <input ref={chooser} type="file" accept="image/*" onChange={(event) => void read(event)} hidden />
      <Pressable
        accessibilityRole="button"
        disabled={isReading}
        onPress={() => chooser.current?.click()}
        style={styles.area}
      >
        {isReading ? <ActivityIndicator color="white" /> : <Text style={styles.text}>{CHOOSE_PICTURE}</Text>}
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 48 },
  text: { color: 'white', fontFamily: FontFamily.Medium, fontSize: 17, textAlign: 'center' },
});
