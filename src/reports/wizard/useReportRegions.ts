import { useState } from 'react';
import { useRegions } from '@/components/address/useRegions';

/**
 * The country and the state of an address. An address of no known country gets the second one that is offered, and no
 * state until one is chosen; any other gets the first state when it has none of its country's.
 */
export function useReportRegions(details: { country_id: string; state_id: string }) {
  const [countryId, setCountryId] = useState(details.country_id);
  const [wantedState, setWantedState] = useState(details.state_id);
  const regions = useRegions(
    (offered) => (offered.find(({ id }) => id === countryId) ?? offered[1])?.id,
    wantedState,
  );
  const { countries, states, country } = regions;
  const state = regions.state ?? (country?.id === countryId ? states[0] : undefined);
  return {
    ...regions,
    state,
    /** Before the lists are there, what the address came with. */
    ids: { country_id: country?.id ?? countryId, state_id: state?.id ?? wantedState },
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
