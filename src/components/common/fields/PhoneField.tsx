import { shownPhoneNumber, typedPhoneNumber } from '@/utils/phoneNumber';
import { TextField, type TextFieldProps } from './TextField';

interface PhoneFieldProps extends TextFieldProps {
  /** The number as it is stored, and as it is shown once it was edited. */
  value: string;
  onChangeText: (phoneNumber: string) => void;
}

/** A telephone number. One of the United States takes its usual form while it is typed. */
export function PhoneField({ value, onChangeText, ...props }: PhoneFieldProps) {
  const shown = shownPhoneNumber(value);
  return (
    <TextField
      keyboardType="number-pad"
      autoComplete="tel"
      {...props}
      value={shown}
      onChangeText={(text) => onChangeText(typedPhoneNumber(text, shown))}
    />
  );
}
