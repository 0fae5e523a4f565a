import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { CardRow } from '@/components/common/lists/CardRow';
import { ListRow } from '@/components/common/lists/ListRow';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { launchers } from '@/platform/launchers';
import type { LocationRecord, SystemRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { addressLines, addressTitle, destinationOf } from './addresses';
import { launch } from './contacts';
import { texts } from './texts';

interface LocationCardProps {
  location: LocationRecord;
  onOpenSystem: (system: SystemRecord) => void;
  onDelete: (locationId: string) => void;
  onEdit: (location: LocationRecord) => void;
}

const { DeleteCustomerOrLocation } = StringConstants.Alert.Message;

/** One home of a customer with the systems in it. A home that was sold can only be looked at. */
export const LocationCard = memo(function LocationCard({
  location,
  onOpenSystem,
  onDelete,
  onEdit,
}: LocationCardProps) {
  const styles = useThemeAwareObject(createStyles);
  const showOptions = useOptionSheet();
  const [street, town] = addressLines(location);

  const openOptions = () =>
    showOptions(
      [
        {
          text: texts.location.directions,
          onPress: () => launch(launchers.directions(destinationOf(location))),
        },
        { text: texts.location.edit, onPress: () => onEdit(location) },
        {
          text: texts.location.delete,
          onPress: () => confirmDeletion(DeleteCustomerOrLocation, () => onDelete(location.id)),
          destructive: true,
        },
      ],
      addressTitle(location),
    );

  return (
    <Card style={styles.card}>
      <CardRow>
        <View style={styles.address}>
          <Text style={styles.street}>{street}</Text>
          <Text>{town}</Text>
        </View>
        {!location.home_sold && <OptionsButton of={location.address_1} onPress={openOptions} />}
      </CardRow>
      {location.systems?.map((system) => (
        <ListRow
          key={system.id}
          title={system.name}
          titleLines={2}
          status={system.status.name}
          opens
          onPress={() => onOpenSystem(system)}
        />
      ))}
    </Card>
  );
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: Spacing.l },
    address: { flex: 1 },
    street: { color: colors.text.dark, fontWeight: '500' },
  });
