import type { InitialState, LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { links } from '@/platform/links';
import { isInSettingsMenu } from '@/screens/home/settings/settingsMenu';
import { AppStore } from '@/store';
import { hasTool } from '@/tools/menu/tools';

/**
 * The screens that an address can open, each with the identifiers that it needs. A message on a phone may hold any
 * address, and a browser that is refreshed has forgotten everything but its own: whatever is not listed here, or comes
 * without its identifiers, leads to the first screen of its tab. So no other screen has to do without what it was
 * handed. A screen that reads its record by identifiers alone can be added; a text to show is never taken from here.
 */
const openable: Record<string, Record<string, readonly string[]>> = {
  [Routes.Dashboard]: {},
  [Routes.Customers]: {
    [Routes.CustomerListing]: [],
    [Routes.CustomerDetail]: ['id'],
    [Routes.SystemDetail]: ['currentSystem', 'customerId'],
    [Routes.FaultHistory]: ['SystemId'],
    [Routes.FaultDetails]: ['faultId', 'SystemId'],
  },
  [Routes.Locations]: {},
  [Routes.Tools]: { [Routes.CloudCommissioningJobs.CloudCommissioningJobsNavigator]: [] },
  [Routes.Settings]: {
    [Routes.CustomizeDashboard]: [],
    [Routes.CustomizeCustomerListing]: [],
    [Routes.CustomizeLocationDisplayScreen]: [],
    [Routes.Profile]: [],
    [Routes.Help.HelpScreen]: [],
    [Routes.Help.FaqDetailScreen]: ['id'],
    [Routes.News.NewsScreen]: [],
  },
};

/** What the app itself doesn't offer the signed-in user, an address doesn't open either. Hidden tabs have no screens. */
const isOffered: Record<string, (screen: string) => boolean> = {
  [Routes.Tools]: () => hasTool(StringConstants.TesmorInstaller.NavigationCard.Cloudcommission.Title),
  [Routes.Settings]: (screen) => isInSettingsMenu(AppStore.getState().user, screen),
};

/** The first screens of the tabs that do not share their name. */
const firstScreens: Record<string, string> = { [Routes.Customers]: Routes.CustomerListing };

/** An address may also name what every object has, such as "constructor". */
const entryOf = <Entry>(table: Record<string, Entry>, name: string): Entry | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** What an address opens: a tab, or one of its screens above the first. Nothing, when it names neither. */
function getStateFromPath(path: string): InitialState | undefined {
  const [names = '', query] = path.split('?');
  const [tab = '', name = ''] = names.split('/').filter(Boolean);
  const given = new URLSearchParams(query);
  const screens = entryOf(openable, tab);
  if (!screens) return undefined;
  const first = firstScreens[tab] ?? tab;
  const needed = entryOf(screens, name);
  const isOpen = needed?.every((key) => given.get(key)) && (isOffered[tab]?.(name) ?? true);
  if (!needed || !isOpen || name === first) return { routes: [{ name: tab }] };
  const params = Object.fromEntries(needed.map((key) => [key, given.get(key)]));
  return { routes: [{ name: tab, state: { index: 1, routes: [{ name: first }, { name, params }] } }] };
}

/** The names of the open screens, one within the other, and the identifiers by which the last can be opened again. */
function getPathFromState(state: InitialState): string {
  const names: string[] = [];
  let params: object = {};
  for (let open: InitialState | undefined = state; open;) {
    const route: InitialState['routes'][number] | undefined =
      open.routes[open.index ?? open.routes.length - 1];
    if (!route) break;
    names.push(route.name);
    params = route.params ?? {};
    open = route.state;
  }
  const [tab = '', name = ''] = names;
  const identifiers = (openable[tab]?.[name] ?? []).flatMap((key) =>
    key in params ? [[key, String(params[key as keyof typeof params])]] : [],
  );
  const query = new URLSearchParams(identifiers).toString();
  return `/${names.map(encodeURIComponent).join('/')}${query && `?${query}`}`;
}

export const linking: LinkingOptions<ParamListBase> = {
  prefixes: ['servaline://', 'axoorvik://'],
  getStateFromPath,
  getPathFromState,
  getInitialURL: links.takeOpening,
  // A link starts the app on a screen. An app that is open comes to the front with whatever the user has open.
  subscribe: () => () => undefined,
};
