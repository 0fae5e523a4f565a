import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { PhoneField } from '@/components/common/fields/PhoneField';
import { TextField } from '@/components/common/fields/TextField';
import { useFormField } from '@/components/common/fields/useFormField';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { StringConstants } from '@/constants/strings';
import { FormSheet } from '@/screens/customers/forms/FormSheet';
import { isWholePhoneNumber } from '@/utils/phoneNumber';
import type { Profile } from './useAccount';

interface EditProfileProps {
  profile: Profile;
  isBusy: boolean;
  /** Completes with whether the number was taken. */
  onSave: (phoneNumber: string) => Promise<boolean>;
  onClose: () => void;
}

export function EditProfile({ profile, isBusy, onSave, onClose }: EditProfileProps) {
  const isShown = useIsShown();
  return (
    <FormSheet title={StringConstants.Profile.EditProfile} isBusy={isBusy} onClose={onClose}>
      {(bindSubmitForm) => (
        <ProfileForm
          profile={profile}
          bindSubmitForm={bindSubmitForm}
          onSubmit={async (phoneNumber) => {
            const isSaved = phoneNumber === profile.phone_number || (await onSave(phoneNumber));
            if (isSaved && isShown.current) onClose();
          }}
        />
      )}
    </FormSheet>
  );
}

interface ProfileFormProps {
  profile: Profile;
  onSubmit: (phoneNumber: string) => Promise<void>;
  bindSubmitForm: (submit: () => Promise<void>, isEdited: boolean) => void;
}

const { TextInputPlaceholders } = StringConstants;
const isWhole = (phoneNumber: string) =>
  isWholePhoneNumber(phoneNumber) || StringConstants.Alert.Message.EnterValidPhoneNumber;

/** Only the phone number is the user's own to change. */
function ProfileForm({ profile, onSubmit, bindSubmitForm }: ProfileFormProps) {
  const { control, handleSubmit, formState } = useForm({
    values: { phone_number: profile.phone_number ?? '' },
    resetOptions: { keepDirtyValues: true },
  });
  const phone = useFormField({ control, name: 'phone_number', rules: { validate: isWhole } });
  const { isDirty } = formState;
  useEffect(() => {
    bindSubmitForm(
      handleSubmit(({ phone_number }) => onSubmit(phone_number)),
      isDirty,
    );
  });
  return (
    <FormScrollView>
      <TextField
        placeholder={TextInputPlaceholders.FirstName}
        value={profile.first_name ?? ''}
        editable={false}
      />
      <TextField
        placeholder={TextInputPlaceholders.LastName}
        value={profile.last_name ?? ''}
        editable={false}
      />
      <TextField placeholder={TextInputPlaceholders.Email} value={profile.email ?? ''} editable={false} />
      <PhoneField placeholder={TextInputPlaceholders.PhoneNumber} autoFocus {...phone} />
    </FormScrollView>
  );
}
