import type { ReactNode } from 'react';
import { Modal, Platform, StyleSheet, View, type ModalProps } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useTheme } from '@/theme';
import { useTouchRest } from '../buttons/useTouchRest';
import { useHiddenHeight } from '../fields/AboveKeyboard';
import { MeasuredArea } from '../MeasuredArea';
import { useSheetBackAction } from '../navigation/useBackAction';

interface ModalShellProps {
  visible: boolean;
  presentationStyle?: ModalProps['presentationStyle'];
  /** The Android back key, or the browser's back. Without it the sheet stays. */
  onRequestClose?: () => void;
  onLeave?: () => void;
  header: ReactNode;
  children?: ReactNode;
}

/** What the sheets with a header of their own take. */
export interface SheetProps {
  visibility: boolean;
  title?: string;
  /** The control at the left; the back key does the same. */
  backAction?: () => void;
  /** Where the back key must do something else, such as `askBeforeLoss`. */
  backKeyAction?: () => void;
  nextAction?: () => void;
  nextActionText?: string;
  children?: ReactNode;
}

const sides: Edge[] = ['left', 'right'];

const stay = () => undefined;

/** A sheet that slides up over the screen: a header and, clear of the phone's edges and the keyboard, the content. */
export function ModalShell({
  visible,
  presentationStyle = 'pageSheet',
  onRequestClose = stay,
  onLeave,
  header,
  children,
}: ModalShellProps) {
  const { colors } = useTheme().theme;
  useSheetBackAction(visible, onRequestClose, onLeave);
  const pointerEvents = useTouchRest(visible);
  const { hidden, ...measured } = useHiddenHeight();
  return (
    <Modal
      visible={visible}
      animationType="slide"
      presentationStyle={presentationStyle}
      // iOS sends it when a list is pulled down too far.
      onRequestClose={Platform.OS === 'ios' ? stay : onRequestClose}
    >
      <View style={[styles.content, { backgroundColor: colors.background.primary }]}>
        <MeasuredArea>
          {header}
          <View {...measured} style={[styles.content, { paddingBottom: hidden }]}>
            <SafeAreaView
              edges={hidden > 0 ? sides : [...sides, 'bottom']}
              style={styles.content}
              pointerEvents={pointerEvents}
            >
              {children}
            </SafeAreaView>
          </View>
        </MeasuredArea>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
