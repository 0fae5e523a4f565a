import { useEffect, useRef, useState } from 'react';

interface Search<Result> {
  query: string;
  results: Result[];
  isLoading: boolean;
  /** The text that is in the field was searched and nothing matched. */
  nothingFound: boolean;
  /** Takes the text at once and searches when typing pauses. */
  setQuery: (query: string) => void;
  /** Empties the field and the results, and drops whatever is still awaited. */
  reset: () => void;
}

const TYPING_PAUSE = 500;

/**
 * Searches while the user types, once typing has paused for so many milliseconds. Only the newest search counts: an answer that arrives after the text has
 * changed again is dropped. An empty text finds nothing and asks nobody.
 */
export function useSearch<Result>(
  find: (query: string) => Promise<Result[]>,
  onError: (error: unknown) => void,
  pause = TYPING_PAUSE,
): Search<Result> {
  const [query, setQueryText] = useState('');
  const [results, setResults] = useState<Result[]>([]);
  const [isLoading, setLoading] = useState(false);
  const [nothingFound, setNothingFound] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(0);

  const forget = () => {
    clearTimeout(timer.current);
    newest.current += 1;
  };
  useEffect(() => forget, []);

  const run = async (text: string) => {
    const search = newest.current;
    setLoading(true);
    try {
      const found = text === '' ? [] : await find(text);
      if (search !== newest.current) return;
      setResults(found);
      setNothingFound(text !== '' && found.length === 0);
    } catch (error) {
      if (search !== newest.current) return;
      // What an earlier text found would pass for what this one did.
      setResults([]);
      onError(error);
    } finally {
      if (search === newest.current) setLoading(false);
    }
  };

  return {
    query,
    results,
    isLoading,
    nothingFound,
    setQuery: (text) => {
      forget();
      setQueryText(text);
      setNothingFound(false);
      timer.current = setTimeout(() => run(text), pause);
    },
    reset: () => {
      forget();
      setQueryText('');
      setResults([]);
      setLoading(false);
      setNothingFound(false);
    },
  };
}
