import type { Cloud } from './engine/family';
import type { JobThermostat } from './families/jobThermostats';

type Connection = Pick<JobThermostat, 'online_status' | 'remote_access_status' | 'remote_access_time'>;

const ACCESS_HOURS = 3.5;

/** Changes what the cloud knows of a job thermostat's connection, and tells everyone who listens. */
export function changeConnection({ state, push }: Cloud, id: string, changes: Partial<Connection>): void {
  if (!state.jobThermostats.get(id)) return;
  const changed = state.jobThermostats.update(id, { ...changes, updated_at: new Date().toISOString() });
  push('onJobThermostatUpdateStatus', changed);
  if (changes.remote_access_status) push('onJobThermostatUpdateRemote', changed);
}

/** Takes the connection away for a while. */
export function interrupt(cloud: Cloud, id: string): void {
  changeConnection(cloud, id, { online_status: false });
  cloud.clock.after(20_000, () => changeConnection(cloud, id, { online_status: true }));
}

/** The homeowner answers at the thermostat. What is granted ends by itself. */
export function answerRequest(cloud: Cloud, id: string, isGranted: boolean): void {
  changeConnection(cloud, id, {
    remote_access_status: isGranted ? 'FullAccess' : 'NoAccess',
    remote_access_time: new Date().toISOString(),
  });
  if (!isGranted) return;
  cloud.clock.after(ACCESS_HOURS * 3_600_000, () =>
    changeConnection(cloud, id, { remote_access_status: 'NoAccess' }),
  );
}
