import { useRef, useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';

type Submit = () => Promise<void>;

interface FormSheetProps {
  title: string;
  /** What an earlier sheet has sent is still being saved: the next must not overtake it. */
  isBusy?: boolean;
  onClose: () => void;
  /** Draws the form, which hands over whether it holds changes, and its submit operation: it lasts until all is saved. */
  children: (bindSubmitForm: (submit: Submit, isEdited: boolean) => void) => ReactNode;
}

const { Save, Cancel } = StringConstants.LocationCard.NextAction;

/** A form on a sheet. It stays, with all that was typed, until the record is saved or the user gives up. */
export function FormSheet({ title, isBusy = false, onClose, children }: FormSheetProps) {
  const submitForm = useRef<Submit>(undefined);
  const hasEntries = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const isSaving = isSubmitting || isBusy;
  const save = async () => {
    Keyboard.dismiss();
    setSubmitting(true);
    await submitForm.current?.();
    setSubmitting(false);
  };
  return (
    <ModalComponent
      visibility
      title={title}
      backActionText={Cancel}
      backAction={onClose}
      backKeyAction={() => askBeforeLoss(hasEntries.current, onClose)}
      nextActionText={Save}
      nextAction={isSaving ? undefined : () => void save()}
    >
      {children((submit, isEdited) => {
        submitForm.current = submit;
        hasEntries.current = isEdited;
      })}
      <LoadingComponent spinner={isSaving} />
    </ModalComponent>
  );
}
