import { useEffect, useState } from 'react';
import { onLocationDeleteUsingCustomerId } from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import { listen } from '@/api/live/listen';
import { CustomerService, LocationService } from '@/api/services';
import { ListRow } from '@/components/common/lists/ListRow';
import { useReadingOf } from '@/components/common/reading/useReading';
import { EmptyState, ErrorState } from '@/components/common/waiting/ContentState';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { LocationForm } from '../forms/LocationForm';
import { NewRecordForm, useFormSubmission } from './NewRecordForm';
import { StepAction } from './StepAction';
import { StepList } from './StepList';
import { StepPage } from './StepPage';
import type { FormPayload, NewLocation, StepProps } from './types';

const { AddLocation, Errors, Toast } = StringConstants;

const customerService = new CustomerService();

const readLocations = async (customerId: string) =>
  ((await customerService.getCustomer(customerId))?.locations ?? []).filter(({ home_sold }) => !home_sold);

async function isValidAddress(location: NewLocation): Promise<boolean> {
  try {
    const { data } = await LocationService.validateLocation(location);
    if (!data?.validateLocation) showToast(Toast.EnterValidAddress, 500);
    return data?.validateLocation === true;
  } catch {
    showToast(Toast.ErrorOccurred, 500);
    return false;
  }
}

const isSame = (one: FormPayload['location'], other: FormPayload['location']): boolean =>
  one === other || Boolean(one && other && 'id' in one && 'id' in other && one.id === other.id);

/** The locations that somebody has deleted since the step was opened. */
function useDeletedLocations(
  customerId: string | undefined,
  readAgain: (customerId: string) => Promise<void>,
): readonly string[] {
  const [ids, setIds] = useState<readonly string[]>([]);
  useEffect(() => {
    if (!customerId) return;
    const deletions = listen(
      getGraphqlOperation(onLocationDeleteUsingCustomerId, { customerId }),
      'onLocationDelete',
      ({ id }) => setIds((before) => [...before, id]),
      { gap: () => void readAgain(customerId) },
    );
    return () => deletions.unsubscribe();
  }, [customerId, readAgain]);
  return ids;
}

/** The step that settles where the new system is installed. */
export function AddLocationComponent({ payload, change, bindCheck, isFormOpen, openForm }: StepProps) {
  const { customer } = payload;
  const customerId = customer && 'id' in customer ? customer.id : undefined;
  const { shown, failed, awaited, retry, load } = useReadingOf(customerId, readLocations);
  const isFirstReading = awaited !== undefined && !shown;
  const deletedIds = useDeletedLocations(customerId, load);
  const listed = (shown?.answer ?? []).filter(({ id }) => !deletedIds.includes(id));
  const isOnOffer = (location: NonNullable<FormPayload['location']>) =>
    !shown || !('id' in location) || listed.some(({ id }) => id === location.id);
  const chosen = payload.location && isOnOffer(payload.location) ? payload.location : undefined;
  // A new location stays on offer while another one is tried.
  const [added, setAdded] = useState<NewLocation>();
  if (chosen && !('id' in chosen) && chosen !== added) setAdded(chosen);
  const locations = added ? [...listed, added] : listed;

  const { submit, formProps } = useFormSubmission<NewLocation>();
  const checkForm = async () => {
    const location = await submit();
    return location && (await isValidAddress(location)) ? { location } : undefined;
  };
  const checkChoice = () => {
    if (chosen) return {};
    showToast(Toast.CreateNewLocationOrSelectExisting);
    return undefined;
  };
  useEffect(() => bindCheck(isFormOpen ? checkForm : checkChoice));

  return (
    <StepPage
      heading={AddLocation.Step1}
      label={isFormOpen ? AddLocation.NewLocation : AddLocation.ExistingLocation}
    >
      <NewRecordForm isOpen={isFormOpen} form={<LocationForm {...formProps} />}>
        <StepList
          data={locations}
          keyExtractor={(location) => ('id' in location ? location.id : 'new')}
          renderItem={({ item }) => (
            <ListRow
              title={item.address_1.trim()}
              subtitle={`${item.city}, ${item.zip_code}`}
              selected={isSame(item, chosen)}
              onPress={() => change({ location: item })}
            />
          )}
          ListEmptyComponent={
            failed ? (
              <ErrorState text={Errors.InternetError} onAction={retry} />
            ) : isFirstReading ? null : (
              <EmptyState text={Errors.NoLocationsAdded} />
            )
          }
        />
        {!isFirstReading && (
          <StepAction
            text={AddLocation.Title}
            onPress={() => {
              change({ location: undefined });
              openForm();
            }}
          />
        )}
      </NewRecordForm>
      <LoadingComponent spinner={isFirstReading} />
    </StepPage>
  );
}
