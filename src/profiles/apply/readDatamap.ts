import { GET_THERMOSTAT_DATAMAP } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answeredDatamap, type PartialDatamap } from '@/datamap';
import { getItemsFromDataMap } from '@/tools/local/thermostat';

export async function datamapOfJobThermostat(job_thermostat_id: string): Promise<PartialDatamap> {
  const { data } = await GraphqlExecutor.execute(
    GET_THERMOSTAT_DATAMAP,
    { job_thermostat_id },
    { keepErrors: true },
  );
  if (!data?.getDatamapByJobThermostatId) throw new Error('The cloud has no datamap of the thermostat');
  return answeredDatamap(JSON.parse(data.getDatamapByJobThermostatId));
}

/** Of the thermostat with this access point, once the phone has joined it. */
export async function datamapOfJoinedThermostat(accessPoint?: string): Promise<PartialDatamap> {
  // A thermostat that was just joined gives its whole datamap only after it was asked for a little.
  await getItemsFromDataMap(['dealerAccess'], accessPoint);
  await getItemsFromDataMap(['dealerAccess'], accessPoint);
  const answer = await getItemsFromDataMap([], accessPoint);
  if (answer.status !== 200) throw new Error(`The thermostat answered ${answer.status}`);
  return answeredDatamap(answer.json());
}
