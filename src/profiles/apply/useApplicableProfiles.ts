import { useCallback, useEffect, useMemo, useState } from 'react';
import type { PartialDatamap } from '@/datamap';
import { useFlow } from '@/flow';
import type { FoundEquipment } from '@/routes/profiles';
import { AppStore } from '@/store';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { OfflineDB } from '../offline/database';
import { getSystemProfilesBasedOnProtocols } from '../offline/profileStore';
import {
  ClimateZoneMappingTable,
  ClimateZoneSettingsTable,
  type ClimateZone,
  type SystemProfile,
} from '../offline/tables';
import { useProfileSync } from '../useProfileSync';
import { findProtocol, generatedProfiles, modelTypeOf, offeredProfiles } from './applicableProfiles';
import { findClimateOptimizedProfile } from './climateZone';
import { datamapOfJobThermostat, datamapOfJoinedThermostat } from './readDatamap';

interface Current {
  datamap: PartialDatamap;
  climateZone?: ClimateZone;
}

type LoadState = 'loading' | 'loaded' | 'failed';

const LOOK_AGAIN = 1_000;

/** False while the climates are still on their way to a phone that is new. */
function useClimates(): boolean {
  const look = () =>
    !OfflineDB.isEmpty(ClimateZoneMappingTable) && !OfflineDB.isEmpty(ClimateZoneSettingsTable);
  const [areHere, setHere] = useState(look);
  useEffect(() => {
    if (areHere) return;
    const timer = setInterval(() => setHere(look()), LOOK_AGAIN);
    return () => clearInterval(timer);
  }, [areHere]);
  return areHere;
}

/** Everything that can be put on the thermostat, and the settings that it has now. */
export function useApplicableProfiles(equipment: readonly FoundEquipment[] | null) {
  const { target, getState } = useFlow();
  const isJob = target === 'job';
  const protocolName = isJob ? ThermostatProtocolTypes.Unitary : ThermostatProtocolTypes.R33;
  const { isOnline, isKnown, manager } = useProfileSync();
  const [stored, setStored] = useState<readonly SystemProfile[]>([]);
  const [datamap, setDatamap] = useState<PartialDatamap>();
  const hasClimates = useClimates();
  const [state, setState] = useState<LoadState>('loading');
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isKnown) return;
    let isOver = false;
    // Neither the screen's drawing nor the storing of the cloud's answer waits for the reading.
    const showStored = () =>
      setTimeout(() => {
        const protocol = isOver ? undefined : findProtocol(protocolName);
        if (protocol) setStored(getSystemProfilesBasedOnProtocols(true, protocol.id).data);
      });
    const refresh = async () => {
      showStored();
      if (!isOnline) return;
      await manager().bringUpToDate();
      showStored();
    };
    const { job, handed } = getState();
    const reading = isJob
      ? datamapOfJobThermostat(job.currentTask.id ?? '')
      : datamapOfJoinedThermostat(handed.accessPoint);
    // A phone that changes its network asks anew, and needs no answer where it has one.
    const unlessLoaded = (next: LoadState) => setState((now) => (now === 'loaded' ? now : next));
    unlessLoaded('loading');
    refresh().catch(() => undefined);
    reading.then(
      (answer) => {
        if (isOver) return;
        setDatamap(answer);
        setState('loaded');
      },
      () => !isOver && unlessLoaded('failed'),
    );
    return () => {
      isOver = true;
    };
  }, [isKnown, isOnline, isJob, protocolName, equipment, manager, attempt, getState]);

  const [current, setCurrent] = useState<Current>();
  useEffect(() => {
    if (!datamap) return;
    // To look up the climate takes as long as to draw the profiles: a touch is heard in between.
    const timer = setTimeout(() => {
      const knowsClimate = isJob && hasClimates;
      const { currentJob } = getState().job;
      const climateZone = knowsClimate ? findClimateOptimizedProfile(currentJob, equipment) : undefined;
      setCurrent({ datamap, climateZone });
    });
    return () => clearTimeout(timer);
  }, [datamap, isJob, hasClimates, equipment, getState]);

  const profiles = useMemo(() => {
    const { thermostatName } = AppStore.getState().thermostatModel;
    // A job can be opened past the tools, and holds thermostats of several models.
    const modelType = getState().job.currentTask.thermostat_model?.type ?? modelTypeOf(thermostatName);
    const generated = current ? generatedProfiles({ ...current, protocolName, modelType, equipment }) : [];
    return offeredProfiles(generated, stored, equipment);
  }, [current, protocolName, equipment, stored, getState]);

  const load = useCallback(() => {
    setState('loading');
    setAttempt((count) => count + 1);
  }, []);
  const isReady = state !== 'loaded' || current !== undefined;
  return { profiles, current, state: isReady ? state : 'loading', isJob, isOnline, load };
}
