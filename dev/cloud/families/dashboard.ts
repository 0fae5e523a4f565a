import { type Call, Refusal, Role, family } from '../engine/family';
import { type Status, statuses, systemStatus } from '../statuses';
import type { User } from '../engine/user';

export const widgets = [
  { id: 'widget-access', name: 'System Access', type: 'SystemAccess' },
  { id: 'widget-faults', name: 'Alerts', type: 'CriticalFault' },
  { id: 'widget-reminders', name: 'Active Reminders', type: 'ActiveReminder' },
  { id: 'widget-health', name: 'System Health', type: 'SystemHealth' },
  { id: 'widget-customers', name: 'Customers', type: 'CustomerCount' },
  { id: 'widget-members', name: 'Team Members', type: 'UserCount' },
];

/** Counts the systems of each category; the shares add up to a hundred, but for rounding. */
function shares<Name extends string>(counts: Record<Name, number>) {
  const whole = Object.values<number>(counts).reduce((sum, count) => sum + count, 0);
  const share = (count: number) => ({
    num_value: count,
    per_value: whole ? Math.round((count / whole) * 1000) / 10 : 0,
  });
  return Object.fromEntries(Object.entries<number>(counts).map(([name, count]) => [name, share(count)]));
}

const systemsOf = ({ state, user }: Call) => state.systems.where('organization_id', user.organization_id);

function health(call: Call) {
  const found = systemsOf(call).map(({ id }) => systemStatus(call.state, id));
  const count = (...wanted: Status[]) => found.filter((status) => wanted.includes(status)).length;
  return shares({
    critical: count(statuses.critical),
    minor: count(statuses.minor, statuses.needsAttention),
    reminder: count(statuses.reminder),
    online: count(statuses.online),
  });
}

function access(call: Call) {
  const counts = { edit: 0, view: 0, no_access: 0, offline: 0 };
  for (const { id } of systemsOf(call)) {
    const connected = call.state.thermostats
      .where('system_id', id)
      .filter((thermostat) => thermostat.connected);
    const levels = connected.map(({ access_level }) => access_level);
    if (!levels.length) counts.offline++;
    else if (levels.some((level) => level === 'Full' || level === 'Temp')) counts.edit++;
    else if (levels.includes('View')) counts.view++;
    else counts.no_access++;
  }
  return shares(counts);
}

export default family({
  exceptions: { getDashboardSystemHealth: Role.Technician, getDashboardSystemAccess: Role.Technician },

  queries: {
    getDashboardSystemHealth: (_, call) => health(call),
    getDashboardSystemAccess: (_, call) => access(call),
    getDashboardWidgets: () => widgets,
  },

  mutations: {
    updateDashboardPreference: ({ dashboards }: { dashboards?: string[] | null }, { state, user }) => {
      const chosen = dashboards ?? [];
      if (!chosen.every((id) => widgets.some((widget) => widget.id === id))) {
        throw new Refusal('Widget does not exist');
      }
      state.users.update(user.id, { dashboards: chosen });
      return true;
    },
  },

  records: {
    UserPreference: {
      dashboards: ({ dashboards }: User) =>
        dashboards.flatMap((id) => widgets.find((each) => each.id === id) ?? []),
    },
  },
});
