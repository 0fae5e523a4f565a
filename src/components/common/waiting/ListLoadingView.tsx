import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { NewsArea } from '../NewsArea';
import { Text } from '../Text';
import { Spinner } from './Spinner';

interface ListLoadingViewProps {
  text: string;
  loaderPosition?: 'left' | 'right';
  /** For the text when the spinner stands on the right. */
  textCustomStyle?: StyleProp<TextStyle>;
  /** Leaves out the spinner on the right. */
  hideLoader?: boolean;
}

/** A row that says what is being waited for. */
export function ListLoadingView({
  text,
  loaderPosition = 'right',
  textCustomStyle,
  hideLoader = false,
}: ListLoadingViewProps) {
  const styles = useThemeAwareObject(createStyles);
  if (loaderPosition === 'left') {
    return (
      <NewsArea news={text} style={[styles.row, styles.startAligned]}>
        <Spinner size="small" style={styles.spinner} />
        <Text style={[styles.text, styles.indented]}>{text}</Text>
      </NewsArea>
    );
  }
  return (
    <NewsArea news={text} style={styles.row}>
      <Text style={[styles.text, textCustomStyle]}>{text}</Text>
      {!hideLoader && <Spinner size="small" style={styles.spinner} />}
    </NewsArea>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      width: '100%',
      minHeight: 52,
      marginTop: 16,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderColor: colors.stroke.top,
      borderTopWidth: 0.75,
      borderBottomWidth: 0.75,
    },
    startAligned: { justifyContent: 'flex-start' },
    text: { flexShrink: 1, color: colors.text.title, fontSize: 16, fontWeight: '500' },
    indented: { marginLeft: 10 },
    spinner: { marginHorizontal: 10, transform: [{ scale: 1.4 }] },
  });
