import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/common/Text';

interface Styles {
  baseStyle: StyleProp<TextStyle>;
  boldStyle: StyleProp<TextStyle>;
}

/** Draws each `{{key}}` of a text in bold: its value where the table has one, else the key itself. */
export function renderTextWithBold(
  text: string,
  values: Record<string, string | null | undefined>,
  { baseStyle, boldStyle }: Styles,
): ReactNode[] {
  return text.split(/(\{\{.*?\}\})/).flatMap((piece, index) => {
    if (index % 2 === 0) {
      return piece === '' ? [] : [<Text key={index} style={baseStyle} children={piece} />];
    }
    const key = piece.slice(2, -2).trim();
    return [<Text key={index} style={[baseStyle, boldStyle]} children={values[key] ?? key} />];
  });
}
