import { REQUEST_REMOTE_ACCESS, VERIFY_THERMOSTAT_STATUS } from '@/cloud/documents';
import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { graphqlClient } from '@/platform/graphql';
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
  const { data } = await graphqlClient.query({
    document: VERIFY_THERMOSTAT_STATUS,
    variables: { job_thermostat_id: currentTaskId(), step },
    keepErrors: true,
    signal,
  });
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
  const { data, errors } = await graphqlClient.query({
    document: REQUEST_REMOTE_ACCESS,
    variables: { job_thermostat_id: currentTaskId() },
    keepErrors: true,
    signal,
  });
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
