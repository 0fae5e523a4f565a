import { act, renderHook } from '@testing-library/react-native';
import { Cache } from '@/platform/graphql';
import { useNetworkState } from '@/platform/network';
import { keptAnswer } from './keptAnswer';
import { useReading, useReadingOf } from './useReading';

jest.mock('@/platform/network', () => ({ useNetworkState: jest.fn(() => ({ isConnected: true })) }));

/** A reading whose answers are given by hand. */
function openReading() {
  const asked: { key: number; answer: (text: string) => void; fail: (reason: unknown) => void }[] = [];
  const read = (key: number) =>
    new Promise<string>((answer, fail) => {
      asked.push({ key, answer, fail });
    });
  return { asked, ...renderHook(() => useReading(read)) };
}

test('only the newest reading counts, and the last answer stays until it is there', async () => {
  const { asked, result } = openReading();
  await act(async () => void result.current.load(1));
  await act(async () => asked[0]?.answer('first'));
  expect(result.current).toMatchObject({ shown: { key: 1, answer: 'first' }, awaited: undefined });

  await act(async () => void result.current.load(2));
  await act(async () => void result.current.load(3));
  expect(result.current).toMatchObject({ shown: { answer: 'first' }, awaited: { key: 3 } });
  await act(async () => asked[2]?.answer('third'));
  await act(async () => asked[1]?.answer('second'));
  expect(result.current.shown).toEqual({ key: 3, answer: 'third' });
});

test('what failed is read again with the network, and its failure goes with the answer', async () => {
  const { asked, result, rerender } = openReading();
  jest.mocked(useNetworkState).mockReturnValue({ isConnected: false } as never);
  rerender({});
  await act(async () => void result.current.load(4));
  await act(async () => asked[0]?.fail('offline'));
  expect(result.current.failed).toEqual({ key: 4, reason: 'offline' });

  jest.mocked(useNetworkState).mockReturnValue({ isConnected: true } as never);
  await act(async () => rerender({}));
  expect(asked[1]?.key).toBe(4);
  await act(async () => asked[1]?.answer('there'));
  expect(result.current).toMatchObject({ shown: { answer: 'there' }, failed: undefined });
});

test('a screen that was left asks for nothing more', async () => {
  const { asked, result, unmount } = openReading();
  unmount();
  await act(() => result.current.load(1));
  expect(asked).toEqual([]);
});

describe('what belongs to one key', () => {
  const waiting = new Map<string, { answer: (text: string) => void; fail: (reason: unknown) => void }>();
  const read = (key: string) =>
    new Promise<string>((answer, fail) => void waiting.set(key, { answer, fail }));
  const states = keptAnswer<string, string>();
  const open = (key?: string) =>
    renderHook((of: string | undefined) => useReadingOf(of, read, states), { initialProps: key });

  test('is read once, also by a function that each drawing makes anew', async () => {
    const read = jest.fn(async (key: string) => key);
    const { rerender } = renderHook((key: string) => useReadingOf(key, (of) => read(of)), {
      initialProps: 'texas',
    });
    await act(async () => rerender('texas'));
    expect(read).toHaveBeenCalledTimes(1);
  });

  beforeEach(() => {
    waiting.clear();
    act(() => Cache.setItem('federatedInfo', { token: String(Math.random()) }));
  });

  test('is read with each new key, and nothing of another key is shown', async () => {
    const { result, rerender } = open();
    expect(result.current.awaited).toBeUndefined();
    rerender('texas');
    expect(result.current.awaited).toEqual({ key: 'texas' });
    rerender('ontario');
    await act(async () => waiting.get('texas')?.answer('Houston'));
    expect(result.current).toMatchObject({ shown: undefined, awaited: { key: 'ontario' } });
    await act(async () => waiting.get('ontario')?.fail('offline'));
    expect(result.current).toMatchObject({ failed: { reason: 'offline' }, awaited: undefined });

    act(() => result.current.retry());
    expect(result.current).toMatchObject({ failed: undefined, awaited: { key: 'ontario' } });
    await act(async () => waiting.get('ontario')?.answer('Toronto'));
    expect(result.current.shown?.answer).toBe('Toronto');
  });

  test('is there at once on the next screen, changes on all, and is not for the next user', async () => {
    const first = open('texas');
    await act(async () => waiting.get('texas')?.answer('old'));
    const second = open('texas');
    expect(second.result.current).toMatchObject({ shown: { answer: 'old' }, awaited: { key: 'texas' } });

    act(() => first.result.current.accept('texas', 'changed'));
    await act(async () => waiting.get('texas')?.answer('new'));
    expect(first.result.current.shown).toEqual(second.result.current.shown);

    act(() => Cache.setItem('federatedInfo', { token: 'of the next user' }));
    act(() => first.result.current.accept('texas', 'of the user before'));
    expect(second.result.current.shown).toBeUndefined();
  });
});
