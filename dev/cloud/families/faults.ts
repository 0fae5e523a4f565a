import { type Call, Role, family, own, page } from '../engine/family';
import { Table } from '../engine/table';
import { faultCatalogue } from '../fixtures/faultCatalogue';
import { type Status, changeWithStatus, statuses } from '../statuses';

export interface Fault {
  id: string;
  organization_id: string;
  customer_id: string;
  system_id: string;
  code: string;
  status: Status;
  /** The unit that raised it. */
  name: string;
  type: string;
  model_number: string | null;
  serial_number: string | null;
  reported_at: string;
  resolved_at: string | null;
}

declare module '../engine/family' {
  interface State {
    faults: Table<Fault>;
  }
}

interface PageOfSystem {
  id: string;
  page?: number;
  pageSize?: number;
}

const kindOf = ({ code }: Fault) => faultCatalogue.find((kind) => kind.code === code);

/** Of several in one millisecond, too. */
const newestFirst = (faults: Fault[]) =>
  faults.toReversed().toSorted((one, other) => other.reported_at.localeCompare(one.reported_at));

const faultsOfSystem = (call: Call, systemId: string) =>
  newestFirst(call.state.faults.where('system_id', own(call, call.state.systems, systemId, 'System').id));

export default family({
  access: Role.Technician,

  tables: () => ({ faults: new Table() }),

  queries: {
    getActiveSystemFaults: (args: PageOfSystem, call) =>
      page(
        faultsOfSystem(call, args.id).filter(({ resolved_at }) => !resolved_at),
        args,
      ),
    getSystemFaults: (args: PageOfSystem, call) => page(faultsOfSystem(call, args.id), args),
    getFaultDetails: ({ id }: { id: string }, call) => own(call, call.state.faults, id, 'Fault'),
    getDashboardCriticalFaults: (args: Omit<PageOfSystem, 'id'>, { state, user }) =>
      page(
        newestFirst(
          state.faults
            .where('organization_id', user.organization_id)
            .filter(({ status, resolved_at }) => status === statuses.critical && !resolved_at),
        ),
        args,
      ),
    getThermostatAlerts: (
      { id, range }: { id: string; range: { startRange: string; endRange: string } },
      call,
    ) =>
      faultsOfSystem(call, own(call, call.state.thermostats, id, 'Thermostat').system_id).filter(
        ({ reported_at }) =>
          Date.parse(reported_at) >= Date.parse(range.startRange) &&
          Date.parse(reported_at) < Date.parse(range.endRange),
      ),
  },

  records: {
    Fault: {
      header: (fault: Fault) => kindOf(fault)?.header,
      description: (fault: Fault) => kindOf(fault)?.description,
      is_active: ({ resolved_at }: Fault) => !resolved_at,
      possible_causes: (fault: Fault) => kindOf(fault)?.causes.map((value) => ({ value })),
      corrective_actions: (fault: Fault) => kindOf(fault)?.actions.map((value) => ({ value })),
    },
  },

  events: {
    faultRaised: ({ systemId, code }: { systemId: string; code: string }, cloud) => {
      const { state } = cloud;
      const system = state.systems.get(systemId);
      const kind = faultCatalogue.find((each) => each.code === code);
      if (!system || !kind) throw new Error(`No system ${systemId} or no fault ${code}`);
      const unit = state.equipment.where('system_id', systemId).find(({ type }) => type === kind.unit);
      const thermostat = state.thermostats.where('system_id', systemId)[0];
      changeWithStatus(cloud, systemId, () => {
        state.faults.add({
          id: `fault-${crypto.randomUUID()}`,
          organization_id: system.organization_id,
          customer_id: system.customer_id,
          system_id: systemId,
          code,
          status: statuses[kind.status],
          name: unit?.name ?? thermostat?.name ?? '',
          type: kind.unit,
          model_number: unit?.model_number ?? null,
          serial_number: unit?.serial_number ?? thermostat?.serial_number ?? null,
          reported_at: new Date().toISOString(),
          resolved_at: null,
        });
      });
    },
    faultResolved: ({ id }: { id: string }, cloud) => {
      const fault = cloud.state.faults.get(id);
      if (!fault) throw new Error(`No fault ${id}`);
      changeWithStatus(cloud, fault.system_id, () => {
        cloud.state.faults.update(id, { resolved_at: new Date().toISOString() });
      });
    },
  },
});
