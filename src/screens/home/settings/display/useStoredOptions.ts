import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { KeyValueStorage, listIn } from '@/api/storage';

/**
 * Which of some options are on. The phone keeps their ids as a list in the order of the options; whoever signs in
 * next finds the same.
 */
export function useStoredOptions(key: string, ids: readonly string[]) {
  const [chosen, setChosen] = useState<unknown[]>();

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      KeyValueStorage.getItem(key)
        .then((text) => {
          if (!isCurrent) return;
          setChosen(listIn(text) ?? []);
          if (text === null) return KeyValueStorage.setItem(key, []);
        })
        .catch(() => isCurrent && setChosen([]));
      return () => {
        isCurrent = false;
      };
    }, [key]),
  );

  const toggle = (id: string) => {
    const next = ids.filter((each) => chosen?.includes(each) !== (each === id));
    setChosen(next);
    KeyValueStorage.setItem(key, next).catch(() => undefined);
  };

  return { chosen, toggle };
}
