/*
 * Holds the requests that belong to stages of the machine, and turns what comes of each into an
 * event for it. Verifying does more than ask: it fills gaps in the answer, stores the result in
 * the flow, and recalls a kept wait and draft before it reports. The other two requests come down
 * to a plain signal.
 */
import { REQUEST_REMOTE_ACCESS, VERIFY_THERMOSTAT_STATUS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import {
  defaultOrientation,
  verifyThermostatDefaultResponse,
  type ThermostatVerification,
} from '@/constants/jobs';
import { StringConstants } from '@/constants/strings';
import type { Flow } from '@/flow';
import { setCurrentIndoorOrientation, setVerificationData } from '@/flow/job';
import { recallDraft } from '../checks/systemTest/draft';
import { removeCurrentTask } from '../taskRecords';
import { recallWait } from './longWaits';
import type { Event, Stage, Stop } from './machine';

const { AsyncStorage, Errors } = StringConstants;

/** Sends something once, and completes with what came of it. */
type Request = (flow: Flow, at: Stop, signal: AbortSignal) => Promise<Event>;

/**
 * These two are objects of their own, which may arrive incomplete or as null, so their defaults
 * are filled in field by field.
 */
type Part = 'system_test_values' | 'run_charge_values';
type Answer = Partial<Omit<ThermostatVerification, Part>> & {
  [Name in Part]?: Partial<ThermostatVerification[Name]> | null;
};

/**
 * Drops null and undefined, which would otherwise overwrite a default when spread; false, 0 and
 * empty text are kept. From { added_charge: 12, message: null } remains { added_charge: 12 }.
 */
const told = <Values extends object>(values?: Values | null) =>
  Object.fromEntries(Object.entries(values ?? {}).filter(([, value]) => value != null)) as Partial<Values>;

/** The cloud leaves out what it doesn't know yet, also whole parts of its answer. */
function overDefault(answer: Answer): ThermostatVerification {
  // Spreading is shallow: left in the rest, a part with one field would replace its whole default
  // object.
  const { system_test_values, run_charge_values, ...rest } = answer;
  const unknown = verifyThermostatDefaultResponse;
  return {
    ...unknown,
    equipments: [],
    ...told(rest),
    system_test_values: { ...unknown.system_test_values, ...told(system_test_values) },
    run_charge_values: { ...unknown.run_charge_values, ...told(run_charge_values) },
  };
}

export const verify: Request = async (flow, at, signal) => {
  // Read before the request, so the event names the step that was asked about even if the state
  // changes meanwhile.
  const { currentStep: step, currentTask } = flow.getState().job;
  const { data } = await GraphqlExecutor.execute(
    VERIFY_THERMOSTAT_STATUS,
    { job_thermostat_id: currentTask.id ?? '', step },
    { keepErrors: true, signal },
  );
  const answer = data?.verifyThermostatStatus;
  // Leaves before anything is dispatched, so an aborted request does not touch the state.
  if (!answer || signal.aborted) return 'failed';
  const verification = overDefault(answer);
  flow.dispatch(
    setCurrentIndoorOrientation(
      (answer.system_test_values?.orientation as IndoorUnitOrientation | undefined) ?? defaultOrientation,
    ),
  );
  flow.dispatch(setVerificationData(verification));
  // Not awaited: the outcome doesn't depend on this write.
  void KeyValueStorage.setItem(AsyncStorage.IsSlaveThermostat, verification.is_slave_thermostat);
  // Both are awaited, so that the wait and the draft are in place before the machine moves on.
  await Promise.all([recallWait(flow, verification), recallDraft(flow)]);
  return { verification, step, at };
};

const requestAccess: Request = async (flow, _, signal) => {
  const { data, errors } = await GraphqlExecutor.execute(
    REQUEST_REMOTE_ACCESS,
    { job_thermostat_id: flow.getState().job.currentTask.id ?? '' },
    { keepErrors: true, signal },
  );
  // Looked at before the data, since this error has its own way out: the user is told about the
  // dealer mode and can ask again.
  if (errors?.[0]?.errorType === Errors.ThermostatNotInCommissioningStatus) return 'unprepared';
  if (!data) return 'failed';
  // false leads to requestNotDelivered. The homeowner's own refusal comes later, during
  // awaitingAccess.
  return data.setRemoteAccess ? 'done' : 'refused';
};

/**
 * Takes no signal, so an abort does not reach a removal under way.
 */
const removeThermostat: Request = async (flow) => ((await removeCurrentTask(flow)) ? 'done' : 'failed');

/**
 * searchingEquipment also goes by verification answers but has no entry, so its repeated asking is
 * not started from this table.
 */
export const requests: { readonly [Name in Stage]?: Request } = {
  verifying: verify,
  requestingAccess: requestAccess,
  removingThermostat: removeThermostat,
};
