/*
 * Lays out one unit of equipment as a card of three texts, name, model and serial number, in
 * colours taken from the current theme.
 */
import { StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import type { InstalledEquipment } from '@/routes/commissioning';
import { useThemeAwareObject, type Theme } from '@/theme';

type EquipmentListCardProps = Pick<InstalledEquipment, 'name' | 'model_number' | 'serial_number'>;

export function EquipmentListCard({ name, model_number, serial_number }: EquipmentListCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.card}>
      <Text>{name}</Text>
      <Text style={styles.model}>{model_number}</Text>
      <Text style={styles.serial}>{serial_number}</Text>
    </View>
  );
}

/**
 * Stands outside the component so that useThemeAwareObject gets the same function on each render;
 * the theme comes in as its argument, which lets the divider and the serial number follow it.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      ...column,
      gap: Spacing.xs,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    model: { fontSize: 18, fontWeight: 'bold' },
    serial: { color: colors.text.secondary, fontSize: 15 },
  });
