import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderComponent } from '@/components/common/headers/HeaderComponent';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useNewest } from '@/components/common/reading/useNewest';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { type MapCamera, MapView } from '@/platform/maps';
import { useNetworkState } from '@/platform/network';
import { InviteCustomerModal } from '@/screens/customers/forms/InviteCustomerModal';
import type { LocationRecord } from '@/store/records';
import { useSystemOpening } from '../useSystemOpening';
import { LocationChoice } from './LocationChoice';
import { LocationDetailView } from './LocationDetailView';
import { LocationFeed, type LocationNews } from './LocationFeed';
import { LocationMarker } from './LocationMarker';
import type { LocationProps } from './routes';
import { worstOf } from './statuses';
import { texts } from './texts';
import { regionApart, useGroups } from './useGroups';

const initialRegion = {
  latitude: 29.774961,
  longitude: -95.35569,
  latitudeDelta: 2.506394001106081,
  longitudeDelta: 2.059936188161373,
};

const none: LocationRecord[] = [];

/** The organisation's locations on a map, each in the colour of its status. */
export function LocationScreen({ navigation }: LocationProps) {
  const { locations, isReading, failure, isOffline, read } = useLocations();
  const { groups, onMove } = useGroups(locations ?? none, initialRegion);
  const camera = useRef<MapCamera>(null);
  const [openIds, setOpenIds] = useState<readonly string[]>([]);
  const [isInviting, setInviting] = useState(false);
  const { isOpening, openSystem } = useSystemOpening(navigation);

  const close = useCallback(() => setOpenIds([]), []);
  useFocusEffect(useCallback(() => close, [close]));
  const open = useMemo(
    () => (openIds.length > 0 ? (locations ?? none).filter(({ id }) => openIds.includes(id)) : none),
    [locations, openIds],
  );
  useBackAction(open.length > 0 ? close : undefined);

  const newestGroups = useNewest(groups);
  const openGroup = useCallback(
    (id: string) => {
      const group = newestGroups.current.find(({ at }) => at.location.id === id);
      const region = group && regionApart(group);
      if (region) camera.current?.moveTo(region);
      else if (group) setOpenIds(group.items.map(({ location }) => location.id));
    },
    [newestGroups],
  );

  const [location] = open;
  return (
    <View style={styles.screen}>
      <HeaderComponent
        title={texts.title}
        navigation={navigation}
        searchAction={() => undefined}
        addAction={() => setInviting(true)}
      />
      {failure !== undefined && (
        <FailureNotice
          reason={isOffline ? StringConstants.Errors.InternetError : failureMessage(failure)}
          onRefresh={read}
        />
      )}
      <View style={styles.screen}>
        <MapView ref={camera} initialRegion={initialRegion} onMove={onMove} style={styles.screen}>
          {groups.map(({ at, items }) => (
            <LocationMarker
              key={at.location.id}
              id={at.location.id}
              latitude={at.location.latitude ?? 0}
              longitude={at.location.longitude ?? 0}
              label={items.length > 1 ? texts.group(items.length) : at.location.address_1}
              status={worstOf(items.map((item) => item.location.status.name))}
              count={items.length}
              onPress={openGroup}
            />
          ))}
        </MapView>
        {open.length > 1 && (
          <LocationChoice locations={open} onClosePress={close} onChoose={(id) => setOpenIds([id])} />
        )}
        {open.length === 1 && location && (
          <LocationDetailView
            locationDetails={location}
            onClosePress={close}
            onNavigateToFaultPage={({ id }) =>
              openSystem({ customer_id: location.customer_id, system_id: id })
            }
          />
        )}
        <LoadingComponent spinner={isOpening || (isReading && !locations)} />
      </View>
      <InviteCustomerModal visible={isInviting} onClose={() => setInviting(false)} />
    </View>
  );
}

/** The locations, current while the screen has the focus. */
function useLocations() {
  const [news, setNews] = useState<LocationNews>({ isReading: false });
  const [feed] = useState(() => new LocationFeed(setNews));
  useDrawnFocusEffect(
    useCallback(() => {
      void feed.open();
      return () => feed.close();
    }, [feed]),
  );
  const read = useCallback(() => void feed.read(), [feed]);

  const { isConnected } = useNetworkState();
  const hasFailed = useNewest(news.failure !== undefined);
  useEffect(() => {
    if (isConnected && hasFailed.current) read();
  }, [isConnected, hasFailed, read]);
  return { ...news, isOffline: isConnected === false, read };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
