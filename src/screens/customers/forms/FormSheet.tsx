import { useRef, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { askBeforeLoss } from '@/components/common/askBeforeLoss';
import { LoadingComponent } from '@/components/common/LoadingComponent';
import { ModalComponent } from '@/components/common/ModalComponent';
import { StringConstants } from '@/constants/strings';

type Submit = () => Promise<void>;

interface FormSheetProps {
  title: string;
  isSaving: boolean;
  onClose: () => void;
  /** Draws the form, which hands over its submit operation and whether it holds changes. */
  children: (bindSubmitForm: (submit: Submit, isEdited: boolean) => void) => ReactNode;
}

const { Save, Cancel } = StringConstants.LocationCard.NextAction;

/** A form on a sheet. It stays, with all that was typed, until the record is saved or the user gives up. */
export function FormSheet({ title, isSaving, onClose, children }: FormSheetProps) {
  const submitForm = useRef<Submit>(undefined);
  const hasEntries = useRef(false);
  const save = () => {
    Keyboard.dismiss();
    void submitForm.current?.();
  };
  return (
    <ModalComponent
      visibility
      title={title}
      backActionText={Cancel}
      backAction={onClose}
      backKeyAction={() => askBeforeLoss(hasEntries.current, onClose)}
      nextActionText={Save}
      nextAction={isSaving ? undefined : save}
    >
      {children((submit, isEdited) => {
        submitForm.current = submit;
        hasEntries.current = isEdited;
      })}
      <LoadingComponent spinner={isSaving} />
    </ModalComponent>
  );
}
