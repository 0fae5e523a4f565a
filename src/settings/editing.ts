import { useCallback, useMemo } from 'react';
import { StringConstants } from '@/constants/strings';
import { setCopyDatamap, setDatamap, type Datamap, type PartialDatamap } from '@/datamap';
import { useFlow, useFlowSelector } from '@/flow';
import { showToast } from '@/utils/common';
import { SelectSettingsViewType, type EditingPlace, type SettingItem } from './items';
import { isOn } from './shownValue';

/** What the rows and editors of settings work on: the profile of a flow, or an editor's own copy. */
export interface SettingsEditing {
  datamap: Datamap;
  place: EditingPlace;
  /** Lays the keys that `change` gives over the datamap. One that the setting refuses is told and changes nothing. */
  apply(change: (datamap: Datamap) => PartialDatamap): void;
}

/** What a setting writes, or nothing after telling why it takes no such value. */
export function attemptChange(
  datamap: Datamap,
  change: (datamap: Datamap) => PartialDatamap,
): PartialDatamap | undefined {
  try {
    return change(datamap);
  } catch (failure) {
    showToast(failure instanceof Error ? failure.message : StringConstants.Errors.SomethingWentWrong);
    return undefined;
  }
}

/** Edits the profile of the flow. Each change is there at once, and counts as one of the editing run. */
export function useProfileEditing(place: EditingPlace = {}): SettingsEditing {
  const { target, getState, dispatch } = useFlow();
  const datamap = useFlowSelector(({ systemProfile }) => systemProfile.datamap);
  const inCloudCommissioning = target === 'job';
  const { outdoorUnit } = place;
  const apply = useCallback<SettingsEditing['apply']>(
    (change) => {
      // Two quick presses may come before the next drawing.
      const changed = attemptChange(getState().systemProfile.datamap, change);
      if (!changed) return;
      dispatch(setDatamap(changed));
      dispatch(setCopyDatamap(changed));
    },
    [getState, dispatch],
  );
  return useMemo(
    () => ({ datamap, place: { inCloudCommissioning, outdoorUnit }, apply }),
    [datamap, inCloudCommissioning, outdoorUnit, apply],
  );
}

/** What a press on the row itself writes: the other position of its switch, or the choice that it stands for. */
export function changeOfRow(item: SettingItem): ((datamap: Datamap) => PartialDatamap) | undefined {
  const setting = item.values[0]?.setting;
  if (item.modalType === SelectSettingsViewType.Toggle) {
    return (datamap) => setting?.set(datamap, !isOn(item, datamap)) ?? {};
  }
  if (item.modalType === SelectSettingsViewType.Select) {
    return (datamap) => setting?.set(datamap, item.choice) ?? {};
  }
  return undefined;
}
