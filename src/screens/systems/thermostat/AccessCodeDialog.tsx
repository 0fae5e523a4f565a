import { useState } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { CodeField } from '@/components/common/fields/CodeField';
import { Radius, Spacing } from '@/components/common/layout';
import { useSheetBackAction } from '@/components/common/navigation/useBackAction';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { texts } from './texts';

interface AccessCodeDialogProps {
  email: string;
  isVerifying: boolean;
  /** Completes with whether the code was right; another can be entered when it was not. */
  onConfirm: (code: string) => Promise<boolean>;
  onCancel: () => void;
}

const CODE_LENGTH = 6;
const { access } = texts;

/** Takes the six digits that the homeowner reads out. */
export function AccessCodeDialog({ email, isVerifying, onConfirm, onCancel }: AccessCodeDialogProps) {
  const styles = useThemeAwareObject(createStyles);
  const [code, setCode] = useState('');
  const isWhole = code.length === CODE_LENGTH;
  useSheetBackAction(true, onCancel);
  const confirm = async () => {
    if (isWhole && !isVerifying && !(await onConfirm(code))) setCode('');
  };
  return (
    <Modal visible transparent animationType="fade" onRequestClose={onCancel}>
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <View accessibilityViewIsModal style={styles.panel}>
          <Text accessibilityRole="header" style={styles.title}>
            {access.title}
          </Text>
          <Text style={styles.explanation}>{access.codeSentTo(email)}</Text>
          <CodeField
            label={access.code}
            length={CODE_LENGTH}
            value={code}
            onChange={setCode}
            editable={!isVerifying}
            onSubmitEditing={() => void confirm()}
          />
          <View style={styles.buttons}>
            <ButtonCTA text={StringConstants.Alert.ButtonTitle.Cancel} onPress={onCancel} action="negative" />
            <ButtonCTA
              text={access.confirm}
              onPress={() => void confirm()}
              disabled={!isWhole || isVerifying}
              enableLoading={isVerifying}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 15,
      backgroundColor: colors.backdrop.modalOverlay,
    },
    panel: {
      width: '100%',
      maxWidth: 360,
      gap: Spacing.l,
      padding: Spacing.xl,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
    },
    title: { color: colors.text.dark, fontWeight: 'bold', textAlign: 'center' },
    explanation: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
    buttons: { flexDirection: 'row', gap: Spacing.m },
  });
