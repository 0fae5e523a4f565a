import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { GET_JOB_DETAILS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import {
  genericFailureAlertData,
  locationErrorAlertData,
  locationPermissionDeniedAlertData,
  locationPermissionRequestAlertData,
  networkErrorAlertData,
  noAddressFoundAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useNewest } from '@/components/common/reading/useNewest';
import { useOneAtATime } from '@/components/common/buttons/useOneAtATime';
import { useReadingOf } from '@/components/common/reading/useReading';
import { useRegions } from '@/components/address/useRegions';
import { initialCountryValue } from '@/constants/jobs';
import { places, type PlaceSuggestion } from '@/platform/places';
import { PositionFailure, readPosition } from '@/platform/position';
import type { Job } from '@/store/jobRecords';
import { showToast } from '@/utils/common';
import { useOnline } from '../../useOnline';
import { getCountyAndCoordinatesFromAddress, readPlace, type PlaceAddress } from './place';
import { jobCreator, updateJob } from './saveJob';
import { validateFormData } from './validateFormData';

const RETRY_AFTER = 15_000;

const noPlace = { county: '', latitude: 0, longitude: 0 };
const noAddress = { address_1: '', address_2: '', city: '', zip_code: '', ...noPlace };
type Entries = typeof noAddress;
type TypedField = 'address_1' | 'address_2' | 'city' | 'zip_code';

const noCountriesAlert: AlertData = {
  title: 'Error',
  description: 'Something went wrong',
  positiveButtonText: 'OK',
};

function positionAlert(failure: unknown, isOnline?: boolean): AlertData {
  const problem = failure instanceof PositionFailure ? failure.problem : undefined;
  if (problem === 'denied') return locationPermissionRequestAlertData;
  if (problem === 'unavailable') {
    return Platform.OS === 'ios' ? locationPermissionDeniedAlertData : locationErrorAlertData;
  }
  return isOnline ? noAddressFoundAlertData : networkErrorAlertData;
}

const readJob = async (job_id: string) => {
  const { data } = await GraphqlExecutor.execute(GET_JOB_DETAILS, { job_id });
  if (!data?.getJobDetailsByJobId) throw new Error('There is no such job');
  return data.getJobDetailsByJobId;
};

/** The address of a job while it is typed, chosen or found, and its saving. */
export function useJobLocation(editJobId: string | undefined, onSaved: (job: Job) => void) {
  const isOnline = useOnline();
  const [alert, setAlert] = useState<AlertData>();
  const [entries, setEntries] = useState<Entries>(noAddress);
  const [country, setCountry] = useState(initialCountryValue);
  const [wantedState, setWantedState] = useState('');
  const { isBusy, run } = useOneAtATime();
  const [hasChanges, setChanged] = useState(false);

  const job = useReadingOf(editJobId, readJob);
  const regions = useRegions(() => country.id, wantedState);
  const { countries, states, state } = regions;

  useEffect(() => {
    if (isOnline !== undefined) setAlert(isOnline ? undefined : networkErrorAlertData);
  }, [isOnline]);

  const loaded = job.shown?.answer;
  useEffect(() => {
    if (!loaded) return;
    setEntries({
      address_1: loaded.address_1,
      address_2: loaded.address_2 ?? '',
      city: loaded.city ?? '',
      zip_code: loaded.zip_code ?? '',
      county: loaded.county ?? '',
      latitude: loaded.latitude ?? 0,
      longitude: loaded.longitude ?? 0,
    });
    if (loaded.country) setCountry(loaded.country);
    setWantedState(loaded.state?.id ?? '');
  }, [loaded]);

  /** The user was told, and may type meanwhile. */
  const [areRegionsLate, setRegionsLate] = useState(false);
  useEffect(() => {
    if (areRegionsLate) setAlert(networkErrorAlertData);
  }, [areRegionsLate]);
  const retryRegions = useNewest(regions.retry);
  useEffect(() => {
    if (regions.areThere) setRegionsLate(false);
    if (!regions.hasFailed) return;
    setRegionsLate(true);
    const timer = setTimeout(() => retryRegions.current(), RETRY_AFTER);
    return () => clearTimeout(timer);
  }, [regions.hasFailed, regions.areThere, retryRegions]);

  const positionSearch = useRef<AbortController>(undefined);
  const [isLocating, setLocating] = useState(false);
  const stopLocating = () => {
    positionSearch.current?.abort();
    setLocating(false);
  };
  /** An address that is entered while the position is sought must not be replaced by it. */
  const noteAddress = () => {
    setChanged(true);
    stopLocating();
  };

  /** Where the job was is no longer known once a part of its address is typed over. */
  const type = (field: TypedField, text: string) => {
    if (field === 'address_2') setChanged(true);
    else noteAddress();
    setEntries((before) => ({
      ...before,
      [field]: text,
      ...(field !== 'address_2' && { latitude: 0, longitude: 0 }),
    }));
  };

  const chooseState = ({ id }: { id: string }) => {
    if (id === state?.id) return;
    noteAddress();
    setWantedState(id);
    setEntries((before) => ({ ...before, latitude: 0, longitude: 0 }));
  };

  const chooseCountry = (chosen: typeof country) => {
    if (chosen.id === country.id) return;
    noteAddress();
    setCountry(chosen);
    setWantedState('');
    setEntries(noAddress);
  };

  const fill = ({ country: countryName, state: stateName, ...address }: PlaceAddress) => {
    noteAddress();
    const found = countries.find(({ name }) => name === countryName);
    if (found && found.id !== country.id) {
      setCountry(found);
      setWantedState(stateName);
    } else if (states.some(({ name }) => name === stateName)) {
      setWantedState(stateName);
    }
    setEntries((before) => ({ ...before, ...address }));
  };

  const choosePlace = ({ id }: PlaceSuggestion) => {
    Keyboard.dismiss();
    return run(async () => {
      try {
        fill(readPlace(await places.details(id)));
      } catch (failure) {
        showToast(`Error : ${failure instanceof Error ? failure.message : String(failure)}`);
      }
    });
  };

  const findPosition = async () => {
    Keyboard.dismiss();
    if (!isOnline) return setAlert(networkErrorAlertData);
    stopLocating();
    const { signal } = (positionSearch.current = new AbortController());
    setLocating(true);
    try {
      const position = await readPosition();
      const [place] = await places.locate(`${position.latitude},${position.longitude}`).catch(() => []);
      if (signal.aborted) return;
      const address = place && readPlace(place);
      const isListed = countries.some(({ name }) => name === address?.country);
      if (address && isListed) fill({ ...address, ...position });
      else setAlert(noAddressFoundAlertData);
    } catch (failure) {
      if (signal.aborted) return;
      setAlert(positionAlert(failure, isOnline));
    }
    setLocating(false);
  };

  const [createJob] = useState(jobCreator);
  const save = async () => {
    Keyboard.dismiss();
    const names = { state: state?.name ?? '', country: country.name };
    // Keyboards leave a blank behind what they complete.
    const address = { ...entries, zip_code: entries.zip_code.trim() };
    const problem = validateFormData({ ...address, ...names });
    if (problem) return setAlert(problem);
    if (!countries.length || !state) return setAlert(noCountriesAlert);

    stopLocating();
    await run(async () => {
      const { address_1, address_2, city, zip_code, county, latitude, longitude } = address;
      const isPlaced = county && zip_code === loaded?.zip_code && (latitude || longitude);
      const place = isPlaced
        ? { county, latitude, longitude }
        : await getCountyAndCoordinatesFromAddress(
            [address_1, address_2, city, names.state, zip_code, names.country].join(', '),
          );
      if (!place) return setAlert(isOnline ? noAddressFoundAlertData : networkErrorAlertData);
      const input = { ...address, ...place, state_id: state.id, country_id: country.id };
      try {
        onSaved(await (editJobId ? updateJob({ ...input, id: editJobId }) : createJob(input)));
      } catch {
        setAlert(genericFailureAlertData);
      }
    });
  };

  const isComplete =
    [entries.address_1, entries.city, state?.name ?? ''].every((text) => text.trim() !== '') &&
    entries.zip_code.trim().length >= 5;

  return {
    entries,
    country,
    countries,
    state,
    states,
    alert,
    /** The user has changed something since the form opened. */
    hasChanges,
    isComplete,
    isBusy: job.awaited !== undefined || (regions.isLoading && !areRegionsLate) || isBusy,
    isLocating,
    /** The job could not be read, so that a form would replace its address unseen. */
    retryJob: job.failed ? job.retry : undefined,
    closeAlert: () => setAlert(undefined),
    type,
    chooseState,
    chooseCountry,
    choosePlace,
    findPosition,
    save,
  };
}
