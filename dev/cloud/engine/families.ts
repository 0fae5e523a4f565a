import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { type GraphQLSchema, buildSchema, isObjectType } from 'graphql';
import { type Access, type Call, type Family, Refusal, Role, type State } from './family';

const folder = path.join(__dirname, '../families');

/** Every file of the folder is a family. */
export const families: Family[] = readdirSync(folder)
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- found by looking, not by a list to keep
  .map((file) => (require(path.join(folder, file)) as { default: Family }).default);

export function freshState(): State {
  const state = Object.assign({ startedAt: Date.now() }, ...families.map((each) => each.tables?.())) as State;
  for (const each of families) each.seed?.(state);
  return state;
}

type Resolve = (first: unknown, call: Call) => unknown;

/** The schema with the families behind it. A root field that no family answers is a mistake in the cloud. */
export function executableSchema(): GraphQLSchema {
  const schema = buildSchema(readFileSync(path.join(__dirname, '../schema.graphql'), 'utf8'));
  const fieldsOf = (type: string) => {
    const found = schema.getType(type);
    if (!isObjectType(found)) throw new Error(`The schema has no type ${type}`);
    return found.getFields();
  };
  const fieldOf = (type: string, name: string) => {
    const field = fieldsOf(type)[name];
    if (!field) throw new Error(`The schema has no field ${type}.${name}`);
    return field;
  };

  for (const each of families) {
    for (const [type, resolvers] of [
      ['Query', each.queries],
      ['Mutation', each.mutations],
    ] as const) {
      for (const [name, resolver] of Object.entries(resolvers ?? {})) {
        const access = accessTo(each, name);
        fieldOf(type, name).resolve = (_root, args: unknown, call: Call) => {
          checkAccess(call, access, `${name} on type ${type}`);
          return (resolver as Resolve)(args, call);
        };
      }
    }
    for (const name of each.subscriptions ?? []) {
      const access = accessTo(each, name);
      fieldOf('Subscription', name).subscribe = (_root, args: { organization_id?: string }, call: Call) => {
        checkAccess(call, access, `${name} on type Subscription`);
        if (args.organization_id && args.organization_id !== call.user.organization_id) {
          throw notAuthorized(`${name} on type Subscription`);
        }
      };
    }
    for (const [type, resolvers] of Object.entries(each.records ?? {})) {
      for (const [name, resolver] of Object.entries(resolvers)) {
        fieldOf(type, name).resolve = (record: unknown, _args, call: Call) =>
          (resolver as Resolve)(record, call);
      }
    }
  }

  const unanswered = ['Query', 'Mutation', 'Subscription'].flatMap((type) =>
    Object.values(fieldsOf(type))
      .filter(({ resolve, subscribe }) => !resolve && !subscribe)
      .map(({ name }) => name),
  );
  if (unanswered.length) throw new Error(`No family answers ${unanswered.join(', ')}`);
  return schema;
}

const accessTo = (each: Family, name: string): Access =>
  each.exceptions?.[name] ?? each.access ?? Role.Installer;

const notAuthorized = (what: string) => new Refusal(`Not Authorized to access ${what}`, 'Unauthorized');

function checkAccess(call: Call, access: Access, what: string): void {
  if (access === 'everyone') return;
  if (!call.user.organization_id || call.user.role_id > access) throw notAuthorized(what);
}
