import { useCallback, useEffect, useRef, useState } from 'react';
import { followThermostat } from '@/api/live/thermostat';
import { ThermostatService } from '@/api/services';
import { useReading } from '@/components/common/reading/useReading';
import { typedDatamap, type PartialDatamap } from '@/datamap';
import { useNetworkState } from '@/platform/network';
import { ThermostatAccessLevel } from '@/remoteControl/access';
import { cloudDate } from '@/utils/cloudDate';

const LONGEST_TIMER = 2 ** 31 - 1;
const NEXT_TRY = 15_000;

/** One thermostat with its datamap, kept current while its screen is open. */
export function useThermostat(id: string, systemId: string | undefined, organizationId: string) {
  /** Changes since the newest reading began, whose answer may not know them. */
  const changedMeanwhile = useRef<PartialDatamap>({});
  /** A reading that is overtaken leaves the datamap to the next one. */
  const isDatamapDue = useRef(false);
  const read = async (takesDatamap: boolean, signal: AbortSignal) => {
    isDatamapDue.current ||= takesDatamap;
    changedMeanwhile.current = {};
    const { datamap, ...details } = await ThermostatService.getThermostatDetails(id);
    const stored = datamap ? typedDatamap(JSON.parse(datamap)) : undefined;
    const isTaken = isDatamapDue.current;
    if (!signal.aborted) isDatamapDue.current = false;
    return { details, datamap: stored && { ...stored, ...changedMeanwhile.current }, isTaken };
  };
  const { shown, failed, awaited, load, retry } = useReading(read);
  const reload = useCallback(() => void load(false), [load]);
  const details = shown?.answer.details;
  const [datamap, setDatamap] = useState<PartialDatamap>();
  const changeDatamap = useCallback((made: PartialDatamap) => {
    const changes = typedDatamap(made);
    Object.assign(changedMeanwhile.current, changes);
    setDatamap((held) => ({ ...held, ...changes }));
  }, []);

  // The held datamap has what was pushed and switched since, so it stays unless another access shows other values.
  const [taken, setTaken] = useState<typeof shown>();
  if (shown && shown !== taken) {
    setTaken(shown);
    const { datamap: stored, details, isTaken } = shown.answer;
    if (details.access_level !== taken?.answer.details.access_level) setDatamap(stored);
    else if (isTaken && stored) {
      // A bad network must not throw anyone out of the menus that were switched to.
      setDatamap({ ...stored, commissionStatus: datamap?.commissionStatus ?? stored.commissionStatus });
    }
  }

  useEffect(() => {
    let end: (() => void) | undefined;
    // Once the screen was drawn, which this would hold up.
    const timer = setTimeout(() => {
      void load(true);
      end = followThermostat(id, systemId, organizationId, {
        onDatamap: changeDatamap,
        onStatus: reload,
        onGap: () => void load(true),
      });
    });
    return () => {
      clearTimeout(timer);
      end?.();
    };
  }, [load, reload, changeDatamap, id, systemId, organizationId]);

  // Without a network nothing is pushed, and what is shown grows old: only a reading can tell.
  const { isConnected, isInternetReachable } = useNetworkState();
  const isCutOff = isConnected === false || isInternetReachable === false;
  useEffect(() => {
    if (isCutOff) void load(true);
  }, [isCutOff, load]);
  useEffect(() => {
    if (!failed || awaited) return;
    const timer = setTimeout(() => void load(true), NEXT_TRY);
    return () => clearTimeout(timer);
  }, [failed, awaited, load]);

  const expiration =
    details?.access_level === ThermostatAccessLevel.Temp ? (details.expired_at ?? undefined) : undefined;
  useEffect(() => {
    if (!expiration) return;
    const left = cloudDate(expiration).getTime() - Date.now();
    // By the cloud's clock it may end later than by the phone's.
    const end = setTimeout(reload, left > 0 ? Math.min(left, LONGEST_TIMER) : NEXT_TRY);
    return () => clearTimeout(end);
  }, [expiration, shown, reload]);

  return { details, datamap, changeDatamap, failed, isLoading: awaited !== undefined, reload, retry };
}
