import { type Datamap, initialState, ModeLimit } from '../../../src/datamap';
import { answerRequest, changeConnection } from '../connections';
import { type Call, type Cloud, Refusal, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { type Course, courseOf, modelOf } from '../fixtures/courses';
import { equipmentFamilies } from '../fixtures/equipmentFamilies';
import { northwind } from '../fixtures/homes';
import { seededThermostats } from '../fixtures/jobs';
import { type Step, steps } from '../steps';
import { currentTest, testValues } from './systemTests';
import { chargeValues, currentCharge } from './verifyCharges';

interface Zones {
  is_zone_board: boolean;
  is_zone_1: boolean;
}

export interface JobThermostat extends Zones {
  id: string;
  organization_id: string;
  job_id: string;
  certificate_id: string;
  serial_number: string;
  online_status: boolean;
  remote_access_status: 'NoAccess' | 'FullAccess' | 'Waiting';
  remote_access_time: string | null;
  profile: { name: string | null; status: Step };
  created_at: string;
  updated_at: string;
  course: Course;
  /** The settings at the thermostat itself. */
  zones: Zones;
  /** How many units it has found; none while it has not begun to look. */
  unitsFound: number | null;
  requests: number;
  /** As JSON text. */
  datamap: string;
}

declare module '../engine/family' {
  interface State {
    jobThermostats: Table<JobThermostat>;
  }
}

const serialNumberOf = (certificateId: string) =>
  `T${certificateId.replace(/\D/g, '').padStart(6, '0')}00731`;

const statModels: Record<string, string> = {
  'thermostat-model-touch': 'AXOTOUCH',
  'thermostat-model-plus': 'AXOPLUS',
};

type NewThermostat = Zones & Pick<JobThermostat, 'id' | 'organization_id' | 'job_id' | 'certificate_id'>;

function thermostatOf(given: NewThermostat, created_at: string): JobThermostat {
  const course = courseOf(given.certificate_id);
  const { is_zone_board, is_zone_1 } = given;
  return {
    ...given,
    serial_number: serialNumberOf(given.certificate_id),
    online_status: course.onlineAfter === 0,
    remote_access_status: course.hasAccess ? 'FullAccess' : 'NoAccess',
    remote_access_time: null,
    profile: { name: null, status: steps.pending },
    created_at,
    updated_at: created_at,
    course,
    zones: course.zones ?? { is_zone_board, is_zone_1 },
    unitsFound: null,
    requests: 0,
    datamap: JSON.stringify({
      ...initialState,
      statModel: statModels[course.thermostat_model_id] ?? initialState.statModel,
      statFirmware: '3.4.1',
      tempIndoor: 22.5,
      humIndoor: 48,
      modeLimit: ModeLimit.All,
    } satisfies Partial<Datamap>),
  };
}

const ownThermostat = (call: Call, id: string) => own(call, call.state.jobThermostats, id, 'Job thermostat');

/** The thermostat looks for its units from the first time that somebody asks for them. */
function lookForUnits({ state, clock }: Cloud, { id, course, unitsFound }: JobThermostat): void {
  if (unitsFound !== null) return;
  const isInstant = course.unitAfter === 0;
  state.jobThermostats.update(id, { unitsFound: isInstant ? course.units.length : 0 });
  if (isInstant) return;
  course.units.forEach((_, index) =>
    clock.after((index + 1) * course.unitAfter * 1000, () => {
      if (state.jobThermostats.get(id)) state.jobThermostats.update(id, { unitsFound: index + 1 });
    }),
  );
}

const familiesOf = ({ course, unitsFound }: JobThermostat) =>
  course.units.slice(0, unitsFound ?? 0).flatMap((prefix) => {
    const found = equipmentFamilies.find((each) => each.prefix === prefix);
    return found ? [found] : [];
  });

function verify(call: Call, id: string, step?: string | null) {
  const before = ownThermostat(call, id);
  const isReachable = before.online_status && before.remote_access_status === 'FullAccess';
  if (isReachable) lookForUnits(call, before);
  const thermostat = ownThermostat(call, id);
  const { course, zones } = thermostat;
  const units = familiesOf(thermostat);
  const outdoor = units.find(({ type }) => type === 'Outdoor');
  const isSecondary = zones.is_zone_board && !zones.is_zone_1;
  return {
    is_thermostat_online: thermostat.online_status,
    is_thermostat_remote_access: thermostat.remote_access_status === 'FullAccess',
    is_zone_settings_match:
      zones.is_zone_board === thermostat.is_zone_board && zones.is_zone_1 === thermostat.is_zone_1,
    is_equipment_ready: isReachable && (isSecondary || units.length === course.units.length),
    is_equipment_supported:
      course.support === 'everything' || (course.support === 'profiles' && step === 'apply_profile'),
    delete_thermostat: course.support === 'nothing',
    is_slave_thermostat: isSecondary,
    run_charge_is_runnig: currentCharge(call.state, id)?.status === steps.running,
    system_test_is_runnig: currentTest(call.state, id)?.status === steps.running,
    outdoor_temp_valid: course.outdoorTemperature >= 65 && course.outdoorTemperature <= 105,
    equipment_tonnage: Number(outdoor?.prefix.slice(-2) ?? 0) / 12,
    zone_settings: zones,
    equipments: units.map((unit, index) => ({
      ...unit,
      equipment_id: unit.id,
      model_number: unit.equipment_model_members[1]?.model_number ?? unit.prefix,
      serial_number: `E${thermostat.serial_number.slice(1)}${index + 1}`,
    })),
    system_test_values: testValues(call, id),
    run_charge_values: chargeValues(call.state, id),
  };
}

export default family({
  tables: () => ({ jobThermostats: new Table() }),

  seed: ({ startedAt, jobThermostats }) =>
    seededThermostats.forEach(({ id, job_id, certificate_id, daysAgo, isCompleted }) => {
      const zones = courseOf(certificate_id).zones ?? { is_zone_board: false, is_zone_1: false };
      const created = new Date(startedAt - daysAgo * 86_400_000).toISOString();
      const given = { id, job_id, certificate_id, organization_id: northwind, ...zones };
      const thermostat = jobThermostats.add(thermostatOf(given, created));
      if (isCompleted) {
        jobThermostats.update(thermostat.id, { profile: { name: 'Quiet nights', status: steps.completed } });
      }
    }),

  queries: {
    listJobTasks: ({ job_id }: { job_id: string }, call) =>
      call.state.jobThermostats.where('job_id', own(call, call.state.jobs, job_id, 'Job').id),
    getThermostatCertificateId: ({ serial_number }: { serial_number: string }) => {
      const [, digits] = serial_number.match(/^T(\d{6})\d{5}$/) ?? [];
      return { thermostat_certificate_id: digits ? `QRX_${digits}` : '', thermostat_type: '' };
    },
    getRemoteAccessStatus: ({ job_thermostat_id }: { job_thermostat_id: string }, call) =>
      ownThermostat(call, job_thermostat_id),
    getDatamapByJobThermostatId: ({ job_thermostat_id }: { job_thermostat_id: string }, call) =>
      ownThermostat(call, job_thermostat_id).datamap,
  },

  mutations: {
    /** Takes what stands on the thermostat or on its box: the identifier or the serial number. */
    addJobThermostat: (
      { input }: { input: Zones & { job_id: string; certificate_id: string } },
      call,
    ): JobThermostat => {
      const { state, clock, user } = call;
      const job = own(call, state.jobs, input.job_id, 'Job');
      const serial = input.certificate_id.match(/^T(\d{6})\d{5}$/);
      const certificate_id = serial ? `QRX_${serial[1]}` : input.certificate_id;
      if (!/^QRXS?_?\w{3,}$/.test(certificate_id)) throw new Refusal('Thermostat does not exist');
      if (state.jobThermostats.where('job_id', job.id).some((row) => row.certificate_id === certificate_id)) {
        throw new Refusal('Thermostat already belongs to this job');
      }
      const added = state.jobThermostats.add(
        thermostatOf(
          {
            ...input,
            certificate_id,
            id: `job-thermostat-${crypto.randomUUID()}`,
            organization_id: user.organization_id,
          },
          new Date().toISOString(),
        ),
      );
      const { onlineAfter } = added.course;
      if (onlineAfter > 0 && onlineAfter < Infinity) {
        clock.after(onlineAfter * 1000, () => changeConnection(call, added.id, { online_status: true }));
      }
      return added;
    },
    deleteJobThermostat: ({ id }: { id: string }, call) => {
      ownThermostat(call, id);
      call.state.jobThermostats.remove(id);
      return true;
    },
    /** Also sets the thermostat itself, as long as it can be reached. */
    updateJobThermostat: ({ input: { id, ...zones } }: { input: Zones & { id: string } }, call) => {
      const { online_status, remote_access_status } = ownThermostat(call, id);
      if (!online_status || remote_access_status !== 'FullAccess') return false;
      call.state.jobThermostats.update(id, { ...zones, zones });
      return true;
    },
    verifyThermostatStatus: (args: { job_thermostat_id: string; step?: string | null }, call) =>
      verify(call, args.job_thermostat_id, args.step),
    setRemoteAccess: ({ job_thermostat_id: id }: { job_thermostat_id: string }, call) => {
      const { online_status, remote_access_status, course, requests } = ownThermostat(call, id);
      if (!online_status) return false;
      if (remote_access_status !== 'NoAccess') return true;
      call.state.jobThermostats.update(id, { requests: requests + 1 });
      if (!course.isInDealerMode && requests === 0) {
        throw new Refusal('Thermostat is not in commissioning status', 'ThermostatNotInCommissioningStatus');
      }
      changeConnection(call, id, { remote_access_status: 'Waiting' });
      const asked = course.isInDealerMode ? requests : requests - 1;
      const answer = course.answers[Math.min(asked, course.answers.length - 1)];
      if (answer === 'waits') return true;
      call.clock.after(course.answerAfter * 1000, () => {
        if (call.state.jobThermostats.get(id)?.remote_access_status !== 'Waiting') return;
        answerRequest(call, id, answer === 'grants');
      });
      return true;
    },
    /** A change made in the thermostat's own menus is called "Custom"; anything else is a profile. */
    updateThermostatDatamap: (
      { job_thermostat_id: id, data, name }: { job_thermostat_id: string; data: string; name: string },
      call,
    ) => {
      const { datamap, online_status } = ownThermostat(call, id);
      if (!online_status) throw new Refusal('Thermostat is offline.');
      const changes = JSON.parse(data) as object;
      const unknown = Object.keys(changes).filter((key) => !(key in initialState));
      if (unknown.length) throw new Refusal(`Unknown datamap keys: ${unknown.join(', ')}`);
      call.state.jobThermostats.update(id, {
        datamap: JSON.stringify({ ...JSON.parse(datamap), ...changes }),
        profile: name === 'Custom' ? undefined : { name, status: steps.completed },
      });
      return true;
    },
  },

  subscriptions: ['onJobThermostatUpdateStatus', 'onJobThermostatUpdateRemote'],

  records: {
    JobTask: {
      apply_profiles: ({ id, profile, created_at, updated_at }: JobThermostat) => [
        { id: `profile-of-${id}`, created_at, updated_at, ...profile },
      ],
      thermostat_model: ({ course }: JobThermostat) => modelOf(course),
      is_standalone_furnace_supported: ({ course }: JobThermostat) => course.units.join() === 'KFGB36',
    },
  },

  events: {
    jobThermostatOnline: ({ id }: { id: string }, cloud) =>
      changeConnection(cloud, id, { online_status: true }),
    jobThermostatOffline: ({ id }: { id: string }, cloud) =>
      changeConnection(cloud, id, { online_status: false }),
    /** The homeowner answers a request, or takes the access back. */
    remoteAccessAnswered: ({ id, isGranted }: { id: string; isGranted: boolean }, cloud) =>
      answerRequest(cloud, id, isGranted),
    /** From now on it goes as these courses say, such as "fails" or "declines r32". */
    courseChosen: ({ id, course }: { id: string; course: string }, { state }) =>
      state.jobThermostats.update(id, { course: courseOf(course), requests: 0, unitsFound: null }),
  },
});
