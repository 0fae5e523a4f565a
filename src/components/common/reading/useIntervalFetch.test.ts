import { renderHook } from '@testing-library/react-native';
import type * as React from 'react';
import { useIntervalFetch } from './useIntervalFetch';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof React>('react');
  return { useFocusEffect: (effect: React.EffectCallback) => useEffect(effect, [effect]) };
});

test('the period runs on while the screen is drawn anew, and the newest reading is repeated', () => {
  jest.useFakeTimers();
  const read: string[] = [];
  const { rerender, unmount } = renderHook(
    (name: string) => useIntervalFetch(120_000, () => void read.push(name)),
    { initialProps: 'first' },
  );
  jest.advanceTimersByTime(100_000);
  rerender('second');
  jest.advanceTimersByTime(20_000);
  expect(read).toEqual(['second']);
  unmount();
  jest.advanceTimersByTime(120_000);
  expect(read).toHaveLength(1);
  jest.useRealTimers();
});
