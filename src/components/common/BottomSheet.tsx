import { useEffect, useRef, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FontSizes } from '@/constants/fonts';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { kitLabels } from './kitLabels';
import { Radius, READABLE_WIDTH, Spacing } from './layout';
import { MeasuredArea } from './MeasuredArea';
import { Text } from './Text';
import { useSheetBackAction } from './useBackAction';

interface BottomSheetProps {
  visible: boolean;
  /** Called by the cross, by a press beside the sheet and by the back key. */
  onClose: () => void;
  title?: string;
  /** As high as may be, for content that changes while it is searched. */
  tall?: boolean;
  children: ReactNode;
}

/** A sheet that rises over the lower part of the screen, as high as its content needs. */
export function BottomSheet({ visible, onClose, title, tall = false, children }: BottomSheetProps) {
  const styles = useThemeAwareObject(createStyles);
  useSheetBackAction(visible, onClose);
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
        <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
          <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
          <Animated.View
            accessibilityViewIsModal
            style={[
              styles.sheet,
              { [tall ? 'height' : 'maxHeight']: height * 0.85, transform: [{ translateY: offset }] },
            ]}
          >
            <View style={styles.header}>
              <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <IconButton label={kitLabels.close} onPress={onClose}>
                <Icon name="close" size={FontSizes.fontIconsIoniconsModal} color={styles.icon.color} />
              </IconButton>
            </View>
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
    header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingVertical: Spacing.xs },
    title: { flex: 1, fontSize: 17, fontWeight: 'bold' },
    icon: { color: colors.icon.secondary },
    content: { flexShrink: 1 },
  });
