import { act, renderHook } from '@testing-library/react-native';
import { useSearch } from './useSearch';

jest.useFakeTimers();

test('only a pause in typing asks, a failure can be tried again, and an emptied field shows nothing', async () => {
  const find = jest.fn(async (text: string) => (text === 'nobody' ? [] : [text]));
  const { result } = renderHook(() => useSearch(find));
  const type = (text: string) =>
    act(async () => {
      result.current.setQuery(text);
      await jest.advanceTimersByTimeAsync(500);
    });

  act(() => result.current.setQuery('a'));
  await type('ann');
  expect(find.mock.calls).toHaveLength(1);
  expect(result.current).toMatchObject({ results: ['ann'], nothingFound: false, isLoading: false });

  find.mockRejectedValueOnce('offline');
  await type('anna');
  expect(result.current).toMatchObject({ results: [], failure: { reason: 'offline' }, nothingFound: false });
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ results: ['anna'], failure: undefined });

  await type('nobody');
  expect(result.current).toMatchObject({ results: [], nothingFound: true });
  await type('');
  expect(result.current).toMatchObject({ results: [], nothingFound: false, isLoading: false });
});
