import { act, renderHook } from '@testing-library/react-native';
import { useNetworkState } from '@/platform/network';
import { useReading } from './useReading';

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
