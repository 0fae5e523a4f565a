/*
 * Plays whole ways through the state machine, without screens or network, and compares every state
 * passed with a list. Each case names a step and the signals or cloud answers that arrive in turn;
 * walk feeds them to next and plays the part of the navigator whenever a state opens a screen.
 */
import { JobSteps } from '@/constants/enumerations';
import { verifyThermostatDefaultResponse, type ThermostatVerification } from '@/constants/jobs';
import { type Event, firstStages, next, type State, type Stop } from './machine';

/**
 * Passes every check on the way to a step, so that a case states only what differs from it.
 */
const ready: ThermostatVerification = {
  ...verifyThermostatDefaultResponse,
  is_thermostat_online: true,
  is_thermostat_remote_access: true,
  is_zone_settings_match: true,
  is_equipment_ready: true,
  is_equipment_supported: true,
};

type Answer = Partial<ThermostatVerification>;
/**
 * The plain signals, with a partial answer in place of the full event; walk adds the step and the
 * stop.
 */
type Happening = Exclude<Event, object> | Answer;

/** Walks from the task list over the stops that open, and tells every state on the way. */
function walk(step: JobSteps, happenings: readonly Happening[]): string[] {
  let at: Stop = 'JobTasks';
  // Choosing a step leads to verifying, which is why every expected way begins with it.
  let state: State = next('resting', 'stepChosen');
  // Screens are marked with "> " to tell them from stages in the same list.
  const told = (now: State) => (typeof now === 'string' ? now : `> ${now.open}`);
  const way = [told(state)];
  for (const happening of happenings) {
    // The answer is laid over the ready one, and carries the stop the walk has reached by now,
    // since the same lack has other outcomes at other stops.
    const event =
      typeof happening === 'string' ? happening : { verification: { ...ready, ...happening }, step, at };
    state = next(state, event);
    way.push(told(state));
    if (typeof state === 'string') continue;
    // Only the stops have a first stage. Any other screen ends the walk, and happenings after it
    // would go unused.
    if (!(state.open in firstStages)) break;
    at = state.open as Stop;
    // Starts the part of the opened stop right here, so next is never called with a Leaving. This
    // stage is not added to the way: after "> RequestAccess" the list goes on with
    // requestingAccess, and beforeRequest does not appear.
    state = firstStages[at];
  }
  return way;
}

/**
 * Each of these lacks one thing only. As the checks run in the order connection, access, zones,
 * equipment, and all others pass, that one lack decides the outcome.
 */
const offline = { is_thermostat_online: false };
const noAccess = { is_thermostat_remote_access: false };
const otherZones = { is_zone_settings_match: false };
const notFound = { is_equipment_ready: false };
const { ApplyProfile, SystemTest, RunCharges } = JobSteps;

// Columns are name, step, happenings and the way after the first verifying. In "zone settings that
// still differ", the first answer comes at the task list and opens EditZoneBoard; the same answer
// received there gives resting, so the user can save again, and a lost connection there gives
// offline instead of opening ConnectThermostat. A signal that a stage does not name repeats the
// state, as with the second confirmed during removingThermostat. After a return to JobTasks the
// walk is at resting, where a late answer changes nothing but a step can be chosen again.
it.each<[string, JobSteps, Happening[], string[]]>([
  ['a ready thermostat', ApplyProfile, [{}], ['> FindInstalledEquipments']],
  ['a secondary one', ApplyProfile, [{ is_slave_thermostat: true }], ['> ApplySystemProfile']],
  ['a test', SystemTest, [{}], ['> SystemTestIndoorUnitDirection']],
  ['a test that a colleague began', SystemTest, [{ system_test_is_runnig: true }], ['> RunSystemTest']],
  ['a charge', RunCharges, [{ outdoor_temp_valid: true }], ['> ChargeModeIntro']],
  ['a charge under way in the cold', RunCharges, [{ run_charge_is_runnig: true }], ['> RunChargeMode']],
  ['a cold day', RunCharges, [{}, 'confirmed'], ['outdoorsOutOfRange', '> SystemTestIndoorUnitDirection']],
  [
    'every stop on one way',
    ApplyProfile,
    [offline, 'confirmed', 'done', noAccess, 'done', 'done', 'done', otherZones, 'zonesSaved', 'done', {}],
    [
      '> ConnectThermostat',
      'awaitingConnection',
      'verifying',
      '> RequestAccess',
      'requestingAccess',
      'awaitingAccess',
      'verifying',
      '> EditZoneBoard',
      'settlingZones',
      'verifying',
      '> FindInstalledEquipments',
    ],
  ],
  [
    'a decline, and the step chosen again',
    ApplyProfile,
    [noAccess, 'done', 'done', 'refused', 'confirmed', 'stepChosen', noAccess],
    [
      '> RequestAccess',
      'requestingAccess',
      'awaitingAccess',
      'accessDeclined',
      '> JobTasks',
      'verifying',
      '> RequestAccess',
    ],
  ],
  [
    'a thermostat to be put into its dealer mode first',
    ApplyProfile,
    [noAccess, 'done', 'unprepared', 'confirmed', 'done'],
    ['> RequestAccess', 'requestingAccess', 'notInDealerMode', 'requestingAccess', 'awaitingAccess'],
  ],
  [
    'access granted and gone again',
    ApplyProfile,
    [noAccess, 'done', 'done', 'done', noAccess, 'confirmed'],
    ['> RequestAccess', 'requestingAccess', 'awaitingAccess', 'verifying', 'failed', '> JobTasks'],
  ],
  [
    'zone settings that still differ',
    ApplyProfile,
    [otherZones, 'zonesSaved', 'done', otherZones, 'zonesSaved', 'done', offline],
    ['> EditZoneBoard', 'settlingZones', 'verifying', 'resting', 'settlingZones', 'verifying', 'offline'],
  ],
  [
    'equipment found late, with a bad network meanwhile',
    ApplyProfile,
    [notFound, 'confirmed', notFound, 'failed', notFound, {}],
    [
      'equipmentMissing',
      'searchingEquipment',
      'searchingEquipment',
      'searchingEquipment',
      'searchingEquipment',
      '> FindInstalledEquipments',
    ],
  ],
  [
    'a connection lost during the search',
    ApplyProfile,
    [notFound, 'confirmed', offline],
    ['equipmentMissing', 'searchingEquipment', '> ConnectThermostat'],
  ],
  [
    'a search given up, and its late answer',
    ApplyProfile,
    [notFound, 'confirmed', 'cancelled', {}],
    ['equipmentMissing', 'searchingEquipment', '> JobTasks', 'resting'],
  ],
  [
    'equipment for profiles only',
    SystemTest,
    [{ is_equipment_supported: false }, 'confirmed'],
    ['onlyProfilesSupported', '> JobTasks'],
  ],
  [
    'a thermostat that must go, confirmed twice',
    ApplyProfile,
    [
      { is_equipment_supported: false, delete_thermostat: true },
      'confirmed',
      'confirmed',
      'failed',
      'confirmed',
    ],
    ['notSupported', 'removingThermostat', 'removingThermostat', 'removalFailed', '> JobTasks'],
  ],
  ['a step chosen twice', ApplyProfile, ['stepChosen', 'failed'], ['verifying', 'failed']],
])('%s', (_, step, happenings, way) => {
  // Compares the full list, so a state too many or too few fails as well as a wrong one.
  expect(walk(step, happenings)).toEqual(['verifying', ...way]);
});
