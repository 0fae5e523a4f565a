import { NotAvailableYet } from '@/components/NotAvailableYet';
import type { Datamap, DatamapKey } from '@/datamap';

export interface MiniRemoteControlProps {
  /** Absent until the thermostat has been read. */
  dataMap?: Datamap;
  accessLevel: 'Full' | 'Temp' | 'View' | 'Noaccess' | 'Offline';
  /** Under which the cloud keeps the thermostat; empty when that is not known. */
  thermostatId: string;
  /** Whether the standard menus are shown, not those of the dealer's set-up. */
  isCommissioned: boolean;
  toggleCommissioned: () => void;
  /** Fails when the write failed. Never settles when a newer change carries this one along. */
  updateKeyHandler: (key: DatamapKey, value: Datamap[DatamapKey]) => Promise<unknown>;
  /** Writes all changes at once, after a failed one. */
  callingBackupUpdate: () => Promise<boolean>;
  accessButtonHandler: () => void;
}

/** The thermostat's own screen, over its own network. Its page is still to come. */
export function MiniThermostatRemoteControl(_props: MiniRemoteControlProps) {
  return <NotAvailableYet what="The thermostat's own screen" />;
}
