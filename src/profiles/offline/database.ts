import { databases } from '@/platform/database';
import { SyncActions } from './changes';
import { ObjectDatabase } from './objects/ObjectDatabase';
import {
  SystemProfileTable,
  SystemTestListTable,
  tables,
  type OfflineRecords,
  type SystemTestOption,
} from './tables';

const FILE = 'fldx';

/**
 * The app's embedded database, opened at its first use: a cache of the cloud plus the profile changes not yet sent. Only
 * those outlive an update of the app that declares other tables.
 */
export const OfflineDB = new ObjectDatabase<OfflineRecords>(FILE, tables, {
  table: SystemProfileTable,
  where: [
    ['type', '!=', 'default'],
    ['sync_status', '=', false],
    ['action', '!=', SyncActions.NoAction],
  ],
});

/** To await before the first use: the browser loads the database when it is asked to. */
export const prepareOfflineDB = (): Promise<void> => databases.prepare(FILE);

/** Every option of the commissioning system test. */
export const getSystemTestOptionsList = async (): Promise<SystemTestOption[]> =>
  OfflineDB.read(SystemTestListTable);
