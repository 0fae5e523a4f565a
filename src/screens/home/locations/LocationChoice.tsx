import { FlatList, StyleSheet } from 'react-native';
import { ListRow } from '@/components/common/lists/ListRow';
import { StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import type { LocationRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { MapCard } from './MapCard';
import { texts } from './texts';

interface LocationChoiceProps {
  locations: LocationRecord[];
  onClosePress: () => void;
  onChoose: (id: string) => void;
}

/** The locations of one spot, such as the flats of a house, which no map can draw apart. */
export function LocationChoice({ locations, onClosePress, onChoose }: LocationChoiceProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <MapCard
      onClosePress={onClosePress}
      header={
        <Text accessibilityRole="header" style={styles.title}>
          {texts.group(locations.length)}
        </Text>
      }
    >
      <FlatList
        data={locations}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, address_1, address_2, status, systems } }) => (
          <ListRow
            title={[address_1, address_2].filter(Boolean).join(', ')}
            subtitle={systems?.map(({ name }) => name).join(', ') || texts.noSystems}
            leading={<StatusComponent status={status.name} />}
            opens
            onPress={() => onChoose(id)}
          />
        )}
      />
    </MapCard>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    title: { color: colors.text.dark, fontSize: 19, lineHeight: 44, fontWeight: '700' },
  });
