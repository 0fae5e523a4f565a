import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { PhoneField } from '@/components/common/fields/PhoneField';
import { TextField } from '@/components/common/fields/TextField';
import { useFormField } from '@/components/common/fields/useFormField';
import { StringConstants } from '@/constants/strings';
import type { CustomerRecord } from '@/store/records';
import { isEmailAddress } from '@/utils/emailAddress';
import { isWholePhoneNumber } from '@/utils/phoneNumber';

/** As the form hands it over: an edited phone number as "+1 (555) 123-4567", any other as it was stored. */
export interface CustomerFormValues {
  first_name: string;
  last_name: string;
  email: string;
  phone_number: string;
}

interface CustomerFormProps {
  /** None for a new customer. */
  customer?: Partial<Pick<CustomerRecord, keyof CustomerFormValues>>;
  onFormSubmit: (customer: CustomerFormValues) => void | Promise<void>;
  /** Receives the operation that checks the form and, when all is well, submits it; and whether anything was changed. */
  bindSubmitForm: (submit: () => Promise<void>, isEdited: boolean) => void;
}

const { TextInputPlaceholders } = StringConstants;
const messages = StringConstants.Customers.CustomerForm.ValidationTests;

const LONGEST_NAME = 31;

const notBlank = (message: string) => ({ validate: (name: string) => name.trim() !== '' || message });
const rules = {
  first_name: notBlank(messages.FirstNameNotValid),
  last_name: notBlank(messages.LastNameNotValid),
  email: {
    required: messages.EmailRequired,
    validate: (email: string) => isEmailAddress(email) || messages.InvalidEmail,
  },
};

/** The name and the contact details of a customer. Its host shows the buttons. */
export function CustomerForm({ customer, onFormSubmit, bindSubmitForm }: CustomerFormProps) {
  const { control, handleSubmit, formState } = useForm<CustomerFormValues>({
    mode: 'onTouched',
    values: {
      first_name: customer?.first_name ?? '',
      last_name: customer?.last_name ?? '',
      email: customer?.email ?? '',
      phone_number: customer?.phone_number ?? '',
    },
    // Somebody else's change of the customer must not take away what is being typed.
    resetOptions: { keepDirtyValues: true },
  });

  const hasFixedEmail = Boolean(customer?.email);
  const firstName = useFormField({ control, name: 'first_name', rules: rules.first_name });
  const lastName = useFormField({ control, name: 'last_name', rules: rules.last_name });
  const email = useFormField({ control, name: 'email', rules: hasFixedEmail ? undefined : rules.email });
  const phone = useFormField({
    control,
    name: 'phone_number',
    rules: {
      validate: (text) =>
        (text !== '' && text === customer?.phone_number) ||
        isWholePhoneNumber(text) ||
        messages.EnterValidPhoneNo,
    },
  });

  const { isDirty } = formState;
  useEffect(() => {
    bindSubmitForm(
      handleSubmit((values) => onFormSubmit(values)),
      isDirty,
    );
  });

  return (
    <FormScrollView>
      <TextField placeholder={TextInputPlaceholders.FirstName} maxLength={LONGEST_NAME} {...firstName} />
      <TextField placeholder={TextInputPlaceholders.LastName} maxLength={LONGEST_NAME} {...lastName} />
      <TextField
        placeholder={TextInputPlaceholders.Email}
        keyboardType="email-address"
        editable={!hasFixedEmail}
        {...email}
      />
      <PhoneField placeholder={TextInputPlaceholders.PhoneNumber} {...phone} />
    </FormScrollView>
  );
}
