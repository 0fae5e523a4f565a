/*
 * Offers the location status switches inside the shared page frame; StatusSwitches reads and
 * stores the choice, so no state is held here.
 */
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { StringConstants } from '@/constants/strings';
import type { SettingsScreenProps } from '../routes';
import { DisplayPage } from './DisplayPage';
import { StatusSwitches } from './StatusSwitches';

const { AsyncStorage, CustomizeLocation, CustomizeSettings } = StringConstants;

type Props = SettingsScreenProps<'CustomizeLocationDisplayScreen'>;

export function CustomizeLocationDisplayScreen({ navigation }: Props) {
  // The ids are the same DisplayOptions that the customer screen starts from. Only the storage key
  // keeps the two choices apart, so it must differ from the one used there.
  return (
    <DisplayPage
      title={CustomizeLocation.Title.toLowerCase()}
      description={CustomizeLocation.ChangeMapDisplay}
      navigation={navigation}
    >
      <SectionHeader title={CustomizeLocation.DisplayLocationStatus} />
      <StatusSwitches storageKey={AsyncStorage.LocationDisplay} options={CustomizeSettings.DisplayOptions} />
    </DisplayPage>
  );
}
