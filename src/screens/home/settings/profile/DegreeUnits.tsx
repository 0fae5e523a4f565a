import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Radius, ROW_HEIGHT, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';

const units = [
  { unit: 'fahrenheit', symbol: '°F' },
  { unit: 'celsius', symbol: '°C' },
];

interface DegreeUnitsProps {
  chosen?: string | null;
  onChoose: (unit: string) => void;
}

/** The unit in which the app shows temperatures. */
export function DegreeUnits({ chosen, onChoose }: DegreeUnitsProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{StringConstants.Preference.DegreeTitle}</Text>
      <View accessibilityRole="radiogroup" style={styles.units}>
        {units.map(({ unit, symbol }) => (
          <Touchable
            key={unit}
            accessibilityRole="radio"
            aria-checked={unit === chosen}
            onPress={() => onChoose(unit)}
            style={[styles.unit, unit === chosen && styles.chosen]}
          >
            <Text style={unit === chosen && styles.chosenText}>{symbol}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
    },
    label: { flex: 1 },
    units: {
      flexDirection: 'row',
      padding: 2,
      borderRadius: Radius.control,
      backgroundColor: colors.stroke.divider,
    },
    unit: {
      minWidth: 64,
      minHeight: TOUCH_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: Radius.control - 2,
    },
    chosen: { backgroundColor: colors.background.primary },
    chosenText: { fontWeight: 'bold' },
  });
