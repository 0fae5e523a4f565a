import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { NewsArea } from '../NewsArea';
import { Text } from '../Text';

interface FieldFrameProps {
  /** The field's name above its value; its line keeps its height while it is empty. */
  caption: string;
  error?: string;
  focused?: boolean;
  children: ReactNode;
}

/** What all entries of a form share: the name above, the line below, and the message under the line. */
export function FieldFrame({ caption, error, focused = false, children }: FieldFrameProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.field}>
      <Text style={styles.caption} numberOfLines={1} aria-hidden>
        {caption}
      </Text>
      {children}
      <View style={[styles.line, focused && styles.focusedLine, Boolean(error) && styles.errorLine]} />
      {error ? (
        <NewsArea news={error}>
          <Text style={styles.error}>{error}</Text>
        </NewsArea>
      ) : null}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    field: { alignSelf: 'stretch', marginBottom: 8 },
    caption: { minHeight: 18, color: colors.text.secondary, fontSize: 13, lineHeight: 18 },
    line: { height: 1, marginBottom: 1, backgroundColor: colors.stroke.bottom },
    focusedLine: { height: 2, marginBottom: 0, backgroundColor: colors.stroke.inputOnFocus },
    errorLine: { height: 2, marginBottom: 0, backgroundColor: colors.text.error },
    error: { marginVertical: 5, color: colors.text.error, fontSize: 15 },
  });
