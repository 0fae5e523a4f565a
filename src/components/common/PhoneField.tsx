import { formatPhoneDigits, phoneDigits } from './phoneNumber';
import { TextField, type TextFieldProps } from './TextField';

interface PhoneFieldProps extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  /** The digits alone, ten when the number is whole. */
  value: string;
  onChangeText: (digits: string) => void;
}

/** A United States telephone number, shown in its usual form while it is typed. */
export function PhoneField({ value, onChangeText, ...props }: PhoneFieldProps) {
  return (
    <TextField
      keyboardType="number-pad"
      autoComplete="tel"
      {...props}
      value={formatPhoneDigits(value)}
      onChangeText={(text) => onChangeText(phoneDigits(text))}
    />
  );
}
