import { useEffect } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { takeBackKey } from '../backKey';
import type { AlertButton } from './types';

export interface AlertEntry {
  title: string;
  message?: string;
  buttons: AlertButton[];
  cancelable: boolean;
}

export function AlertDialog({ alert, onClose }: { alert: AlertEntry; onClose: () => void }) {
  const { title, message, buttons, cancelable } = alert;
  useEffect(() => takeBackKey(() => cancelable && onClose()));
  return (
    <Modal transparent animationType="fade" onRequestClose={cancelable ? onClose : undefined}>
      <View style={styles.screen}>
        <View style={styles.card} role="alertdialog" aria-label={title || message}>
          {title !== '' && <Text style={styles.title}>{title}</Text>}
          {message && <Text style={styles.message}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map(({ text, style = 'default', onPress }) => (
              <Pressable
                key={text}
                role="button"
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
                onPress={() => {
                  onClose();
                  onPress?.();
                }}
              >
                <Text style={[styles.buttonText, buttonTexts[style]]}>{text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
        {/* After the card, so that the first button has the focus. */}
        {cancelable && <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} />}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: {
    zIndex: 1,
    width: '100%',
    maxWidth: 340,
    paddingTop: 24,
    paddingHorizontal: 24,
    paddingBottom: 12,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 12px 40px rgba(0, 0, 0, 0.25)',
  },
  title: { marginBottom: 8, color: '#1B1C1E', fontFamily: FontFamily.Medium, fontSize: 18, lineHeight: 24 },
  message: { color: '#45484C', fontFamily: FontFamily.Roman, fontSize: 15, lineHeight: 22 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 12,
    marginRight: -12,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12 },
  pressed: { backgroundColor: '#EDF1F7' },
  buttonText: { fontFamily: FontFamily.Medium, fontSize: 15 },
});

const buttonTexts = StyleSheet.create({
  default: { color: '#0B57D0' },
  cancel: { color: '#45484C' },
  destructive: { color: '#B3261E' },
});
