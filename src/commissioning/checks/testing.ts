import { act } from '@testing-library/react-native';
import { graphqlClient, type GraphqlObserver } from '@/platform/graphql';

/** Stands for the cloud: answers what the documents ask by their fields, and pushes what a test hands in. */
export function fakeCloud() {
  const answers: Record<string, unknown> = {};
  const streams = new Map<string, GraphqlObserver<unknown>>();
  const sent: { field: string; variables: unknown }[] = [];
  const fieldOf = (document: unknown) => /\{\s*(\w+)/.exec(String(document))?.[1] ?? '';

  jest.spyOn(graphqlClient, 'query').mockImplementation(async ({ document, variables }) => {
    const field = fieldOf(document);
    sent.push({ field, variables });
    const answer = answers[field];
    if (answer instanceof Error) throw answer;
    return { data: { [field]: await answer } } as never;
  });
  jest.spyOn(graphqlClient, 'stream').mockImplementation((document, variables) => ({
    subscribe: (observer) => {
      const name = `${fieldOf(document)} ${(variables as { id: string }).id}`;
      streams.set(name, observer as GraphqlObserver<unknown>);
      return { unsubscribe: () => streams.delete(name) };
    },
  }));

  return {
    answers,
    /** The names of the open streams, such as "onRunCharge 7". */
    streams: () => [...streams.keys()],
    /** What was sent to a field. */
    sentTo: (name: string) => sent.filter(({ field }) => field === name).map(({ variables }) => variables),
    push: (name: string, record: object) =>
      act(async () => {
        const [field = ''] = name.split(' ');
        streams.get(name)?.next({ value: { data: { [field]: record } } });
      }),
  };
}
