import { shownPhoneNumber, typedPhoneNumber } from '@/utils/phoneNumber';
import { FormattedField, type FormattedFieldProps } from './FormattedField';

/** A telephone number. One of the United States takes its usual form, whatever form it is stored in. */
export function PhoneField({ value, ...props }: FormattedFieldProps) {
  const shown = shownPhoneNumber(value);
  return (
    <FormattedField
      keyboardType="number-pad"
      autoComplete="tel"
      {...props}
      value={shown}
      format={(text) => typedPhoneNumber(text, shown)}
    />
  );
}
