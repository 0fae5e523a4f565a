import { WebSocket } from 'ws';
import type { GraphqlDocument } from '../../src/api/documents';
import type { RunningCloud } from '.';

/** A token as the identity provider would issue it, but for the signature. */
export function tokenFor(email: string, secondsToLive = 600): string {
  const claims = { email, exp: Math.floor(Date.now() / 1000) + secondsToLive };
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  return `${encode({ alg: 'RS256' })}.${encode(claims)}.unsigned`;
}

export const people = {
  owner: 'owner@northwind.example',
  technician: 'technician@northwind.example',
  installer: 'installer@northwind.example',
  neighbour: 'owner@southwind.example',
  lost: 'lost@nowhere.example',
};
type Person = keyof typeof people;

export interface Answer<Result> {
  data: Result;
  errors?: { message: string; errorType: string }[];
}

export function clientOf(cloud: () => RunningCloud) {
  const post = (body: object, headers: Record<string, string>) =>
    fetch(`${cloud().url}/graphql`, { method: 'POST', headers, body: JSON.stringify(body) });

  return {
    post,
    async ask<Result, Variables>(
      document: GraphqlDocument<Result, Variables>,
      variables: Variables,
      person: Person = 'owner',
    ): Promise<Answer<Result>> {
      const headers = { Authorization: tokenFor(people[person]) };
      return (await post({ query: document, variables }, headers)).json() as Promise<Answer<Result>>;
    },
    /** Opens a connection; what arrives is read one message after the other. */
    connect(person: Person = 'owner', token = tokenFor(people[person])) {
      const authorization = { host: '127.0.0.1', Authorization: token };
      const header = Buffer.from(JSON.stringify(authorization)).toString('base64url');
      const address = `${cloud().url.replace('http', 'ws')}/graphql/realtime`;
      const socket = new WebSocket(address, ['graphql-ws', `header-${header}`]);
      const arrived: object[] = [];
      const waiting: ((message: object) => void)[] = [];
      const hand = (message: object) => {
        const next = waiting.shift();
        if (next) next(message);
        else arrived.push(message);
      };
      socket.on('open', () => socket.send(JSON.stringify({ type: 'connection_init' })));
      socket.on('message', (text) => hand(JSON.parse(String(text)) as object));
      socket.on('close', () => hand({ type: 'closed' }));
      socket.on('error', () => {});
      return {
        next: () => {
          const message = arrived.shift();
          return message ? Promise.resolve(message) : new Promise<object>((resolve) => waiting.push(resolve));
        },
        start: <Variables>(id: string, document: GraphqlDocument<unknown, Variables>, variables: Variables) =>
          socket.send(
            JSON.stringify({
              type: 'start',
              id,
              payload: {
                data: JSON.stringify({ query: document, variables }),
                extensions: { authorization },
              },
            }),
          ),
        stop: (id: string) => socket.send(JSON.stringify({ type: 'stop', id })),
        close: () => socket.terminate(),
      };
    },
  };
}
