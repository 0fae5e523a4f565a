import { REQUEST_REMOTE_ACCESS, VERIFY_THERMOSTAT_STATUS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { setCurrentIndoorOrientation, setVerificationData } from '@/store/job';
import type { Flow } from '@/tools/flow';
import { recallDraft } from '../checks/systemTest/draft';
import { removeCurrentTask } from '../taskRecords';
import { recallWait } from './longWaits';
import type { Event, Stage, Stop } from './machine';

const { AsyncStorage, Errors } = StringConstants;

/** Sends something once, and completes with what came of it. */
type Request = (flow: Flow, at: Stop, signal: AbortSignal) => Promise<Event>;

export const verify: Request = async (flow, at, signal) => {
  const { currentStep: step, currentTask } = flow.getState().job;
  const { data } = await GraphqlExecutor.execute(
    VERIFY_THERMOSTAT_STATUS,
    { job_thermostat_id: currentTask.id ?? '', step },
    { keepErrors: true, signal },
  );
  const verification = data?.verifyThermostatStatus;
  if (!verification || signal.aborted) return 'failed';
  flow.dispatch(
    setCurrentIndoorOrientation(verification.system_test_values.orientation as IndoorUnitOrientation),
  );
  flow.dispatch(setVerificationData(verification));
  void KeyValueStorage.setItem(AsyncStorage.IsSlaveThermostat, verification.is_slave_thermostat);
  await Promise.all([recallWait(flow, verification), recallDraft(flow)]);
  return { verification, step, at };
};

const requestAccess: Request = async (flow, _, signal) => {
  const { data, errors } = await GraphqlExecutor.execute(
    REQUEST_REMOTE_ACCESS,
    { job_thermostat_id: flow.getState().job.currentTask.id ?? '' },
    { keepErrors: true, signal },
  );
  if (errors?.[0]?.errorType === Errors.ThermostatNotInCommissioningStatus) return 'unprepared';
  if (!data) return 'failed';
  return data.setRemoteAccess ? 'done' : 'refused';
};

const removeThermostat: Request = async (flow) => ((await removeCurrentTask(flow)) ? 'done' : 'failed');

export const requests: { readonly [Name in Stage]?: Request } = {
  verifying: verify,
  requestingAccess: requestAccess,
  removingThermostat: removeThermostat,
};
