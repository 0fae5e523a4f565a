import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { cameraPermissionAlertData } from '@/components/common/alerts/catalogue';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { EmptyState, LoadingState } from '@/components/common/waiting/ContentState';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { CodeScanner, useCameraAccess } from '@/platform/codeScanner';
import { feedback } from '@/platform/feedback';
import { openSystemSettings } from '@/platform/systemSettings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { texts } from './texts';

interface LabelScannerProps {
  /** Takes the text of a label; false when the text says nothing to it. */
  onRead: (text: string) => boolean;
  /** The label was read, or the user has given up. */
  onClose: () => void;
}

const { Alert, Errors } = StringConstants;

/** Reads one label. Its host closes it, and draws it only while it is open. */
export function LabelScanner({ onRead, onClose }: LabelScannerProps) {
  const styles = useThemeAwareObject(createStyles);
  const access = useCameraAccess();
  const isArmed = useRef(true);

  const read = (text: string) => {
    if (!isArmed.current) return;
    isArmed.current = false;
    if (onRead(text)) return onClose();
    feedback.alert(Alert.Title.Warning, Errors.NoValidSegmentOnQR, [
      {
        text: Alert.ButtonTitle.Ok,
        onPress: () => {
          isArmed.current = true;
        },
      },
    ]);
  };

  return (
    <ModalComponent
      visibility
      title={texts.scanLabel}
      backActionText={Alert.ButtonTitle.Close}
      backAction={onClose}
    >
      {access === 'asking' && <LoadingState />}
      {access === 'refused' && (
        <View style={styles.refused}>
          <EmptyState
            picture={<Icon name="camera-off" size={40} color={styles.refusedIcon.color} />}
            text={cameraPermissionAlertData.description}
            actionText={cameraPermissionAlertData.positiveButtonText}
            onAction={() => void openSystemSettings('app')}
          />
          <TextButton text={texts.typeInstead} onPress={onClose} />
        </View>
      )}
      {access === 'granted' && (
        <View style={styles.camera}>
          <CodeScanner onRead={read} />
          <View style={styles.marker}>
            <Image source={Images.tesmorInstaller.barCodeFrame} resizeMode="contain" style={styles.frame} />
          </View>
        </View>
      )}
    </ModalComponent>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    refused: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    refusedIcon: { color: colors.icon.inactive },
    camera: { flex: 1, backgroundColor: colors.backdrop.primary },
    marker: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      padding: Spacing.xl,
      pointerEvents: 'none',
    },
    // Without a height it would have that of its file.
    frame: { width: '75%', maxWidth: 360, height: 'auto', aspectRatio: 1 },
  });
