import { StyleSheet, View } from 'react-native';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { Text } from '../Text';

interface StepTextViewProps {
  pointNo?: string | number;
  /** Backspace characters enclose its bold passages, two at most. */
  description: string;
  bulletPointEnabled?: boolean;
}

const BOLD_MARK = '\b';

/** One numbered or bulleted step of an instruction. */
export function StepTextView({ pointNo, description, bulletPointEnabled = false }: StepTextViewProps) {
  const styles = useThemeAwareObject(createStyles);
  const pieces = description.split(BOLD_MARK).slice(0, 5);
  return (
    <View style={styles.row}>
      <Text style={[CommonStyles.normalBoldText, styles.point]}>
        {bulletPointEnabled ? '•' : `${pointNo}.`}
      </Text>
      <Text style={styles.text}>
        {pieces.map((piece, index) =>
          index % 2 === 1 ? (
            <Text key={index} style={styles.bold}>
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', marginVertical: 2 },
    point: { minWidth: 30, fontSize: 16, lineHeight: 20 },
    text: { flex: 1, color: colors.text.primary, fontSize: 16, fontWeight: '300', lineHeight: 20 },
    bold: { fontWeight: 'bold' },
  });
