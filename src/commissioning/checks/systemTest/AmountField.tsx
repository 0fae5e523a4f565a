import { TextField } from '@/components/common/fields/TextField';
import { Text } from '@/components/common/Text';
import { DIGITS } from '@/utils/validation';

interface AmountFieldProps {
  caption: string;
  placeholder: string;
  /** Stands after the number. */
  unit: string;
  value: string;
  onChange: (digits: string) => void;
  error?: string;
}

/** Takes a whole number of up to three digits; anything else leaves it as it is. */
export function AmountField({ unit, onChange, ...props }: AmountFieldProps) {
  return (
    <TextField
      {...props}
      accessibilityLabel={props.caption}
      accessory={<Text>{unit}</Text>}
      keyboardType="number-pad"
      returnKeyType="done"
      maxLength={3}
      onChangeText={(typed) => {
        if (DIGITS.test(typed)) onChange(typed);
      }}
    />
  );
}
