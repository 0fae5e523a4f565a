import {
  GET_JOB_THERMOSTAT_REMOTE_ACCESS,
  GET_RUN_TEST_VALUES,
  ON_JOB_THERMOSTAT_REMOTE_ACCESS,
  ON_JOB_THERMOSTAT_UPDATE_STATUS,
} from '@/api/documents';
import { GraphqlExecutor, getGraphqlOperation } from '@/api/executor';
import { RemoteAccessResponse } from '@/constants/enumerations';
import {
  EQUIPMENT_READY_INITIAL_TIMEOUT,
  EQUIPMENT_SEARCHING_RETRY_TIMEOUT,
  REMOTE_ACCESS_INITIAL_TIMEOUT,
  REMOTE_ACCESS_POLLING_TIMEOUT,
} from '@/constants/timeouts';
import type { Flow } from '@/flow';
import { losesAnswer } from '@/platform/graphql';
import { MathUtils } from '@/utils/math';
import { repeat } from '../repeat';
import { readTask } from '../taskRecords';
import type { Event, Stage, Stop } from './machine';
import { verify } from './requests';

interface Watch {
  flow: Flow;
  at: Stop;
  /** When the wait began. */
  since: number;
  send: (event: Event) => void;
}

/** Waits for something out there, until the returned function is called. */
type StartWatch = (watch: Watch) => () => void;

/** Long enough for a thermostat to take its new zone settings. */
const ZONES_SETTLE = 2000;

const after =
  (milliseconds: number): StartWatch =>
  ({ send }) => {
    const timer = setTimeout(() => send('done'), milliseconds);
    return () => clearTimeout(timer);
  };

const awaitConnection: StartWatch = ({ flow, send }) => {
  const id = flow.getState().job.currentTask.id ?? '';
  const judge = (thermostat?: { online_status?: boolean | null } | null) => {
    if (thermostat?.online_status) send('done');
  };
  // The thermostat may have come online before anybody listened.
  const reading = repeat(
    async (signal) => {
      const task = await readTask(flow, id, GET_RUN_TEST_VALUES, signal);
      if (task) judge(task);
      else send('failed');
    },
    { first: 0, every: REMOTE_ACCESS_POLLING_TIMEOUT },
  );
  const subscription = getGraphqlOperation(ON_JOB_THERMOSTAT_UPDATE_STATUS, { id }).subscribe({
    next: ({ value }) => judge(value.data?.onJobThermostatUpdateStatus),
    gap: reading.now,
  });
  return () => {
    subscription.unsubscribe();
    reading.end();
  };
};

const awaitAccess: StartWatch = ({ flow, since, send }) => {
  const id = flow.getState().job.currentTask.id ?? '';
  const judge = (thermostat?: { remote_access_status?: string | null } | null) => {
    const status = thermostat?.remote_access_status ?? RemoteAccessResponse.NoAccess;
    if (status === RemoteAccessResponse.FullAccess) send('done');
    if (status === RemoteAccessResponse.NoAccess) send('refused');
  };
  const reading = repeat(
    async (signal) => {
      const variables = { job_thermostat_id: id };
      const document = GET_JOB_THERMOSTAT_REMOTE_ACCESS;
      try {
        const { data } = await GraphqlExecutor.execute(document, variables, { signal });
        judge(data?.getRemoteAccessStatus);
      } catch (failure) {
        if (losesAnswer(failure)) return;
        if (!(await readTask(flow, id, GET_RUN_TEST_VALUES, signal))) send('failed');
      }
    },
    // A phone that has slept over its next reading reads on waking. Its clock may have been set back since.
    {
      first: MathUtils.clamp(
        since + REMOTE_ACCESS_POLLING_TIMEOUT - Date.now(),
        0,
        REMOTE_ACCESS_POLLING_TIMEOUT,
      ),
      every: REMOTE_ACCESS_POLLING_TIMEOUT,
    },
  );
  const subscription = getGraphqlOperation(ON_JOB_THERMOSTAT_REMOTE_ACCESS, { id }).subscribe({
    next: ({ value }) => judge(value.data?.onJobThermostatUpdateRemote),
    error: () => send('refused'),
    gap: reading.now,
  });
  return () => {
    subscription.unsubscribe();
    reading.end();
  };
};

const searchEquipment: StartWatch = ({ flow, at, send }) =>
  repeat(
    async (signal) => {
      const event = await verify(flow, at, signal);
      if (!signal.aborted) send(event);
    },
    { first: EQUIPMENT_READY_INITIAL_TIMEOUT, every: EQUIPMENT_SEARCHING_RETRY_TIMEOUT },
  ).end;

export const watches: { readonly [Name in Stage]?: StartWatch } = {
  // Whoever only passes by must not trouble the homeowner.
  beforeRequest: after(REMOTE_ACCESS_INITIAL_TIMEOUT),
  settlingZones: after(ZONES_SETTLE),
  awaitingConnection: awaitConnection,
  awaitingAccess: awaitAccess,
  searchingEquipment: searchEquipment,
};
