import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import { AppStore } from '@/store';
import type { SelectedSystem } from '@/store/system';
import { useThemeAwareObject, type Theme } from '@/theme';
import { isOffline } from '../offline';
import { WizardStep } from './WizardStep';

const THERMOSTAT_NAME = 'Tovrel Axo+ Smart Thermostat';

/** What a report covers: the devices that can be reached. */
export const reportedDevices = ({ thermostats, equipments }: SelectedSystem) => [
  ...(thermostats ?? [])
    .filter((thermostat) => !isOffline(thermostat))
    .map(({ id, model, serial_number }) => ({
      id,
      name: THERMOSTAT_NAME,
      model_number: model,
      serial_number,
    })),
  ...(equipments ?? []).filter((equipment) => !isOffline(equipment)),
];

/** The third step of a report: what it is about. */
export function EquipmentInformation({ navigation, route }: CustomerScreenProps<'EquipmentInformation'>) {
  const styles = useThemeAwareObject(createStyles);
  const [system] = useState(() => AppStore.getState().system.data ?? {});
  return (
    <WizardStep
      title={StringConstants.Reports.Step3}
      onBack={navigation.goBack}
      onNext={() => navigation.navigate(Routes.Report.Notes, route.params)}
    >
      <FlatList
        data={reportedDevices(system)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text style={styles.detail}>{item.name || '--'}</Text>
            <Text style={styles.model}>{item.model_number || '--'}</Text>
            <Text style={styles.detail}>{item.serial_number || '--'}</Text>
          </View>
        )}
      />
    </WizardStep>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      ...column,
      gap: 2,
      paddingHorizontal: 15,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    model: { color: colors.text.dark, fontWeight: '500' },
    detail: { color: colors.text.secondary, fontSize: 15 },
  });
