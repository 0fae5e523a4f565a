import { ScrollView, StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { ThermostatRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';

const { ActionSheetOptionsTitle, AddThermostat, Thermostats } = StringConstants;

/** What a thermostat's label says. */
export function ThermostatInfo({
  thermostat,
  onClose,
}: {
  thermostat: ThermostatRecord;
  onClose: () => void;
}) {
  const styles = useThemeAwareObject(createStyles);
  const entries = [
    [Thermostats.Model, thermostat.thermostat_model?.name],
    [Thermostats.ThermostatId, thermostat.certificate_id],
    [Thermostats.SerialNo, thermostat.serial_number],
  ];
  return (
    <ModalComponent
      visibility
      title={ActionSheetOptionsTitle.ThermostatInfo}
      backAction={onClose}
      nextAction={onClose}
      nextActionText={AddThermostat.Close}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {entries.map(([caption, value]) => (
          <View key={caption} style={styles.entry}>
            <Text style={styles.caption}>{caption}</Text>
            <Text selectable style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </ScrollView>
    </ModalComponent>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { ...column, paddingHorizontal: 15 },
    entry: {
      gap: Spacing.xs,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    caption: { color: colors.text.secondary, fontSize: 15 },
    value: { color: colors.text.dark },
  });
