import { StringConstants } from '@/constants/strings';
import { UserType } from '@/utils/common';

export interface DashboardWidget {
  id: string;
  name: string;
  type: string;
}

export interface WidgetChoice {
  /** What the dashboard shows, in this order. */
  included: DashboardWidget[];
  /** What it could show besides. */
  others: DashboardWidget[];
}

const { News, Members, TeamMembers, CriticalFaults, Alerts } =
  StringConstants.CustomizeDashboard.AvailableWidgets;

const widgetNameMapping: Record<string, string> = { [Members]: TeamMembers, [CriticalFaults]: Alerts };

/** Sorts the cloud's widgets into chosen and not chosen, without those that this user cannot have. */
export function sortWidgets(
  preference: DashboardWidget[],
  offered: DashboardWidget[],
  role: number | null | undefined,
): WidgetChoice {
  const usable = (widgets: DashboardWidget[]) =>
    widgets
      .filter(({ name, type }) => name !== News && !(role === UserType.Technician && type === 'UserCount'))
      .map((widget) => ({ ...widget, name: widgetNameMapping[widget.name] ?? widget.name }));
  const chosen = new Set(preference.map(({ id }) => id));
  return { included: usable(preference), others: usable(offered).filter(({ id }) => !chosen.has(id)) };
}

export const include = ({ included, others }: WidgetChoice, widget: DashboardWidget): WidgetChoice => ({
  included: [...included, widget],
  others: others.filter(({ id }) => id !== widget.id),
});

export const exclude = ({ included, others }: WidgetChoice, widget: DashboardWidget): WidgetChoice => ({
  included: included.filter(({ id }) => id !== widget.id),
  others: [...others, widget],
});

export function move<Item>(items: Item[], from: number, to: number): Item[] {
  const order = [...items];
  order.splice(to, 0, ...order.splice(from, 1));
  return order;
}
