import { LocationService } from '@/api/services';
import { useReadingOf } from '../common/reading/useReading';

type Region = Awaited<ReturnType<typeof LocationService.getCountries>>[number];

const isValid = ({ name }: Region) => name !== 'Invalid';

/**
 * The countries and states that an address chooses from, and those that it names. Which country it has may depend on what
 * countries there are. A state goes by its id, or by the name that a found place gives it: its id is known once the
 * states are there.
 */
export function useRegions(
  countryIdAmong: (countries: readonly Region[]) => string | undefined,
  wantedState: string,
) {
  const countryList = useReadingOf('all', LocationService.getCountries);
  const countries = (countryList.shown?.answer ?? []).filter(isValid);
  const countryId = countryIdAmong(countries);
  const stateList = useReadingOf(countryId || undefined, LocationService.getStates);
  const states = (stateList.shown?.answer ?? []).filter(isValid);

  const lists = [countryList, stateList];
  return {
    countries,
    states,
    country: countries.find(({ id }) => id === countryId),
    state: states.find(({ id, name }) => id === wantedState || name === wantedState),
    isLoading: lists.some(({ awaited }) => awaited),
    hasFailed: lists.some(({ failed }) => failed),
    areThere: lists.every(({ shown }) => shown),
    retry: () => lists.forEach((list) => list.retry()),
  };
}
