import { act, render } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { MapMarker } from '.';

const mockRedraw = jest.fn();
jest.mock('react-native-maps', () => ({
  __esModule: true,
  Marker: ({ ref }: { ref: { current: object } }) => {
    ref.current = { redraw: mockRedraw };
    return null;
  },
}));

test('Android photographs a marker again once its colour has changed', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.useFakeTimers();
  const marker = (color: string) => (
    <MapMarker latitude={0} longitude={0} label="Home" anchor={{ x: 0, y: 0 }} onPress={() => undefined}>
      <Text style={{ color }}>Home</Text>
    </MapMarker>
  );
  const { rerender } = render(marker('green'));
  act(() => jest.advanceTimersByTime(1000));
  mockRedraw.mockClear();
  rerender(marker('red'));
  act(() => jest.advanceTimersByTime(1000));
  expect(mockRedraw).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
