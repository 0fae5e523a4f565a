import type { NavigationProp } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { openDatamap, wholeDatamap, type PartialDatamap } from '@/datamap';
import { hand, openFlow } from '@/flow';
import type { SystemProfileEditParams } from '@/routes/profiles';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { showToast } from '@/utils/common';
import { readSettings } from './profileChanges';

/** Puts a profile's settings where the unitary editors find them, with nothing changed yet. */
export const startEditing = (settings: PartialDatamap) => openDatamap(wholeDatamap(settings));

/** Opens a profile of the library, or a new one for it, in the editor of its protocol. */
export function openProfileEditor(
  navigation: Pick<NavigationProp<Record<string, object | undefined>>, 'navigate'>,
  edited: SystemProfileEditParams,
): void {
  if (edited.thermostat_protocol.original_name !== ThermostatProtocolTypes.Unitary) {
    return navigation.navigate(Routes.SystemProfileSetup.Settings, openFlow('library', hand({ edited })));
  }
  const settings = readSettings(edited.settings);
  if (!settings) return showToast(StringConstants.Errors.SomethingWentWrong);
  navigation.navigate(
    Routes.CloudCommissioningJobs.SystemProfileSetup.Settings,
    openFlow('library', hand({ edited }), startEditing(settings)),
  );
}
