import { LIST_OPTIONS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import type { ThermostatVerification } from '@/constants/jobs';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { updateDB } from '@/profiles/offline/refresh';
import { SystemTestListTable, type SystemTestOption } from '@/profiles/offline/tables';
import { getValidTonnageOptions } from '@/profiles/tonnageOptions';

/** The rows for the verified equipment. A phone that was signed in just now may not have the chart yet. */
export async function trimChartOf(verification: ThermostatVerification): Promise<SystemTestOption[]> {
  await prepareOfflineDB();
  if (OfflineDB.isEmpty(SystemTestListTable)) {
    const { data } = await GraphqlExecutor.execute(LIST_OPTIONS);
    if (data?.listOptions) await updateDB(data.listOptions, SystemTestListTable);
  }
  return getValidTonnageOptions(verification);
}
