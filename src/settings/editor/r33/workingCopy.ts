import { useMemo, useRef, useState } from 'react';
import { StringConstants } from '@/constants/strings';
import { ModeLimit, Protocol, wholeDatamap, type Datamap, type PartialDatamap } from '@/datamap';
import type { SystemProfileEditParams } from '@/routes/profiles';
import { attemptChange, type SettingsEditing } from '../../editing';
import { keysSavedAtOnce } from '../../sections/r33';

const { EquipmentName, EquipmentType } = StringConstants;

/** What the profile's outdoor unit settles. Without one, the profile's own settings say it. */
export function equipmentKeys(models: SystemProfileEditParams['equipment_models'] = []): PartialDatamap {
  const outdoor = models.find(({ type }) => type === EquipmentType.Outdoor);
  const heats = outdoor?.name === EquipmentName.Heat_Pump;
  const cools = heats || outdoor?.name === EquipmentName.Air_Conditioner;
  return {
    equipmentCommunication: Protocol.R33,
    ...(outdoor && { ctSystemCapCool: cools, ctSystemCapHeat: heats }),
  };
}

interface WorkingCopy {
  saved: PartialDatamap;
  /** Whole, with what is chosen but not yet saved. */
  datamap: Datamap;
}

interface Settings {
  settings: PartialDatamap;
  equipment: PartialDatamap;
  onSave?: (settings: PartialDatamap) => void;
}

/** The settings that the screen edits apart from the store. */
export function useWorkingCopy({ settings, equipment, onSave }: Settings) {
  const [copy, setCopy] = useState(() => layOut(settings, equipment));
  // Two quick presses may come before the next drawing.
  const newest = useRef(copy);
  const actions = useMemo(() => {
    const show = (next: WorkingCopy) => {
      newest.current = next;
      setCopy(next);
    };
    const keep = (saved: PartialDatamap) => {
      show(layOut(saved, equipment));
      onSave?.(saved);
    };
    const choose: SettingsEditing['apply'] = (change) => {
      const { saved, datamap } = newest.current;
      const keys = attemptChange(datamap, change);
      if (!keys) return;
      if (Object.keys(keys).every((key) => keysSavedAtOnce.has(key))) keep({ ...saved, ...keys });
      else show({ saved, datamap: { ...datamap, ...keys } });
    };
    const change: SettingsEditing['apply'] = (of) => {
      const { datamap } = newest.current;
      const keys = attemptChange(datamap, of);
      if (keys) keep({ ...datamap, ...keys });
    };
    return {
      /** Counts once it is saved. */
      choose,
      /** Counts at once. */
      change,
      save: () => keep(newest.current.datamap),
      /** Takes back what was chosen since the last saving. */
      drop: () => show(layOut(newest.current.saved, equipment)),
    };
  }, [equipment, onSave]);
  return { datamap: copy.datamap, ...actions };
}

function layOut(saved: PartialDatamap, equipment: PartialDatamap): WorkingCopy {
  const datamap = wholeDatamap({ ...saved, ...equipment });
  return { saved, datamap: { ...datamap, modeLimit: modeLimitOf(datamap) } };
}

/** A thermostat works it out by itself once it has the profile. */
function modeLimitOf({ ctSystemCapCool: cools, ctSystemCapHeat: heats }: Datamap): ModeLimit {
  if (cools && heats) return ModeLimit.All;
  return cools ? ModeLimit.Cool : heats ? ModeLimit.Heat : ModeLimit.None;
}
