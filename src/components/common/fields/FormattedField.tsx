import { useState } from 'react';
import { TextField, type TextFieldProps } from './TextField';

export interface FormattedFieldProps extends TextFieldProps {
  value: string;
  onChangeText: (text: string) => void;
}

/**
 * A text entry whose value always has its form. What is typed at the end takes it at once; what is corrected further
 * in shows it once the field is left, as rewriting a text moves its caret.
 */
export function FormattedField({
  format,
  value,
  onChangeText,
  onBlur,
  ...props
}: FormattedFieldProps & { format: (text: string) => string }) {
  const [typed, setTyped] = useState(value);
  // The value may have come from elsewhere since.
  const shown = format(typed) === value ? typed : value;
  return (
    <TextField
      {...props}
      value={shown}
      onChangeText={(text) => {
        const formatted = format(text);
        setTyped(text.startsWith(shown) || shown.startsWith(text) ? formatted : text);
        onChangeText(formatted);
      }}
      onBlur={(event) => {
        setTyped(value);
        onBlur?.(event);
      }}
    />
  );
}
