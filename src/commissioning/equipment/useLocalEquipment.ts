/*
 * Asks the thermostat on the joined access point for its equipment and keeps the result as a
 * stage. Each stage change reruns one effect: "looking" makes a single attempt, "waiting" repeats
 * attempts until something other than "notReady" comes back, and the other stages rest until the
 * caller calls wait or lookAgain. The search pauses while the screen is not in front.
 */
import { useCallback, useEffect, useState } from 'react';
import { EQUIPMENT_SEARCHING_RETRY_TIMEOUT } from '@/constants/timeouts';
import { answeredDatamap, wholeDatamap } from '@/datamap';
import {
  equipmentSettingsReadySelector,
  parseEquipments,
  type DetectedEquipment,
} from '@/settings/installedEquipment';
import { getItemsFromDataMap, joinedAccessPoint } from '@/tools/local/thermostat';
import { useInFront } from '../useInFront';

type Search =
  | { stage: 'looking' | 'notConnected' | 'notReady' }
  | { stage: 'waiting'; since: number }
  | { stage: 'found'; equipment: DetectedEquipment[] };

/** Looks once at what the thermostat has found; a thermostat that doesn't answer is not ready either. */
async function look(joined?: string, accessPoint = joined): Promise<Search> {
  // On the first look accessPoint defaults to the joined one, so they match. Later, a phone that
  // has moved from A to B is "notConnected", which keeps one thermostat's units from passing for
  // another's.
  if (!joined || joined !== accessPoint) return { stage: 'notConnected' };
  try {
    const datamap = wholeDatamap(answeredDatamap((await getItemsFromDataMap([], accessPoint)).json()));
    // A thermostat that says it is ready but lists no units still counts as not ready.
    const equipment = equipmentSettingsReadySelector(datamap) ? parseEquipments(datamap) : [];
    return equipment.length ? { stage: 'found', equipment } : { stage: 'notReady' };
  } catch {
    return { stage: 'notReady' };
  }
}

/** The units of the first thermostat whose access point the phone has joined. */
export function useLocalEquipment() {
  const isInFront = useInFront();
  const [search, setSearch] = useState<Search>({ stage: 'looking' });
  const [accessPoint, setAccessPoint] = useState<string>();
  const { stage } = search;

  useEffect(() => {
    if (!isInFront || (stage !== 'looking' && stage !== 'waiting')) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const attempt = async () => {
      const joined = await joinedAccessPoint();
      const found = await look(joined, accessPoint);
      // Comes before any state is set or timer started, so an attempt overtaken by cleanup can't
      // start the loop again.
      if (isOver) return;
      // Only the first access point found is kept; later attempts are held against it.
      setAccessPoint((first) => first ?? joined);
      if (stage === 'waiting' && found.stage === 'notReady') {
        // The next attempt is timed from the end of this one, so slow answers don't make attempts
        // overlap.
        timer = setTimeout(() => void attempt(), EQUIPMENT_SEARCHING_RETRY_TIMEOUT);
      } else setSearch(found);
    };
    void attempt();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isInFront, stage, accessPoint]);

  return {
    search,
    accessPoint,
    wait: useCallback(() => setSearch({ stage: 'waiting', since: Date.now() }), []),
    lookAgain: useCallback(() => setSearch({ stage: 'looking' }), []),
  };
}
