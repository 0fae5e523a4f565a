import { useEffect, useState } from 'react';
import { cloudDate } from '@/utils/cloudDate';

const MINUTE = 60_000;

/** Whole minutes since a point in time, or since the screen opened when it is unknown; they pass while it is watched. */
export function useMinutesSince(time: string | null | undefined, isWatched: boolean): number {
  const [openedAt] = useState(Date.now);
  const [now, setNow] = useState(openedAt);
  useEffect(() => {
    if (!isWatched) return;
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, MINUTE);
    return () => clearInterval(timer);
  }, [time, isWatched]);
  const since = cloudDate(time).getTime() || openedAt;
  // The phone's clock may be behind the cloud's.
  return Math.max(0, Math.floor((now - since) / MINUTE));
}
