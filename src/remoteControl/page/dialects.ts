import type { Dialect, Told } from './connection';

const asDatamap = (data: unknown): Told =>
  typeof data === 'object' && data !== null ? { datamap: data } : {};

const WRITE = 2;

export const universal: Dialect = {
  told: {
    '@tovrel-axo/data': asDatamap,
    '@tovrel-axo/access': (level) => ({ mayEdit: level === WRITE }),
  },
  changesType: '@tovrel-axo/data',
  readyType: '@tovrel-axo/ready',
};

export const legacy: Dialect = {
  told: {
    data: asDatamap,
    accessLevel: (level) => ({ mayEdit: level === 'Full' || level === 'Temp' }),
  },
  changesType: 'data',
};
