import type { NavigationHelpers, NavigationState, ParamListBase } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import { askBeforeLoss } from '../common/sheets/askBeforeLoss';

/** The navigation of the tabs, or of the whole app. */
export type TabNavigation = Pick<NavigationHelpers<ParamListBase>, 'navigate' | 'getState'>;

const reportSteps: readonly string[] = Object.values(Routes.Report);
const reportWaits = 'Your entries wait for the next report of the same system.';

/**
 * Puts screens above the customer list, wherever the user is, in place of those that stand there. A report that is
 * being made is shown before it has to go.
 */
export function openAboveCustomers(
  tabs: TabNavigation,
  screens: { name: string; params: object }[],
  onOpen?: () => void,
): void {
  const tab = tabs.getState()?.routes.find(({ name }) => name === Routes.Customers);
  const open = (tab?.state as NavigationState | undefined)?.routes ?? [];
  const isReporting = open.some(({ name }) => reportSteps.includes(name));
  if (isReporting) tabs.navigate(Routes.Customers);
  const openScreens = () => {
    onOpen?.();
    // The list that stands already keeps its place. As one state: the tab may not have been opened before.
    const routes = [open[0] ?? { name: Routes.CustomerListing }, ...screens];
    tabs.navigate(Routes.Customers, { state: { index: screens.length, routes } });
  };
  askBeforeLoss(isReporting, openScreens, reportWaits);
}
