import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lets "Next" submit a form: `submit` completes with the form's values, or with none when a check has failed. */
export function useFormSubmission<Values>() {
  const submitForm = useRef(() => Promise.resolve());
  const submitted = useRef<Values>(undefined);
  return {
    submit: async () => {
      submitted.current = undefined;
      await submitForm.current();
      return submitted.current;
    },
    formProps: {
      onFormSubmit: (values: Values) => {
        submitted.current = values;
      },
      bindSubmitForm: (submit: () => Promise<void>) => {
        submitForm.current = submit;
      },
    },
  };
}

interface NewRecordFormProps {
  isOpen: boolean;
  form: ReactNode;
  /** What there is to choose from while the form is closed. */
  children: ReactNode;
}

/** The form stays behind the choice once it was opened, with everything typed into it. */
export function NewRecordForm({ isOpen, form, children }: NewRecordFormProps) {
  const [wasOpened, setOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setOpened(true);
  return (
    <>
      {wasOpened && <View style={isOpen ? styles.shown : styles.hidden}>{form}</View>}
      {!isOpen && <View style={styles.shown}>{children}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: 'none' },
});
