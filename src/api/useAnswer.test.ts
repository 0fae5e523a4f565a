import { act, renderHook } from '@testing-library/react-native';
import { useAnswer } from './useAnswer';

test('only the newest key counts, and a failure can be tried again', async () => {
  const waiting = new Map<string, { resolve: (answer: string) => void; reject: (failure: Error) => void }>();
  const read = (key: string) =>
    new Promise<string>((resolve, reject) => waiting.set(key, { resolve, reject }));
  const { result, rerender } = renderHook((key: string) => useAnswer(key, read), { initialProps: 'texas' });

  rerender('ontario');
  await act(async () => waiting.get('texas')?.resolve('Houston'));
  expect(result.current).toMatchObject({ answer: undefined, isLoading: true });

  await act(async () => waiting.get('ontario')?.reject(new Error('offline')));
  expect(result.current).toMatchObject({ failure: new Error('offline'), isLoading: false });

  act(() => result.current.retry());
  expect(result.current).toMatchObject({ failure: undefined, isLoading: true });
  await act(async () => waiting.get('ontario')?.resolve('Toronto'));
  expect(result.current).toMatchObject({ answer: 'Toronto', isLoading: false });
});
