import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Camera } from './Camera';
import { followGestures } from './gestures';
import { loadOutlines } from './outlines';
import { project } from './projection';
import type { MapMarkerProps, MapViewProps } from './types';

export * from './projection';
export type * from './types';

type PlaceMarker = (camera: Camera) => void;

/** Markers move with the map without being drawn again. */
const MarkerContext = createContext<(place: PlaceMarker) => () => void>(() => () => undefined);

/** No map service can be reached from here: the markers stand on the outlines of states and counties. */
export function MapView({ initialRegion, onMove, children, style, ref }: MapViewProps) {
  const area = useRef<View>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const report = useRef(onMove);
  useLayoutEffect(() => {
    report.current = onMove;
  });
  const [markers] = useState(() => new Set<PlaceMarker>());
  const [ground] = useState<{ draw?: Awaited<ReturnType<typeof loadOutlines>> }>({});
  const [camera] = useState(
    () =>
      new Camera(initialRegion, () => {
        const context = canvas.current?.getContext('2d');
        if (context) ground.draw?.(context, camera);
        markers.forEach((place) => place(camera));
        report.current(camera.region);
      }),
  );
  useImperativeHandle(ref, () => camera, [camera]);

  useEffect(() => {
    // They may be made after the map is gone.
    const redraw = () => {
      if (canvas.current) camera.redraw();
    };
    const load = async () => {
      ground.draw = await loadOutlines(redraw);
      redraw();
    };
    // Not before the screen stands. The markers can be used without them.
    const timer = setTimeout(() => load().catch(() => console.log('The outlines of the map are missing')));
    return () => clearTimeout(timer);
  }, [camera, ground]);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => {
      const { clientWidth: width, clientHeight: height } = element;
      const density = window.devicePixelRatio;
      if (canvas.current) Object.assign(canvas.current, { width: width * density, height: height * density });
      canvas.current?.getContext('2d')?.scale(density, density);
      camera.resize(width, height);
    });
    observer.observe(element);
    const leave = followGestures(element, camera);
    return () => {
      leave();
      observer.disconnect();
      camera.stop();
    };
  }, [camera]);

  const register = useMemo(
    () => (place: PlaceMarker) => {
      markers.add(place);
      place(camera);
      return () => void markers.delete(place);
    },
    [camera, markers],
  );

  return (
    <View ref={area} style={[styles.area, style]}>
      <canvas ref={canvas} aria-hidden style={{ position: 'absolute', width: '100%', height: '100%' }} />
      <MarkerContext.Provider value={register}>{children}</MarkerContext.Provider>
    </View>
  );
}

export function MapMarker({ latitude, longitude, label, onPress, anchor, children }: MapMarkerProps) {
  const marker = useRef<View>(null);
  const register = useContext(MarkerContext);
  useLayoutEffect(() => {
    const { x, y } = project({ latitude, longitude });
    const { style } = marker.current as unknown as HTMLElement;
    return register(({ view: { scale, left, top } }) => {
      style.transform = `translate(${x * scale + left}px, ${y * scale + top}px) translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
    });
  }, [register, latitude, longitude, anchor]);
  return (
    <Pressable
      ref={marker}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.marker}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as object,
  marker: { position: 'absolute', left: 0, top: 0 },
});
