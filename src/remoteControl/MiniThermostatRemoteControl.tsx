import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThermostatService } from '@/api/services';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import type { Datamap, DatamapKey, PartialDatamap } from '@/datamap';
import { feedback } from '@/platform/feedback';
import { mayEdit } from './access';
import { legacyPage, legacyProtocol } from './protocols';
import { MenuFrame } from './RemoteControlFrame';
import { ThermostatPage } from './ThermostatPage';

export interface MiniRemoteControlProps {
  /** Absent until the thermostat has been read. */
  dataMap?: Datamap;
  accessLevel: 'Full' | 'Temp' | 'View' | 'Noaccess' | 'Offline';
  /** Under which the cloud keeps the thermostat; empty when that is not known. */
  thermostatId: string;
  /** Whether the standard menus are shown, not those of the dealer's set-up. */
  isCommissioned: boolean;
  toggleCommissioned: () => void;
  /**
   * False when the thermostat is out of reach. Fails when the write failed. Never settles when a newer change carries
   * this one along.
   */
  updateKeyHandler: (key: DatamapKey, value: Datamap[DatamapKey]) => Promise<unknown>;
  /** Writes all changes at once, after a failed one. */
  callingBackupUpdate: () => Promise<boolean>;
}

const errorSettingPropertyAlert = () => feedback.alert('Error setting the property', 'Please try again');

/** The thermostat's own screen, over its own network. */
export function MiniThermostatRemoteControl({
  dataMap,
  accessLevel,
  thermostatId,
  updateKeyHandler,
  callingBackupUpdate,
  ...menus
}: MiniRemoteControlProps) {
  const [isRetrying, setRetrying] = useState(false);

  const writeAgain = async () => {
    setRetrying(true);
    try {
      return await callingBackupUpdate();
    } finally {
      setRetrying(false);
    }
  };

  /** Each key replaces the write before it and takes its changes along: the last one tells how it went. */
  const write = async (changes: PartialDatamap) => {
    const entries = Object.entries(changes) as [DatamapKey, Datamap[DatamapKey]][];
    const writes = entries.map(([key, value]) => updateKeyHandler(key, value));
    const isTaken = await Promise.resolve(writes.at(-1)).then((answer) => answer !== false, writeAgain);
    if (!isTaken) {
      errorSettingPropertyAlert();
      throw new Error('The thermostat has not taken the change');
    }
    if (thermostatId && mayEdit(accessLevel)) {
      ThermostatService.updateThermostatSettings(thermostatId, changes).catch(() => undefined);
    }
  };

  return (
    <View style={styles.area}>
      <MenuFrame {...menus} accessLevel={accessLevel}>
        <ThermostatPage
          protocol={legacyProtocol}
          page={dataMap && legacyPage(dataMap.statFirmware)}
          dataMap={dataMap}
          accessLevel={accessLevel}
          updateDatamap={write}
        />
      </MenuFrame>
      <LoadingComponent spinner={isRetrying} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
