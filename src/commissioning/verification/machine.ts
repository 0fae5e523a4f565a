import { JobSteps } from '@/constants/enumerations';
import type { ThermostatVerification } from '@/constants/jobs';
import type { CommissioningStack } from '@/routes/commissioning';

/**
 * The way from a task to the first screen of one of its steps. It begins at the task list, where a step is chosen,
 * and may lead over three stops: bringing the thermostat online, getting access to it, and setting its zones right.
 * Each stop begins its own part of the way, and gives its place to the next.
 */
export type Stop = 'JobTasks' | 'ConnectThermostat' | 'RequestAccess' | 'EditZoneBoard';

export type Stage =
  | 'resting'
  | 'verifying'
  // The thermostat is not online.
  | 'instructing'
  | 'awaitingConnection'
  | 'offline'
  // The dealer has no access to it.
  | 'beforeRequest'
  | 'requestingAccess'
  | 'awaitingAccess'
  | 'notInDealerMode'
  | 'requestNotDelivered'
  | 'accessDeclined'
  // Its new zone settings take a moment.
  | 'settlingZones'
  // Its equipment is not found yet, or is none that the cloud can work with.
  | 'equipmentMissing'
  | 'searchingEquipment'
  | 'onlyProfilesSupported'
  | 'notSupported'
  | 'removingThermostat'
  | 'removalFailed'
  | 'outdoorsOutOfRange'
  | 'failed';

/** The way goes on at another screen. */
export interface Leaving {
  open: keyof CommissioningStack;
  params?: object;
}

export type State = Stage | Leaving;

type Signal =
  /** The user's doing. */
  | 'stepChosen'
  | 'zonesSaved'
  | 'confirmed'
  | 'cancelled'
  /** What was under way has come to its end, or not. */
  | 'done'
  | 'refused'
  | 'unprepared'
  | 'failed'
  /** The screen that a state led to is open. */
  | 'left';

/** The cloud's answer to whether the thermostat is ready for a step, received at one of the stops. */
interface Verified {
  verification: ThermostatVerification;
  step: JobSteps;
  at: Stop;
}

export type Event = Signal | Verified;

export const firstStages: Readonly<Record<Stop, Stage>> = {
  JobTasks: 'resting',
  ConnectThermostat: 'instructing',
  RequestAccess: 'beforeRequest',
  EditZoneBoard: 'resting',
};

/** The long waits, each by the stage that it follows on. */
export const waitsAfter: { readonly [Name in Stage]?: Stage } = {
  instructing: 'awaitingConnection',
  beforeRequest: 'awaitingAccess',
  equipmentMissing: 'searchingEquipment',
};

const taskList: Leaving = { open: 'JobTasks' };

/** Whatever a stage does not name leaves it as it is: a second touch, or an answer that comes too late. */
const course: Readonly<Record<Stage, Partial<Record<Signal, State>>>> = {
  resting: { stepChosen: 'verifying', zonesSaved: 'settlingZones' },
  verifying: { failed: 'failed' },

  instructing: { confirmed: 'awaitingConnection' },
  awaitingConnection: { done: 'verifying', failed: 'failed', cancelled: taskList },
  offline: { confirmed: taskList },

  beforeRequest: { done: 'requestingAccess', cancelled: taskList },
  requestingAccess: {
    done: 'awaitingAccess',
    unprepared: 'notInDealerMode',
    refused: 'requestNotDelivered',
    failed: 'failed',
    cancelled: taskList,
  },
  awaitingAccess: {
    done: 'verifying',
    refused: 'accessDeclined',
    failed: 'failed',
    cancelled: taskList,
  },
  notInDealerMode: { confirmed: 'requestingAccess', cancelled: taskList },
  requestNotDelivered: { confirmed: taskList },
  accessDeclined: { confirmed: taskList },

  settlingZones: { done: 'verifying' },

  equipmentMissing: { confirmed: 'searchingEquipment', cancelled: taskList },
  searchingEquipment: { cancelled: taskList },
  onlyProfilesSupported: { confirmed: taskList },
  notSupported: { confirmed: 'removingThermostat' },
  removingThermostat: { done: taskList, failed: 'removalFailed' },
  removalFailed: { confirmed: taskList },

  outdoorsOutOfRange: { confirmed: { open: 'SystemTestIndoorUnitDirection' }, cancelled: taskList },
  failed: { confirmed: taskList },
};

export function next(state: State, event: Event): State {
  if (typeof state !== 'string') return event === 'left' ? 'resting' : state;
  if (typeof event === 'string') return course[state][event] ?? state;
  if (state === 'verifying') return outcomeOf(event);
  if (state !== 'searchingEquipment') return state;
  const outcome = outcomeOf(event);
  return outcome === 'equipmentMissing' ? state : outcome;
}

/** The first thing that stands in the way, or the step. */
function outcomeOf({ verification, step, at }: Verified): State {
  if (!verification.is_thermostat_online) {
    if (at === 'JobTasks') return { open: 'ConnectThermostat' };
    return at === 'EditZoneBoard' ? 'offline' : 'failed';
  }
  if (!verification.is_thermostat_remote_access) {
    return at === 'JobTasks' || at === 'ConnectThermostat' ? { open: 'RequestAccess' } : 'failed';
  }
  if (!verification.is_zone_settings_match) {
    return at === 'EditZoneBoard'
      ? 'resting'
      : { open: 'EditZoneBoard', params: { isVerificationFlow: true } };
  }
  if (!verification.is_equipment_ready) return 'equipmentMissing';
  if (!verification.is_equipment_supported) {
    return verification.delete_thermostat ? 'notSupported' : 'onlyProfilesSupported';
  }
  return beginningOf(step, verification);
}

function beginningOf(step: JobSteps, verification: ThermostatVerification): State {
  switch (step) {
    case JobSteps.ApplyProfile:
      return verification.is_slave_thermostat
        ? { open: 'ApplySystemProfile' }
        : { open: 'FindInstalledEquipments' };
    case JobSteps.SystemTest:
      return { open: verification.system_test_is_runnig ? 'RunSystemTest' : 'SystemTestIndoorUnitDirection' };
    case JobSteps.RunCharges:
      if (verification.run_charge_is_runnig) return { open: 'RunChargeMode' };
      return verification.outdoor_temp_valid ? { open: 'ChargeModeIntro' } : 'outdoorsOutOfRange';
  }
}
