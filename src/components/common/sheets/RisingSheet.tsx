import { useEffect, useRef, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeAwareObject, type Theme } from '@/theme';
import { useTouchRest } from '../buttons/useTouchRest';
import { Radius, READABLE_WIDTH } from '../layout';
import { MeasuredArea } from '../MeasuredArea';
import { useSheetBackAction } from '../navigation/useBackAction';

export interface RisingSheetProps {
  visible: boolean;
  /** Called by a press beside the sheet and by the back key. */
  onClose: () => void;
  /** As high as may be, for content that changes while it is searched. */
  tall?: boolean;
  children: ReactNode;
}

/** Rises over the lower part of the screen, as high as its content needs. */
export function RisingSheet({ visible, onClose, tall = false, children }: RisingSheetProps) {
  const styles = useThemeAwareObject(createStyles);
  useSheetBackAction(visible, onClose);
  const pointerEvents = useTouchRest(visible);
  const { height } = useWindowDimensions();
  const offset = useRef(new Animated.Value(height)).current;
  useEffect(() => {
    if (!visible) return offset.setValue(height);
    const rise = Animated.timing(offset, { toValue: 0, duration: 220, useNativeDriver: true });
    rise.start();
    return () => rise.stop();
  }, [visible, height, offset]);

  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      onRequestClose={onClose}
      // An iPhone ends the app when a sheet that knows the upright screen alone opens over a chart on its side.
      supportedOrientations={['portrait', 'landscape']}
    >
      <MeasuredArea>
        <KeyboardAvoidingView behavior="padding" style={styles.backdrop} pointerEvents={pointerEvents}>
          <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
          <Animated.View
            accessibilityViewIsModal
            style={[
              styles.sheet,
              { [tall ? 'height' : 'maxHeight']: height * 0.85, transform: [{ translateY: offset }] },
            ]}
          >
            <SafeAreaView edges={['bottom']} style={styles.content}>
              {children}
            </SafeAreaView>
          </Animated.View>
        </KeyboardAvoidingView>
      </MeasuredArea>
    </Modal>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backdrop.modalOverlay },
    sheet: {
      flexShrink: 1,
      width: '100%',
      maxWidth: READABLE_WIDTH,
      alignSelf: 'center',
      overflow: 'hidden',
      borderTopLeftRadius: Radius.sheet,
      borderTopRightRadius: Radius.sheet,
      backgroundColor: colors.background.primary,
    },
    content: { flexShrink: 1 },
  });
