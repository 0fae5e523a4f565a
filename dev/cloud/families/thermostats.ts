/*
 * Plays the thermostats: their rows, datamaps, connection and what a dealer may do with them. A
 * row stores only where its datamap differs from the usual one, and getThermostatDetails merges
 * the two. Settings from a dealer and changes made by hand both go through changeDatamap, which
 * stores them and tells subscribers. Temporary access takes two steps, sendAccessCode and then
 * grantPermission, and updateThermostatSettings checks the access anew at each call. Adding,
 * deleting, granting access and changes of connection run inside changeWithStatus.
 */
import { Mode, type PartialDatamap, initialDatamap } from '../../../src/datamap';
import { type Call, type Cloud, Refusal, Role, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { protocols, thermostatModels } from '../fixtures/equipmentFamilies';
import { changeWithStatus, statuses, thermostatStatus } from '../statuses';
import type { System } from './systems';

export interface Thermostat {
  id: string;
  organization_id: string;
  system_id: string;
  name: string;
  certificate_id: string;
  serial_number: string;
  thermostat_model_id: string;
  thermostat_protocol_id: string;
  /** Degrees Celsius. */
  temperature: number | null;
  connected: boolean;
  /** What the homeowner lets the dealer do; "Temp" ends at `expired_at`. */
  access_level: 'Full' | 'Temp' | 'View' | 'Noaccess';
  /**
   * An ISO time that grantPermission sets two hours ahead. The event accessChanged sets it back to
   * null, whatever the new level is.
   */
  expired_at: string | null;
  /**
   * When the code now open was sent, or null if none is, because it was used, ran out or was never
   * asked for. It also tells one sending from the next.
   */
  codeSentAt: string | null;
  /** Milliseconds until the thermostat answers what was changed through the cloud. */
  echoTime?: number;
  /** Where this thermostat differs from the usual datamap. */
  datamap: PartialDatamap;
}

declare module '../engine/family' {
  interface State {
    thermostats: Table<Thermostat>;
  }
}

/** The code that every homeowner on this machine is sent. */
const ACCESS_CODE = '123456';
const TWO_HOURS = 7_200_000;
/** Whoever does not read the code out in time has to be sent another. */
const CODE_LIFE = 900_000;

interface NewThermostat {
  thermostat_model_id: string;
  certificate_id: string;
  serial_number: string;
  system: System;
}

/**
 * Sends no message and doesn't check who owns the system; that is left to the callers. A new
 * thermostat starts with "View", so its settings can't be changed through the cloud until the
 * homeowner allows it, and with an empty datamap, which means the usual values.
 */
export function addThermostat(call: Call, { system, ...given }: NewThermostat): Thermostat {
  // Throws for a taken certificate or an unknown model, so a refused thermostat leaves no row.
  const model = checkThermostat(call, given);
  return call.state.thermostats.add({
    ...given,
    id: `thermostat-${crypto.randomUUID()}`,
    organization_id: system.organization_id,
    system_id: system.id,
    name: model.name,
    thermostat_protocol_id: model.type === 'AxoLite_Q5Q6R33' ? 'protocol-r33' : 'protocol-unitary',
    temperature: 21.5,
    connected: true,
    access_level: 'View',
    expired_at: null,
    codeSentAt: null,
    datamap: {},
  });
}

/** Its model, unless it can't be added. */
export function checkThermostat(call: Call, given: Omit<NewThermostat, 'system'>) {
  // Goes first, so a taken certificate is reported even when the model is unknown too.
  checkCertificate(call, given.certificate_id);
  const model = thermostatModels.find(({ id }) => id === given.thermostat_model_id);
  if (!model) throw new Refusal('Thermostat model does not exist');
  return model;
}

/**
 * A certificate may belong to one thermostat at a time. An update passes the thermostat's own id,
 * so that it can keep its certificate; without an id, any row that has the certificate counts as
 * another.
 */
function checkCertificate({ state }: Call, certificateId: string, id?: string): void {
  const taken = state.thermostats.where('certificate_id', certificateId).some((other) => other.id !== id);
  if (taken) throw new Refusal('Thermostat already belongs to a system');
}

/**
 * Nothing resets the row when temporary access runs out; the end is worked out at each read
 * instead. Access granted at 10:00 reads as "Temp" until just before 12:00 and as "View" from then
 * on. Code that decides on access should use this and not the stored field.
 */
const accessLevel = ({ access_level, expired_at }: Thermostat) =>
  access_level === 'Temp' && Date.parse(expired_at ?? '') <= Date.now() ? 'View' : access_level;

/** Tells a thermostat's own screen and its system's what has changed. */
function changeDatamap({ state, push }: Cloud, id: string, changes: PartialDatamap): void {
  const before = state.thermostats.get(id);
  if (!before) throw new Error(`No thermostat ${id}`);
  // Changes are laid over the earlier differences key by key, so keys that aren't mentioned keep
  // their values. The indoor temperature is passed to the row's own field as well.
  const after = state.thermostats.update(id, {
    datamap: { ...before.datamap, ...changes },
    temperature: changes.tempIndoor,
  });
  const { organization_id } = after;
  // Carries the changed keys alone, so a receiver has to merge them into the datamap that it has.
  push('onDataMapUpdate', { organization_id, thermostat_id: id, details: JSON.stringify(changes) });
  // A second message, for those who show the thermostat within its system, goes out only when the
  // temperature differs: 21.5 over 21.5 sends the datamap alone.
  if (after.temperature !== before.temperature) push('onThermostatUpdate', after);
}

function parseDatamap(text: string): PartialDatamap {
  try {
    const data: unknown = JSON.parse(text);
    // Null, arrays and plain values fall through to the same refusal as text that can't be parsed.
    // The keys aren't checked.
    if (data && typeof data === 'object' && !Array.isArray(data)) return data;
  } catch {
    // Refused below, like any other text that is no record.
  }
  throw new Refusal('Invalid datamap');
}

export default family({
  access: Role.Technician,
  exceptions: { getThermostatModels: 'everyone', getThermostatInformation: Role.Installer },

  tables: () => ({ thermostats: new Table() }),

  queries: {
    getThermostats: ({ id }: { id: string }, call) =>
      call.state.thermostats.where('system_id', own(call, call.state.systems, id, 'System').id),
    // Compares with the part of the model's type before the first underscore, so "AxoLite" finds
    // "AxoLite_Q5Q6R33". Without a type all models are returned.
    getThermostatModels: ({ type }: { type?: string }) =>
      thermostatModels.filter((model) => !type || model.type.split('_')[0] === type),
    /** A thermostat that no system has yet, and the equipment that it has found. */
    getThermostatInformation: (
      { certificate_id, serial_number }: { certificate_id: string; serial_number: string },
      call,
    ) => {
      // The same check as on adding, so a thermostat that is already in use is refused before its
      // equipment is shown.
      checkCertificate(call, certificate_id);
      // No list of existing thermostats is consulted: a certificate of five characters is unknown,
      // one of six or more is found.
      if (certificate_id.length < 6) throw new Refusal('Thermostat does not exist');
      // Every thermostat finds these same two units. Only the serial numbers differ, built from
      // the thermostat's own: "77" gives "E771" and "E772".
      const found = [
        { model_number: 'KVHA36', name: 'Heat Pump', type: 'Outdoor' },
        { model_number: 'KAHA36', name: 'Air Handler', type: 'Indoor' },
      ];
      return {
        status: statuses.online,
        equipments: found.map((unit, index) => ({
          ...unit,
          serial_number: `E${serial_number}${index + 1}`,
          status: statuses.online,
        })),
      };
    },
    getThermostatDetails: ({ id }: { id: string }, call) => {
      const thermostat = own(call, call.state.thermostats, id, 'Thermostat');
      // Later entries win. In the datamap, the thermostat's own differences come last, so a
      // tempIndoor among them hides the temperature of the row. The access level is the one that
      // holds now, or "Offline" while there is no connection, and the datamap goes out whole, as
      // JSON text.
      return {
        ...thermostat,
        access_level: thermostat.connected ? accessLevel(thermostat) : 'Offline',
        datamap: JSON.stringify({
          ...initialDatamap,
          mode: Mode.Auto,
          tempIndoor: thermostat.temperature ?? 255,
          ...thermostat.datamap,
        }),
        performance_category: [
          {
            id: 'performance-system',
            name: 'System Performance',
            performance_metrics: [
              { id: 1, name: 'Temperature' },
              { id: 2, name: 'Humidity' },
              { id: 3, name: 'Heat/Cool Demand' },
              { id: 4, name: 'Airflow' },
            ],
          },
        ],
      };
    },
  },

  mutations: {
    createThermostat: (
      {
        thermostat: { system_id, ...given },
      }: { thermostat: Omit<NewThermostat, 'system'> & { system_id: string } },
      call,
    ) => {
      const system = own(call, call.state.systems, system_id, 'System');
      // Set inside the callback, so that the adding happens within changeWithStatus while the row
      // is still at hand for the message and the answer.
      let thermostat: Thermostat | undefined;
      changeWithStatus(call, system_id, () => {
        thermostat = addThermostat(call, { ...given, system });
      });
      if (thermostat) call.push('onThermostatCreate', thermostat);
      return thermostat;
    },
    updateThermostat: (
      { thermostat: { id, ...changes } }: { thermostat: Omit<NewThermostat, 'system'> & { id: string } },
      call,
    ) => {
      own(call, call.state.thermostats, id, 'Thermostat');
      // Passes the id along, so that saving a thermostat with its present certificate isn't
      // refused.
      checkCertificate(call, changes.certificate_id, id);
      const changed = call.state.thermostats.update(id, changes);
      call.push('onThermostatUpdate', changed);
      return changed;
    },
    deleteThermostat: ({ id }: { id: string }, call) => {
      // Read before the removal, for the system's id and for the message and answer that follow
      // it.
      const thermostat = own(call, call.state.thermostats, id, 'Thermostat');
      changeWithStatus(call, thermostat.system_id, () => call.state.thermostats.remove(id));
      call.push('onThermostatDelete', thermostat);
      return thermostat;
    },
    sendAccessCode: ({ id }: { id: string }, call) => {
      const { system_id } = own(call, call.state.thermostats, id, 'Thermostat');
      const codeSentAt = new Date().toISOString();
      call.state.thermostats.update(id, { codeSentAt });
      // The timer clears the code only if no other was sent since. With codes sent at minutes 0
      // and 10, the timer at 15 finds a newer time and does nothing, and the one at 25 clears it.
      // A used code or a deleted thermostat doesn't match either, so neither is updated.
      call.clock.after(CODE_LIFE, () => {
        const isNewest = call.state.thermostats.get(id)?.codeSentAt === codeSentAt;
        if (isNewest) call.state.thermostats.update(id, { codeSentAt: null });
      });
      const customerId = call.state.systems.get(system_id)?.customer_id ?? '';
      return { status: true, ambrix_email: call.state.customers.get(customerId)?.email };
    },
    grantPermission: ({ id, access_code }: { id: string; access_code: string }, call) => {
      const { codeSentAt, system_id } = own(call, call.state.thermostats, id, 'Thermostat');
      // Answers false rather than refusing, both for a wrong code and when none is open, and
      // leaves the row as it was.
      if (!codeSentAt || access_code !== ACCESS_CODE) return false;
      // Uses real time, as accessLevel does when it compares, and not the cloud's clock.
      const expired_at = new Date(Date.now() + TWO_HOURS).toISOString();
      changeWithStatus(call, system_id, () => {
        // Access and the cleared code go into one update, so a code serves for a single grant.
        call.state.thermostats.update(id, { access_level: 'Temp', expired_at, codeSentAt: null });
      });
      return true;
    },
    updateThermostatSettings: ({ id, data }: { id: string; data: string }, call) => {
      const thermostat = own(call, call.state.thermostats, id, 'Thermostat');
      if (!thermostat.connected) throw new Refusal('Thermostat is offline');
      // Goes by the level that holds now, so temporary access that has run out is refused although
      // the row still says "Temp".
      if (!['Full', 'Temp'].includes(accessLevel(thermostat)))
        throw new Refusal('No access to this thermostat');
      // Parsed before any waiting, so that bad text is refused to the caller and doesn't fail
      // later inside the timer.
      const changes = parseDatamap(data);
      // With an echoTime the answer is true at once, while the datamap and the messages change
      // only after that many milliseconds. Without one, all of it is done before the answer.
      if (thermostat.echoTime) call.clock.after(thermostat.echoTime, () => changeDatamap(call, id, changes));
      else changeDatamap(call, id, changes);
      return true;
    },
  },

  subscriptions: [
    'onThermostatCreate',
    'onThermostatUpdate',
    'onThermostatStatusUpdate',
    'onThermostatDelete',
    'onDataMapUpdate',
  ],

  records: {
    Thermostat: {
      // Worked out from the tables at each read, as the row itself stores the connection but no
      // status.
      status: (thermostat: Thermostat, { state }) => thermostatStatus(state, thermostat),
      // The name alone; thermostat_model below gives the whole model. Both are undefined for an id
      // that the fixtures don't have.
      model: ({ thermostat_model_id }: Thermostat) =>
        thermostatModels.find(({ id }) => id === thermostat_model_id)?.name,
      thermostat_model: ({ thermostat_model_id }: Thermostat) =>
        thermostatModels.find(({ id }) => id === thermostat_model_id),
      thermostat_protocol: ({ thermostat_protocol_id }: Thermostat) =>
        protocols.find(({ id }) => id === thermostat_protocol_id),
    },
    ThermostatDetails: {
      thermostat_protocol: ({ thermostat_protocol_id }: Thermostat) =>
        protocols.find(({ id }) => id === thermostat_protocol_id),
    },
  },

  events: {
    thermostatOffline: ({ id }: { id: string }, cloud) => connect(cloud, id, false),
    /** The homeowner changes what the dealer may do. */
    accessChanged: ({ id, access_level }: Pick<Thermostat, 'id' | 'access_level'>, { state, push }: Cloud) =>
      push('onThermostatStatusUpdate', state.thermostats.update(id, { access_level, expired_at: null })),
    thermostatOnline: ({ id }: { id: string }, cloud) => connect(cloud, id, true),
    /** Somebody turns the thermostat by hand, or it measures something new. */
    thermostatChanged: ({ id, datamap }: { id: string; datamap: PartialDatamap }, cloud) =>
      changeDatamap(cloud, id, datamap),
  },
});

/**
 * Serves both events of the connection. Access level and datamap stay as they are, so a thermostat
 * that comes back has the same settings; in between, its details say "Offline" and
 * updateThermostatSettings refuses. An unknown id throws, before changeWithStatus is called.
 */
function connect(cloud: Cloud, id: string, connected: boolean): void {
  const thermostat = cloud.state.thermostats.get(id);
  if (!thermostat) throw new Error(`No thermostat ${id}`);
  changeWithStatus(cloud, thermostat.system_id, () => cloud.state.thermostats.update(id, { connected }));
}
