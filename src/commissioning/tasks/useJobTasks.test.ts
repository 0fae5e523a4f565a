import { act, renderHook } from '@testing-library/react-native';
import { LIST_JOB_TASKS } from '@/api/documents';
import { testFlow } from '@/flow/testing';
import { graphqlClient } from '@/platform/graphql';
import { useJobTasks } from './useJobTasks';

let mockInFront = true;
jest.mock('../useInFront', () => ({ useInFront: () => mockInFront }));
jest.mock('../useOnline', () => ({ useOnline: () => true }));

test('a job that is found deleted below another screen is left only once the user is back at it', async () => {
  let isDeleted = false;
  jest.spyOn(graphqlClient, 'query').mockImplementation((async ({ document }: { document: string }) => ({
    data: document === LIST_JOB_TASKS ? { listJobTasks: isDeleted ? null : [] } : { listJobs: { items: [] } },
  })) as never);
  const onGone = jest.fn();
  const { result, rerender } = renderHook(() => useJobTasks(onGone), testFlow());
  await act(async () => {});

  mockInFront = false;
  rerender({});
  isDeleted = true;
  await act(() => result.current.load());
  expect(onGone).not.toHaveBeenCalled();

  mockInFront = true;
  rerender({});
  await act(async () => {});
  expect(onGone).toHaveBeenCalled();
});
