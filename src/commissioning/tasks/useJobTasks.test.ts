import { act, renderHook } from '@testing-library/react-native';
import { testFlow } from '@/flow/testing';
import { graphqlClient } from '@/platform/graphql';
import { useJobTasks } from './useJobTasks';

jest.mock('../useInFront', () => ({ useInFront: () => true }));
jest.mock('../useOnline', () => ({ useOnline: () => true }));

test.each([
  ['no list is a job without thermostats', {}, { tasks: [], hasFailed: false }],
  ['an error is no empty job', { errors: [{ message: 'Not now' }] }, { tasks: undefined, hasFailed: true }],
])('%s', async (_, answer, shown) => {
  const answered = { data: { listJobTasks: null }, ...answer };
  jest.spyOn(graphqlClient, 'query').mockResolvedValue(answered as never);
  const { result } = renderHook(useJobTasks, testFlow());
  await act(async () => {});
  expect(result.current).toMatchObject(shown);
});
