import { act, renderHook } from '@testing-library/react-native';
import type { SystemRecord } from '@/store/records';
import { useSystemPages } from './useSystemPages';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }));

test('a system that changes meanwhile does not put off the first page, which is then read again', async () => {
  jest.useFakeTimers();
  const answers: ((page: string) => void)[] = [];
  const read = () => new Promise<string>((answer) => answers.push(answer));
  const change = () => ({ id: 'system' }) as SystemRecord;
  const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
  const { result, rerender } = renderHook((system: SystemRecord) => useSystemPages(read, system, 0), {
    initialProps: change(),
  });
  await settle();
  rerender(change());
  await settle();
  await act(async () => answers[0]?.('first'));
  expect(result.current.shown?.answer).toBe('first');
  await settle();
  await act(async () => answers[1]?.('second'));
  expect(result.current.shown?.answer).toBe('second');
  await settle();
  expect(answers).toHaveLength(2);
  jest.useRealTimers();
});
