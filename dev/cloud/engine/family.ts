import type { Clock } from './clock';
import type { User } from './user';

/** Everything the cloud remembers. Each family adds its tables to this interface. */
export interface State {
  /** When the state was made, in milliseconds; the seeds count their days back from here. */
  readonly startedAt: number;
}

export enum Role {
  Owner = 1,
  Admin = 2,
  Technician = 3,
  Installer = 4,
}

/** Who may use a field: every role down to the named one, or also callers without an organisation. */
export type Access = Role | 'everyone';

export interface Cloud {
  state: State;
  /** The address that the cloud is reached at. */
  url: string;
  /** For what happens later. */
  clock: Clock;
  /** Sends a record to everyone who listens to that subscription with arguments that fit the record. */
  push(subscription: string, record: object): void;
}

export interface Call extends Cloud {
  /** Who asks; without id and organisation when an API key or a stranger does. */
  user: User;
}

export interface Route {
  query: URLSearchParams;
  body: Record<string, unknown>;
  path: string;
  cloud: Cloud;
  /** The signed-in caller; refuses the request when there is none. */
  authenticate(): Promise<User>;
}

type Resolver = (args: never, call: Call) => unknown;

/** One family of records: its tables, how they are filled, and what can be asked, changed, heard and caused. */
export interface Family {
  /** Who may use the fields of this family; every role when not given. */
  access?: Access;
  exceptions?: Readonly<Record<string, Access>>;
  tables?(): Partial<State>;
  seed?(state: State): void;
  queries?: Readonly<Record<string, Resolver>>;
  mutations?: Readonly<Record<string, Resolver>>;
  subscriptions?: readonly string[];
  /** Fields that are worked out when they are asked for, by type. */
  records?: Readonly<Record<string, Readonly<Record<string, (record: never, call: Call) => unknown>>>>;
  /** What happens out in the world: a thermostat loses its connection, a homeowner answers. */
  events?: Readonly<Record<string, (details: never, cloud: Cloud) => void>>;
  /** Plain HTTP addresses beside the GraphQL endpoint; one that ends in "/" also serves what lies beneath it. */
  routes?: Readonly<Record<string, (request: Route) => object | undefined | Promise<object | undefined>>>;
}

export const family = (definition: Family): Family => definition;

/** A refusal as the cloud words it to its callers. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly errorType = 'BadRequest',
  ) {
    super(message);
  }
}

/** The row, when it belongs to the caller's organisation. */
export function own<Row extends { id: string; organization_id: string }>(
  call: Call,
  table: { get(id: string): Row | undefined },
  id: string,
  name: string,
): Row {
  const row = table.get(id);
  if (!row || row.organization_id !== call.user.organization_id) throw new Refusal(`${name} does not exist`);
  return row;
}

/** However many rows are asked for, a page holds no more. */
const LARGEST_PAGE = 100;

export function page<Item>(items: readonly Item[], args: { page?: number | null; pageSize?: number | null }) {
  const pageSize = Math.min(Math.max(1, args.pageSize ?? 10), LARGEST_PAGE);
  const current = Math.max(1, args.page ?? 1);
  return {
    page: current,
    pageSize,
    count: items.length,
    totalPages: Math.ceil(items.length / pageSize),
    items: items.slice((current - 1) * pageSize, current * pageSize),
  };
}
