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

/** Makes a change in whatever is chosen by then, on this phone or another. */
export type ChoiceChange = (choice: WidgetChoice) => WidgetChoice;

const without = (widgets: DashboardWidget[], { id }: DashboardWidget) =>
  widgets.filter((widget) => widget.id !== id);

export const include =
  (widget: DashboardWidget): ChoiceChange =>
  ({ included, others }) => ({
    included: [...without(included, widget), widget],
    others: without(others, widget),
  });

export const exclude =
  (widget: DashboardWidget): ChoiceChange =>
  ({ included, others }) => ({
    included: without(included, widget),
    others: [...without(others, widget), widget],
  });

/** What the order does not know stays behind the rest. */
export function reorder(order: DashboardWidget[]): ChoiceChange {
  const places = new Map(order.map(({ id }, place) => [id, place]));
  const placeOf = ({ id }: DashboardWidget) => places.get(id) ?? order.length;
  return ({ included, others }) => ({
    included: [...included].sort((one, other) => placeOf(one) - placeOf(other)),
    others,
  });
}

export function move<Item>(items: Item[], from: number, to: number): Item[] {
  const order = [...items];
  order.splice(to, 0, ...order.splice(from, 1));
  return order;
}
