import { REQUEST_REMOTE_ACCESS, VERIFY_THERMOSTAT_STATUS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { AppStore } from '@/store';
import { setCurrentIndoorOrientation, setVerificationData } from '@/store/job';
import { recallDraft } from '../checks/systemTest/draft';
import { removeCurrentTask } from '../taskRecords';
import { recallWait } from './longWaits';
import type { Event, Stage, Stop } from './machine';

const { AsyncStorage, Errors } = StringConstants;

/** Sends something once, and completes with what came of it. */
type Request = (at: Stop, signal: AbortSignal) => Promise<Event>;

const currentTaskId = () => AppStore.getState().job.currentTask.id ?? '';

export const verify: Request = async (at, signal) => {
  const step = AppStore.getState().job.currentStep;
  const { data } = await GraphqlExecutor.execute(
    VERIFY_THERMOSTAT_STATUS,
    { job_thermostat_id: currentTaskId(), step },
    { keepErrors: true, signal },
  );
  const verification = data?.verifyThermostatStatus;
  if (!verification || signal.aborted) return 'failed';
  AppStore.dispatch(
    setCurrentIndoorOrientation(verification.system_test_values.orientation as IndoorUnitOrientation),
  );
  AppStore.dispatch(setVerificationData(verification));
  void KeyValueStorage.setItem(AsyncStorage.IsSlaveThermostat, verification.is_slave_thermostat);
  await Promise.all([recallWait(verification), recallDraft()]);
  return { verification, step, at };
};

const requestAccess: Request = async (_, signal) => {
  const { data, errors } = await GraphqlExecutor.execute(
    REQUEST_REMOTE_ACCESS,
    { job_thermostat_id: currentTaskId() },
    { keepErrors: true, signal },
  );
  if (errors?.[0]?.errorType === Errors.ThermostatNotInCommissioningStatus) return 'unprepared';
  if (!data) return 'failed';
  return data.setRemoteAccess ? 'done' : 'refused';
};

const removeThermostat: Request = async () => ((await removeCurrentTask()) ? 'done' : 'failed');

export const requests: { readonly [Name in Stage]?: Request } = {
  verifying: verify,
  requestingAccess: requestAccess,
  removingThermostat: removeThermostat,
};
