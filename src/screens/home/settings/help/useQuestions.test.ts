import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GraphqlExecutor } from '@/api/executor';
import { useQuestions } from './useQuestions';

test('an answer without questions leaves those that are known', async () => {
  const ask = jest
    .spyOn(GraphqlExecutor, 'execute')
    .mockResolvedValue({ data: { getFaqs: [{ id: 'one' }] } });
  const { result } = renderHook(useQuestions);
  await waitFor(() => expect(result.current.shown).toBeDefined());
  ask.mockResolvedValue({ data: { getFaqs: null } });
  await act(() => result.current.load('Tovrel'));
  expect(result.current).toMatchObject({ shown: { answer: [{ id: 'one' }] }, failed: {} });
});
