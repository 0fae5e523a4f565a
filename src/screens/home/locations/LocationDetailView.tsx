import { FlatList, StyleSheet } from 'react-native';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { launchers } from '@/platform/launchers';
import { destinationOf } from '@/screens/customers/detail/addresses';
import { launch } from '@/screens/customers/detail/contacts';
import { texts as customerTexts } from '@/screens/customers/detail/texts';
import type { LocationRecord, SystemRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { MapCard } from './MapCard';
import { texts } from './texts';

interface LocationDetailViewProps {
  locationDetails: LocationRecord;
  onClosePress: () => void;
  onNavigateToFaultPage: (system: SystemRecord) => void;
}

/** Where a location is, and its systems. */
export function LocationDetailView({
  locationDetails: location,
  onClosePress,
  onNavigateToFaultPage,
}: LocationDetailViewProps) {
  const styles = useThemeAwareObject(createStyles);
  const { address_1, address_2, city, state, zip_code, country } = location;
  const region = [state?.short_code, zip_code].filter(Boolean).join(' ');
  const town = [city, region].filter(Boolean).join(', ');

  return (
    <MapCard
      onClosePress={onClosePress}
      header={
        <>
          <Text accessibilityRole="header" style={styles.address}>
            {address_2 ? `${address_1}\n${address_2}` : address_1}
          </Text>
          {town !== '' && <Text style={styles.address}>{town}</Text>}
          {country?.name && <Text style={styles.address}>{country.name}</Text>}
          <TextButton
            text={customerTexts.location.directions}
            icon={<Icon name="navigation" size={18} color={styles.directions.color} />}
            onPress={() => launch(launchers.directions(destinationOf(location)))}
          />
        </>
      }
    >
      <FlatList
        data={location.systems ?? []}
        keyExtractor={({ id }) => id}
        renderItem={({ item: system }) => (
          <ListRow
            title={system.name}
            titleLines={2}
            leading={<StatusComponent status={system.status?.name} />}
            opens
            onPress={() => onNavigateToFaultPage(system)}
          />
        )}
        ListEmptyComponent={<Text style={styles.empty}>{texts.noSystems}</Text>}
      />
    </MapCard>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    address: { color: colors.text.dark, fontSize: 19, lineHeight: 26, fontWeight: '700' },
    directions: { color: colors.text.pressable },
    empty: { padding: Spacing.l },
  });
