import { act, render } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { MapMarker, MapView } from '.';

const mockRedraw = jest.fn();
const mockMap = jest.fn((_props: { onMapReady: () => void }) => null);
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: (props: { onMapReady: () => void }) => mockMap(props),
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

test('a map that is left before it is ready starts anew, and a ready one stays', () => {
  const region = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 1 };
  const map = () => <MapView initialRegion={region} onMove={() => undefined} />;
  const { rerender } = render(map());
  const leave = () => {
    mockIsFocused = false;
    mockMap.mockClear();
    rerender(map());
  };
  leave();
  expect(mockMap).not.toHaveBeenCalled();
  mockIsFocused = true;
  rerender(map());
  act(() => mockMap.mock.lastCall?.[0].onMapReady());
  leave();
  expect(mockMap).toHaveBeenCalled();
});
