/*
 * Draws the equipment step from its props alone: a searching view while there is no list, then a
 * card for each unit and a button to go on. It holds no state, so the screens that use it decide
 * where the list comes from and what continuing does.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { StringConstants } from '@/constants/strings';
import type { InstalledEquipment } from '@/routes/commissioning';
import { EquipmentListCard } from './EquipmentListCard';

/**
 * The list has three cases that must stay apart: undefined shows the search and no button, an
 * empty array shows the empty state with the button, and a filled one shows cards with the button.
 * Passing [] for "not known yet" would end the search view too early.
 */
interface EquipmentPageProps {
  /** Undefined while it is looked for. */
  equipment?: InstalledEquipment[];
  /**
   * Gets the very list that is shown, so the caller needn't look it up again.
   */
  onContinue: (equipment: InstalledEquipment[]) => void;
}

export function EquipmentPage({ equipment, onContinue }: EquipmentPageProps) {
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          Equipment
        </Text>
        {equipment ? (
          <>
            <Text>The following equipment is connected to this thermostat.</Text>
            {equipment.map((unit) => (
              <EquipmentListCard key={`${unit.model_number} ${unit.serial_number}`} {...unit} />
            ))}
            {equipment.length === 0 && <EmptyState text="None of it is known to this phone yet." />}
          </>
        ) : (
          <>
            <Text>The thermostat is now searching for the equipment connected to the thermostat.</Text>
            <ListLoadingView text="Searching..." />
          </>
        )}
      </ScrollView>
      {equipment && (
        <ScreenFoot>
          <ButtonCTA
            text={StringConstants.Alert.ButtonTitle.Continue}
            onPress={() => onContinue(equipment)}
          />
        </ScreenFoot>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { ...column, gap: Spacing.s, paddingHorizontal: 15, paddingVertical: Spacing.l },
  title: { fontSize: 22, fontWeight: 'bold' },
});
