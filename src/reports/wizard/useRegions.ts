import { useState } from 'react';
import { LocationService } from '@/api/services';
import { useReadingOf } from '@/components/common/useReading';

const isValid = ({ name }: { name: string }) => name !== 'Invalid';

/**
 * The country and the state of an address. An address of no known country gets the second one that is offered, and no
 * state until one is chosen; any other gets the first state when it has none of its country's.
 */
export function useRegions(details: { country_id: string; state_id: string }) {
  const [countryId, setCountryId] = useState(details.country_id);
  /** The state's id, or the name that a chosen place gives it: its id is known once the states are there. */
  const [wantedState, setWantedState] = useState(details.state_id);

  const countryList = useReadingOf('all', LocationService.getCountries);
  const countries = (countryList.shown?.answer ?? []).filter(isValid);
  const known = countries.find(({ id }) => id === countryId);
  const country = known ?? countries[1];

  const stateList = useReadingOf(country?.id, LocationService.getStates);
  const states = (stateList.shown?.answer ?? []).filter(isValid);
  const wanted = states.find(({ id, name }) => id === wantedState || name === wantedState);
  const state = wanted ?? (known && states[0]);

  const lists = [countryList, stateList];
  return {
    countries,
    states,
    country,
    state,
    /** Before the lists are there, what the address came with. */
    ids: { country_id: country?.id ?? countryId, state_id: state?.id ?? wantedState },
    isLoading: lists.some(({ awaited }) => awaited),
    failure: lists.find(({ failed }) => failed)?.failed?.reason,
    retry: () => lists.forEach((list) => list.retry()),
    chooseCountry: (id: string) => {
      setCountryId(id);
      setWantedState(details.state_id);
    },
    chooseState: setWantedState,
    /** Both by their full names. */
    choosePlace: (place: { country: string; state: string }) => {
      setCountryId(countries.find(({ name }) => name === place.country)?.id ?? '');
      setWantedState(place.state);
    },
  };
}
