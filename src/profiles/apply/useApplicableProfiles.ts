import { useCallback, useEffect, useMemo, useState } from 'react';
import type { PartialDatamap } from '@/datamap';
import { useInCloudCommissioning } from '@/settings/editing';
import { AppStore } from '@/store';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { getSystemProfilesBasedOnProtocols } from '../offline/profileStore';
import type { ClimateZone, SystemProfile } from '../offline/tables';
import { useProfileSync } from '../useProfileSync';
import { findProtocol, generatedProfiles, offeredProfiles, type FoundEquipment } from './applicableProfiles';
import { findClimateOptimizedProfile } from './climateZone';
import { datamapOfJobThermostat, datamapOfJoinedThermostat } from './readDatamap';

interface Current {
  datamap: PartialDatamap;
  climateZone?: ClimateZone;
}

/** Everything that can be put on the thermostat, and the settings that it has now. */
export function useApplicableProfiles(equipment: readonly FoundEquipment[] | null) {
  const isJob = useInCloudCommissioning();
  const protocolName = isJob ? ThermostatProtocolTypes.Unitary : ThermostatProtocolTypes.R33;
  const { isOnline, isKnown, manager } = useProfileSync();
  const [stored, setStored] = useState<readonly SystemProfile[]>([]);
  const [current, setCurrent] = useState<Current>();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isKnown) return;
    let isOver = false;
    const showStored = () => {
      const protocol = findProtocol(protocolName);
      if (protocol && !isOver) setStored(getSystemProfilesBasedOnProtocols(true, protocol.id).data);
    };
    const refresh = async () => {
      showStored();
      if (!isOnline) return;
      await manager().syncRealmProfilesToCloud();
      await manager().refreshSystemProfiles();
      showStored();
    };
    const read = async (): Promise<Current> => {
      if (!isJob) return { datamap: await datamapOfJoinedThermostat() };
      const { currentTask, currentJob } = AppStore.getState().job;
      const datamap = await datamapOfJobThermostat(currentTask.id ?? '');
      return { datamap, climateZone: findClimateOptimizedProfile(currentJob, equipment) };
    };
    setState('loading');
    refresh().catch(() => undefined);
    read().then(
      (found) => {
        if (isOver) return;
        setCurrent(found);
        setState('loaded');
      },
      () => !isOver && setState('failed'),
    );
    return () => {
      isOver = true;
    };
  }, [isKnown, isOnline, isJob, protocolName, equipment, manager, attempt]);

  const profiles = useMemo(() => {
    const deviceName = AppStore.getState().thermostatModel.thermostatName;
    const generated = current ? generatedProfiles({ ...current, protocolName, deviceName, equipment }) : [];
    return offeredProfiles(generated, stored, equipment);
  }, [current, protocolName, equipment, stored]);

  const load = useCallback(() => setAttempt((count) => count + 1), []);
  return { profiles, current, state, isJob, load };
}
