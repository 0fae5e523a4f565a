import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Cache } from './tokenCache';
import type { GraphqlDocument } from './types';
import { useGraphqlQuery } from './useGraphqlQuery';

const getStates = 'query GetStates' as GraphqlDocument<{ states: string }, { country: string }>;

/** Requests that wait for their answer, by country. */
const waiting = new Map<string, (answer: object) => void>();
const answer = (country: string, states: string) =>
  act(async () => waiting.get(country)?.({ ok: true, json: async () => ({ data: { states } }) }));

beforeEach(() => {
  waiting.clear();
  Object.assign(globalThis, {
    fetch: jest.fn(
      (_address: string, { body, signal }: { body: string; signal: AbortSignal }) =>
        new Promise((resolve, reject) => {
          waiting.set(JSON.parse(body).variables.country, resolve);
          signal.addEventListener('abort', reject);
        }),
    ),
  });
});

const open = (country: string) =>
  renderHook((variables: { country: string }) => useGraphqlQuery(getStates, variables), {
    initialProps: { country },
  });

test("a screen shows the last answer at once, then the cloud's", async () => {
  const first = open('US');
  expect(first.result.current).toMatchObject({ data: undefined, loading: true });
  await answer('US', 'old');
  expect(first.result.current).toMatchObject({ data: { states: 'old' }, loading: false });
  first.unmount();

  const second = open('US');
  expect(second.result.current).toMatchObject({ data: { states: 'old' }, loading: true });
  await answer('US', 'new');
  expect(second.result.current.data).toEqual({ states: 'new' });

  act(() => Cache.setItem('federatedInfo', { token: 'of the next user' }));
  expect(second.result.current.data).toBeUndefined();
});

test('a late answer to an earlier choice is not shown', async () => {
  const { result, rerender } = open('US');
  rerender({ country: 'CA' });
  await answer('CA', 'provinces');
  await answer('US', 'states');
  expect(result.current.data).toEqual({ states: 'provinces' });
});

test('a failure is told beside the last answer, and a new try clears it', async () => {
  const { result } = open('MX');
  await act(async () => waiting.get('MX')?.({ ok: false, status: 500 }));
  await waitFor(() => expect(result.current.failure?.errors[0]?.message).toContain('status code 500'));
  act(() => void result.current.refetch());
  expect(result.current).toMatchObject({ failure: undefined, loading: true });
});

test('a change made by the user is not undone by an answer from before it', async () => {
  const { result } = open('BR');
  await answer('BR', 'old');
  act(() => void result.current.refetch());
  act(() => result.current.replace({ states: 'changed' }));
  await answer('BR', 'old');
  expect(result.current).toMatchObject({ data: { states: 'changed' }, loading: false });

  act(() => Cache.setItem('federatedInfo', { token: 'of whoever signs in next' }));
  act(() => result.current.replace({ states: 'of the user before' }));
  expect(result.current.data).toBeUndefined();
});
