import { memo } from 'react';
import { MapMarker } from '@/platform/maps';
import { useTheme, type Theme } from '@/theme';
import { CustomMapMarker, GroupMarker, badgeAnchor, pinAnchor } from './CustomMapMarker';

interface LocationMarkerProps {
  /** Of the location that the marker stands on. */
  id: string;
  latitude: number;
  longitude: number;
  /** What the marker stands for, in words. */
  label: string;
  status: string;
  /** How many locations it stands for. */
  count: number;
  onPress: (id: string) => void;
}

const colorOf = ({ colors }: Theme, status: string): string =>
  new Map<string, string>(Object.entries(colors.status)).get(status) ?? colors.status.no_access;

/** Only those whose look changes are drawn again when the locations change. */
export const LocationMarker = memo(function LocationMarker({
  id,
  latitude,
  longitude,
  label,
  status,
  count,
  onPress,
}: LocationMarkerProps) {
  const color = colorOf(useTheme().theme, status);
  return (
    <MapMarker
      latitude={latitude}
      longitude={longitude}
      label={label}
      anchor={count > 1 ? badgeAnchor : pinAnchor}
      onPress={() => onPress(id)}
    >
      {count > 1 ? <GroupMarker color={color} count={count} /> : <CustomMapMarker color={color} />}
    </MapMarker>
  );
});
