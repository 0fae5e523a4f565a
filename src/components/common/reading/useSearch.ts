import { useEffect, useRef, useState } from 'react';
import { useReading } from './useReading';

const TYPING_PAUSE = 500;

/**
 * Searches while the user types, once typing has paused for so many milliseconds. What the last text found stays until
 * the next one's results are there. An empty text finds nothing and asks nobody.
 */
export function useSearch<Result>(find: (query: string) => Promise<Result[]>, pause = TYPING_PAUSE) {
  const [query, setQuery] = useState('');
  const { shown, failed, awaited, load, accept, retry, stop } = useReading(find);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isOfQuery = (entry?: { key: string }) => entry?.key === query;
  // What an earlier text found would pass for what this one did.
  const results = shown && !failed ? shown.answer : [];
  return {
    query,
    results,
    isLoading: awaited !== undefined,
    /** The text that is in the field was searched and nothing matched. */
    nothingFound: query !== '' && isOfQuery(shown) && !failed && results.length === 0,
    /** Why the text that is in the field could not be searched. */
    failure: isOfQuery(failed) && !awaited ? failed : undefined,
    retry,
    /** Takes the text at once and searches when typing pauses. */
    setQuery: (text: string) => {
      clearTimeout(timer.current);
      stop();
      setQuery(text);
      if (text === '') accept('', []);
      else timer.current = setTimeout(() => void load(text), pause);
    },
  };
}
