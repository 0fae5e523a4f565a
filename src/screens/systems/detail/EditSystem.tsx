import { useState } from 'react';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { capitalizeFirstLetter } from '@/utils/text';

interface EditSystemProps {
  name: string;
  isSaving: boolean;
  /** Completes with whether the name was saved: the sheet stays until then. */
  onSave: (name: string) => Promise<boolean>;
  onClose: () => void;
}

const LONGEST_NAME = 26;

const { NavigationBarTitle, NavigationTitle, TextInputPlaceholders } = StringConstants;

export function EditSystem({ name, isSaving, onSave, onClose }: EditSystemProps) {
  const [typed, setTyped] = useState<string>();
  /** Until it is typed over, the name as others, or an earlier saving, may change it meanwhile. */
  const text = typed ?? name;
  const isShown = useIsShown();
  const save = async () => {
    const changed = text.trim();
    if (changed === '') return;
    if (changed !== name && !(await onSave(changed))) return;
    if (isShown.current) onClose();
  };
  return (
    <ModalComponent
      visibility
      title={NavigationTitle.EditSystem}
      backActionText={capitalizeFirstLetter(NavigationBarTitle.Cancel)}
      backAction={onClose}
      backKeyAction={() => askBeforeLoss(text !== name, onClose)}
      nextActionText={capitalizeFirstLetter(NavigationBarTitle.Save)}
      nextAction={isSaving ? undefined : () => void save()}
    >
      <FormScrollView>
        <TextField
          placeholder={TextInputPlaceholders.SystemName}
          value={text}
          onChangeText={(changed) => setTyped(changed === name ? undefined : changed)}
          maxLength={LONGEST_NAME}
          autoCapitalize="sentences"
          autoFocus
          onSubmitEditing={() => void save()}
        />
      </FormScrollView>
      <LoadingComponent spinner={isSaving} />
    </ModalComponent>
  );
}
