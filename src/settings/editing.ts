import { useCallback, useMemo } from 'react';
import { setCopyDatamap, setDatamap, type Datamap, type PartialDatamap } from '@/datamap';
import { StringConstants } from '@/constants/strings';
import { AppStore, useAppDispatch, useAppSelector } from '@/store';
import { showToast } from '@/utils/common';
import { SelectSettingsViewType, type EditingPlace, type SettingItem } from './items';
import { isOn } from './shownValue';

/** What the rows and editors of settings work on: the store's profile, or an editor's own copy. */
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

/** Edits the profile in the store. Each change is there at once, and counts as one of the editing run. */
export function useProfileEditing(place: EditingPlace = {}): SettingsEditing {
  const dispatch = useAppDispatch();
  const datamap = useAppSelector(({ systemProfile }) => systemProfile.datamap);
  const inCloudCommissioning = useInCloudCommissioning();
  const { outdoorUnit } = place;
  const apply = useCallback<SettingsEditing['apply']>(
    (change) => {
      // Two quick presses may come before the next drawing.
      const changed = attemptChange(AppStore.getState().systemProfile.datamap, change);
      if (!changed) return;
      dispatch(setDatamap(changed));
      dispatch(setCopyDatamap(changed));
    },
    [dispatch],
  );
  return useMemo(
    () => ({ datamap, place: { inCloudCommissioning, outdoorUnit }, apply }),
    [datamap, inCloudCommissioning, outdoorUnit, apply],
  );
}

export const useInCloudCommissioning = () =>
  useAppSelector(
    ({ navigation }) =>
      navigation.navigationStack === StringConstants.TesmorInstaller.NavigationCard.Cloudcommission.Title,
  );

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
