import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import GoogleMap, { type MapMarker as GoogleMarker, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapMarkerProps, MapViewProps } from './types';

export * from './projection';
export type * from './types';

export function MapView({ initialRegion, onMove, children, style, ref }: MapViewProps) {
  const map = useRef<GoogleMap>(null);
  useImperativeHandle(ref, () => ({ moveTo: (region) => map.current?.animateToRegion(region) }), []);
  const [isReady, setReady] = useState(false);
  const isFocused = useIsFocused();
  // Android's map shows no markers any more once it was left before it was ready. So it starts anew.
  if (!isReady && !isFocused) return null;
  return (
    <GoogleMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={initialRegion}
      onMapReady={() => setReady(true)}
      onRegionChange={onMove}
      onRegionChangeComplete={onMove}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      style={style}
    >
      {children}
    </GoogleMap>
  );
}

export function MapMarker({ latitude, longitude, label, onPress, anchor, children }: MapMarkerProps) {
  const marker = useRef<GoogleMarker>(null);
  const isDrawn = useIsDrawn(children);
  useEffect(() => {
    // Android takes no new photograph of a picture that only changes its colour.
    if (isDrawn && Platform.OS === 'android') marker.current?.redraw();
  }, [isDrawn]);
  return (
    <Marker
      ref={marker}
      coordinate={{ latitude, longitude }}
      anchor={anchor}
      onPress={onPress}
      accessibilityLabel={label}
      tracksViewChanges={!isDrawn}
    >
      {children}
    </Marker>
  );
}

/** The map shows a photograph of the picture. Taking it at each frame, for all markers, would make the map stutter. */
function useIsDrawn(picture: ReactNode): boolean {
  const [drawn, setDrawn] = useState<ReactNode>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(picture), 500);
    return () => clearTimeout(timer);
  }, [picture]);
  return drawn === picture;
}
