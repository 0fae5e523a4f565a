/*
 * Keeps the reminders of systems in a table that starts empty: the event reminderDue adds a row,
 * and reminderDone takes it out again. Both events make their change inside changeWithStatus with
 * the id of the system. The two queries read the same table, by system or by organization, and
 * pass the sorted rows to page.
 */
import { Role, family, own, page } from '../engine/family';
import { Table } from '../engine/table';
import { changeWithStatus } from '../statuses';

export interface Reminder {
  id: string;
  organization_id: string;
  customer_id: string;
  system_id: string;
  /** The thermostat's own name for what is due. */
  type: string;
  reported_at: string;
}

declare module '../engine/family' {
  interface State {
    reminders: Table<Reminder>;
  }
}

/**
 * The times come from toISOString, so comparing them as text is comparing them in time. toSorted
 * gives a new array and leaves the one it was handed in its order.
 */
const newestFirst = (reminders: Reminder[]) =>
  reminders.toSorted((one, other) => other.reported_at.localeCompare(one.reported_at));

export default family({
  access: Role.Technician,

  tables: () => ({ reminders: new Table() }),

  queries: {
    getActiveSystemReminders: (args: { id: string; page?: number; pageSize?: number }, call) =>
      page(
        newestFirst(
          call.state.reminders.where('system_id', own(call, call.state.systems, args.id, 'System').id),
        ),
        args,
      ),
    getDashboardActiveReminders: (args: { page?: number; pageSize?: number }, { state, user }) =>
      page(newestFirst(state.reminders.where('organization_id', user.organization_id)), args),
  },

  events: {
    reminderDue: ({ systemId, type }: { systemId: string; type: string }, cloud) => {
      // The row needs the owner ids of the system, so an event for an unknown one throws before
      // anything is added.
      const system = cloud.state.systems.get(systemId);
      if (!system) throw new Error(`No system ${systemId}`);
      const { organization_id, customer_id } = system;
      changeWithStatus(cloud, systemId, () => {
        cloud.state.reminders.add({
          id: `reminder-${crypto.randomUUID()}`,
          organization_id,
          customer_id,
          system_id: systemId,
          type,
          reported_at: new Date().toISOString(),
        });
      });
    },
    /** The homeowner confirms the reminder on the thermostat. */
    reminderDone: ({ id }: { id: string }, cloud) => {
      // Read before the removal, because the row alone knows which system it belongs to.
      const reminder = cloud.state.reminders.get(id);
      if (!reminder) throw new Error(`No reminder ${id}`);
      changeWithStatus(cloud, reminder.system_id, () => cloud.state.reminders.remove(id));
    },
  },
});
