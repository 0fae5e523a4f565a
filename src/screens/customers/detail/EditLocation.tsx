import { LocationService } from '@/api/services';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { StringConstants } from '@/constants/strings';
import type { LocationRecord } from '@/store/records';
import { FormSheet } from '../forms/FormSheet';
import { LocationForm, type LocationFormValues } from '../forms/LocationForm';
import { useDeletion } from '../useDeletion';
import { texts } from './texts';

interface EditLocationProps {
  location: LocationRecord;
  isDeleted: boolean;
  /** Of the screen beneath, which waits too: the form begins with the saved address when it is opened again. */
  isBusy: boolean;
  attempt: Attempt;
  onSaved: () => void;
  onClose: () => void;
}

const { locationUpdated, locationUpdateFailed, locationRefused } = texts.toasts;

class RefusedAddress extends Error {}

/** Saves an address that the cloud knows. */
async function saveLocation(id: string, { id: _form, ...address }: LocationFormValues): Promise<void> {
  const { data } = await LocationService.validateLocation(address);
  if (!data?.validateLocation) throw new RefusedAddress();
  await LocationService.updateLocation({ id, ...address });
}

export function EditLocation({ location, isDeleted, isBusy, attempt, onSaved, onClose }: EditLocationProps) {
  const isShown = useIsShown();
  useDeletion(isDeleted, texts.absences.locationDeleted, onClose);
  const save = async (values: LocationFormValues) => {
    // The user has given up while the address was being located.
    if (!isShown.current) return;
    const isSaved = await attempt(() => saveLocation(location.id, values), {
      done: locationUpdated,
      failed: (failure) => (failure instanceof RefusedAddress ? locationRefused : locationUpdateFailed),
    });
    if (!isSaved) return;
    if (isShown.current) onClose();
    onSaved();
  };
  return (
    <FormSheet title={StringConstants.LocationCard.Title} isBusy={isBusy} onClose={onClose}>
      {(bindSubmitForm) => (
        <LocationForm
          location={{ ...location, country_id: location.country?.id, state_id: location.state?.id }}
          onFormSubmit={save}
          bindSubmitForm={bindSubmitForm}
        />
      )}
    </FormSheet>
  );
}
