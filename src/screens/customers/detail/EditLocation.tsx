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

/** Saves what was changed when the cloud knows the whole address. */
async function saveLocation(
  id: string,
  { id: _form, ...address }: LocationFormValues,
  changes: Partial<LocationFormValues>,
): Promise<void> {
  const { data } = await LocationService.validateLocation(address);
  if (!data?.validateLocation) throw new RefusedAddress();
  await LocationService.updateLocation({ ...changes, id });
}

export function EditLocation({ location, isDeleted, isBusy, attempt, onSaved, onClose }: EditLocationProps) {
  const isShown = useIsShown();
  useDeletion(isDeleted, texts.absences.locationDeleted, onClose);
  const save = async (values: LocationFormValues, changes?: Partial<LocationFormValues>) => {
    // The user has given up while the address was being located.
    if (!isShown.current) return;
    if (!changes) return onClose();
    const isSaved = await attempt(() => saveLocation(location.id, values, changes), {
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
