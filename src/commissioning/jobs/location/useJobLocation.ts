/*
 * Joins the stored job, what the user has entered since and the list of regions into one address
 * form, and saves it. Typing, choosing a state, country or place, and finding the phone's position
 * all end in `changes`, which lie over the stored values. `save` validates, then `send` looks up
 * county and coordinates unless they are already known, and writes the job. Problems share the one
 * `alert`, so a later one replaces an earlier; a failed choice of a place shows a toast instead.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { GET_JOB_DETAILS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { useRegions } from '@/components/address/useRegions';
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
import { useReadingOf } from '@/components/common/reading/useReading';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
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

type Region = typeof initialCountryValue;
type TypedField = 'address_1' | 'address_2' | 'city' | 'zip_code';

const noCountriesAlert: AlertData = {
  title: 'Error',
  description: 'Something went wrong',
  positiveButtonText: 'OK',
};

/**
 * A failure that is no `PositionFailure` is told by the connection: offline it is the network,
 * online no address was found.
 */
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

/** The form as it opens. A state goes by its id, or by the name that a found place gives it. */
const formOf = (job?: Awaited<ReturnType<typeof readJob>>) => ({
  address_1: job?.address_1 ?? '',
  address_2: job?.address_2 ?? '',
  city: job?.city ?? '',
  zip_code: job?.zip_code ?? '',
  latitude: job?.latitude ?? 0,
  longitude: job?.longitude ?? 0,
  county: job?.county ?? '',
  country: job?.country ?? initialCountryValue,
  wantedState: job?.state?.id ?? '',
});
/**
 * Holds just the fields entered so far, so an untouched field still takes its value from the
 * stored job when that arrives.
 */
type Changes = Partial<ReturnType<typeof formOf>>;

/** The address of a job while it is typed, chosen or found, and its saving. */
export function useJobLocation(editJobId: string | undefined, onSaved: (job: Job) => void) {
  const isOnline = useOnline();
  const [alert, setAlert] = useState<AlertData>();
  const [changes, setChanges] = useState<Changes>({});
  const { isBusy, run } = useOneAtATime();

  const job = useReadingOf(editJobId, readJob);
  const stored = job.shown?.answer;
  const { country, wantedState, ...entries } = { ...formOf(stored), ...changes };
  const regions = useRegions(() => country.id, wantedState);
  const { countries, states, state } = regions;

  // `isOnline` is undefined while the connection is unknown, and then no alert is raised or
  // closed. Coming online closes whatever alert is open.
  useEffect(() => {
    if (isOnline !== undefined) setAlert(isOnline ? undefined : networkErrorAlertData);
  }, [isOnline]);

  /** The user was told, and may type meanwhile. */
  const [areRegionsLate, setRegionsLate] = useState(false);
  // Runs when the flag turns, so further failed retries while it stays true don't open the alert
  // again.
  useEffect(() => {
    if (areRegionsLate) setAlert(networkErrorAlertData);
  }, [areRegionsLate]);
  const retryRegions = useNewest(regions.retry);
  // A failure sets the flag and asks for the regions again after 15 seconds. The flag falls when
  // the regions are there, not when a retry starts. The cleanup stops the timer if the state
  // changes or the form closes before that.
  useEffect(() => {
    if (regions.areThere) setRegionsLate(false);
    if (!regions.hasFailed) return;
    setRegionsLate(true);
    const timer = setTimeout(() => retryRegions.current(), RETRY_AFTER);
    return () => clearTimeout(timer);
  }, [regions.hasFailed, regions.areThere, retryRegions]);

  const positionSearch = useRef<AbortController>(undefined);
  const [isLocating, setLocating] = useState(false);
  // Aborting doesn't interrupt `readPosition`, which gets no signal; it makes `findPosition` drop
  // the result.
  const stopLocating = () => {
    positionSearch.current?.abort();
    setLocating(false);
  };
  const change = (entered: Changes) => setChanges((before) => ({ ...before, ...entered }));
  /** An address that is entered while the position is sought must not be replaced by it. */
  const changeAddress = (entered: Changes) => {
    stopLocating();
    change(entered);
  };

  /** Where the job was is no longer known once a part of its address is typed over. */
  const type = (field: TypedField, text: string) => {
    // The second line leaves the coordinates as they are and lets a position search go on.
    if (field === 'address_2') change({ address_2: text });
    else changeAddress({ [field]: text, latitude: 0, longitude: 0 });
  };

  const chooseState = ({ id }: { id: string }) => {
    if (id !== state?.id) changeAddress({ wantedState: id, latitude: 0, longitude: 0 });
  };

  const chooseCountry = (chosen: Region) => {
    if (chosen.id !== country.id) changeAddress({ ...formOf(), country: chosen });
  };

  const fill = ({ country: countryName, state: stateName, ...address }: PlaceAddress) => {
    const found = countries.find(({ name }) => name === countryName) ?? country;
    // The states may still be on their way.
    const isKnown =
      found.id !== country.id || !states.length || states.some(({ name }) => name === stateName);
    // The state's name is taken unless the loaded states of the same country lack it. For another
    // country the list still holds the former one's states and can't tell, so the name is taken
    // unchecked. `address_2` isn't part of a place and stays as typed.
    changeAddress({ ...address, country: found, wantedState: isKnown ? stateName : wantedState });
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
      // A search that was stopped leaves `isLocating` alone: `stopLocating` has cleared it, and a
      // newer search may have set it again.
      if (signal.aborted) return;
      const address = place && readPlace(place);
      const isListed = countries.some(({ name }) => name === address?.country);
      // The measured position replaces the coordinates of the place that was found near it.
      if (address && isListed) fill({ ...address, ...position });
      else setAlert(noAddressFoundAlertData);
    } catch (failure) {
      if (signal.aborted) return;
      setAlert(positionAlert(failure, isOnline));
    }
    setLocating(false);
  };

  // React calls `jobCreator` once, on the first render, and the same creator then serves each save
  // of this form.
  const [createJob] = useState(jobCreator);
  const send = async (chosenState: Region) => {
    const { address_1, address_2, city, county, latitude, longitude } = entries;
    // Keyboards leave a blank behind what they complete.
    const zip_code = entries.zip_code.trim();
    // Coordinates are reused just when the county is set, the code equals the stored one and they
    // aren't both 0. A new job has no stored code, so its address is looked up on each save.
    // Typing over the street of a stored job zeroes them, which leads to a lookup as well.
    const isPlaced = county && zip_code === stored?.zip_code && (latitude || longitude);
    const place = isPlaced
      ? { latitude, longitude, county }
      : await getCountyAndCoordinatesFromAddress(
          [address_1, address_2, city, chosenState.name, zip_code, country.name].join(', '),
        );
    if (!place) return setAlert(isOnline ? noAddressFoundAlertData : networkErrorAlertData);
    const regions = { state_id: chosenState.id, country_id: country.id };
    const input = { address_1, address_2, city, ...regions, zip_code, ...place };
    onSaved(await (editJobId ? updateJob({ ...input, id: editJobId }) : createJob(input)));
  };

  const save = async () => {
    Keyboard.dismiss();
    const names = { state: state?.name ?? '', country: country.name };
    const problem = validateFormData({ ...entries, zip_code: entries.zip_code.trim(), ...names });
    if (problem) return setAlert(problem);
    if (!countries.length || !state) return setAlert(noCountriesAlert);

    // A position that arrives during the sending would change the form after its entries were
    // taken.
    stopLocating();
    await run(() => send(state).catch(() => setAlert(genericFailureAlertData)));
  };

  // Blanks alone don't count: a city of ' ' or a code of '7700 ' leaves the form incomplete.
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
    hasChanges: Object.keys(changes).length > 0,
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
