import { buildSettings } from '../settings';

/** A place that fits what was typed, in two lines: the street, then the town. */
export interface PlaceSuggestion {
  id: string;
  title: string;
  subtitle: string;
}

export interface PlaceDetails {
  formatted_address?: string;
  address_components?: { long_name: string; short_name: string; types: string[] }[];
  geometry?: { location?: { lat: number; lng: number } };
}

interface Answer {
  status: string;
  error_message?: string;
  predictions?: {
    place_id: string;
    description: string;
    structured_formatting?: { main_text: string; secondary_text?: string };
  }[];
  result?: PlaceDetails;
  /** Of a geocoding. */
  results?: PlaceDetails[];
}

/**
 * The address search of the places service. The production service answers apps and servers but no web pages, so
 * a browser needs `placesAddress` to be one that does, as the developer's cloud is; elsewhere its calls fail.
 */
export const places = {
  /** Only addresses in these countries, given by their short codes. */
  async suggest(text: string, countries: readonly string[]): Promise<PlaceSuggestion[]> {
    if (text.trim() === '') return [];
    const components = countries.map((code) => `country:${code}`).join('|');
    const { predictions = [] } = await ask('autocomplete', { input: text, components });
    return predictions.map(({ place_id, description, structured_formatting }) => ({
      id: place_id,
      title: structured_formatting?.main_text ?? description,
      subtitle: structured_formatting?.secondary_text ?? '',
    }));
  },

  async details(id: string): Promise<PlaceDetails> {
    const { result } = await ask('details', { place_id: id });
    if (!result) throw new Error('The places service knows no such place');
    return result;
  },

  /** The places at an address, or at a latitude and longitude with a comma between; the best match first. */
  async locate(text: string): Promise<PlaceDetails[]> {
    const query = new URLSearchParams(credentials());
    const { results = [] } = await read(
      `${buildSettings.geocodingAddress}${encodeURIComponent(text)}&${query.toString()}`,
    );
    return results;
  },
};

/** Without a language the names come in the phone's, which the cloud's lists of states and counties don't know. */
const credentials = () => ({ key: buildSettings.placesKey, language: 'en' });

async function ask(what: 'autocomplete' | 'details', values: Record<string, string>): Promise<Answer> {
  const query = new URLSearchParams({ ...credentials(), ...values });
  return read(`${buildSettings.placesAddress}/${what}/json?${query.toString()}`);
}

/** Phones would wait for a lost answer without end. */
const PATIENCE = 20_000;

async function read(address: string): Promise<Answer> {
  const response = await fetch(address, { signal: AbortSignal.timeout(PATIENCE) });
  const answer = (await response.json()) as Answer;
  if (answer.status === 'OK' || answer.status === 'ZERO_RESULTS') return answer;
  throw new Error(`The places service refused: ${answer.error_message ?? answer.status}`);
}
