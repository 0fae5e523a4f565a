import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../position/types';

/** A part of the map: its centre, and how many degrees it spans. */
export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapCamera {
  /** Moves until the region fills the map. */
  moveTo(region: MapRegion): void;
}

export interface MapViewProps {
  initialRegion: MapRegion;
  /** Called with what the map shows, while it moves and when it has come to rest. */
  onMove: (region: MapRegion) => void;
  /** Markers. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapCamera>;
}

export interface MapMarkerProps extends Position {
  /** What screen readers say. */
  label: string;
  onPress: () => void;
  /** The point of the picture that stands on the position, as parts of its width and height. */
  anchor: { x: number; y: number };
  /** The picture. */
  children: ReactNode;
}
