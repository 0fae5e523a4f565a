import { Dimensions } from 'react-native';
import type { PartialDatamap } from '@/datamap';
import { isFirmware, ThermostatAccessLevel, ThermostatDatamapModelType, mayEdit } from './access';

/** What a thermostat's page is told. */
export interface PageState {
  dataMap?: PartialDatamap;
  accessLevel: string;
}

interface Told {
  type: string;
  data: (state: PageState) => unknown;
  /** What it is told again for. */
  causes: (state: PageState) => unknown[];
  delay?: number;
}

/** How the app and one generation of the thermostats' pages talk: each message is a JSON text with a type and data. */
export interface PageProtocol {
  viewport: string;
  /** In the order in which they are sent. */
  told: readonly Told[];
  /** The page's word that it listens; without one it listens once it has loaded. */
  readyType?: string;
  /** Settings that were changed in the page. */
  changesType: string;
}

/** The access level as the newer pages understand it. */
export enum PageAccessLevel {
  NONE = 0,
  READ = 1,
  WRITE = 2,
}

export function mapAccessLevel(level?: string): PageAccessLevel {
  if (mayEdit(level)) return PageAccessLevel.WRITE;
  return level === ThermostatAccessLevel.View ? PageAccessLevel.READ : PageAccessLevel.NONE;
}

const PAGE_WIDTH = 480;
const { width, height } = Dimensions.get('window');
const scale = Math.min(1, Math.min(width, height) / PAGE_WIDTH);

const modelOf = ({ dataMap }: PageState) => dataMap?.statModel ?? '';

export const universalProtocol: PageProtocol = {
  viewport: `initial-scale=${scale},user-scalable=no,width=${PAGE_WIDTH}`,
  told: [
    {
      type: '@tovrel-axo/data',
      data: ({ dataMap }) => dataMap ?? null,
      causes: ({ dataMap }) => [dataMap],
    },
    {
      type: '@tovrel-axo/access',
      data: ({ accessLevel }) => mapAccessLevel(accessLevel),
      causes: ({ accessLevel }) => [accessLevel],
    },
    {
      type: '@tovrel-axo/info',
      data: (state) => ({ isDev: false, model: modelOf(state) }),
      causes: (state) => [modelOf(state)],
    },
  ],
  readyType: '@tovrel-axo/ready',
  changesType: '@tovrel-axo/data',
};

export const legacyProtocol: PageProtocol = {
  viewport: 'width=device-width, initial-scale=0.85, maximum-scale=1, user-scalable=0',
  told: [
    {
      type: 'accessLevel',
      data: ({ accessLevel }) => accessLevel,
      causes: ({ accessLevel }) => [accessLevel],
    },
    {
      type: 'data',
      data: ({ dataMap }) => dataMap,
      causes: ({ dataMap, accessLevel }) => [dataMap, accessLevel],
      delay: 10,
    },
  ],
  changesType: 'data',
};

const pageIn = (folder: string) => `/builds/${folder}/index.html`;

export const universalPage = (statModel = '') =>
  pageIn(
    statModel.startsWith(ThermostatDatamapModelType.AxoLite) ? 'universal/v3.6.16' : 'universal/v3.7.16',
  );

const OLDEST = 'v137';
const legacyBuilds = [
  ['>=3.1.0', 'v171'],
  ['>=2.10.0', 'v170'],
  ['>=2.9.0', 'v162'],
  ['>=2.8.0', 'v156.1'],
  ['>=2.7.0', 'v156'],
  ['>=2.5.0', 'v148'],
] as const;

/** The oldest for a firmware that is older, or no release version. */
export const legacyPage = (statFirmware = ''): string =>
  pageIn(legacyBuilds.find(([range]) => isFirmware(statFirmware, range))?.[1] ?? OLDEST);
