/*
 * Checks that changes to a flow's profile build on each other and reach both of its datamaps.
 */
import { act, renderHook } from '@testing-library/react-native';
import { testFlow } from '@/flow/testing';
import { startEditing } from '@/profiles/openEditor';
import { useProfileEditing } from './editing';

test('of two quick presses the second counts from what the first has made', () => {
  const { flow, wrapper } = testFlow(startEditing({ humOffset: 1 }));
  const { result } = renderHook(() => useProfileEditing(), { wrapper });
  // Nothing is drawn between the two calls, so both use the same `apply`. The offset goes from 1
  // to 2 to 3.
  act(() => {
    for (let press = 0; press < 2; press++)
      result.current.apply(({ humOffset }) => ({ humOffset: humOffset + 1 }));
  });
  expect(flow.getState().systemProfile).toMatchObject({
    datamap: { humOffset: 3 },
    copyDatamap: { humOffset: 3 },
  });
});
