import { useCallback, useEffect, useRef } from 'react';
import { joinedAccessPoint } from '../../local/thermostat';

/** Tells the first thermostat's network that the phone was on since the screen opened: the steps are for that one. */
export function useFirstAccessPoint(): () => Promise<string | undefined> {
  const first = useRef<string>(undefined);
  const look = useCallback(async () => {
    const joined = await joinedAccessPoint();
    return (first.current ??= joined);
  }, []);
  useEffect(() => void look(), [look]);
  return look;
}
