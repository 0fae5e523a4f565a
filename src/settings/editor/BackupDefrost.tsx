/*
 * Lets the user choose how backup heat works during defrost, in one list of modes and a second
 * list of temperatures. Both lists write the same setting, so one stored number stands for either
 * a mode or a temperature. The chosen mode is therefore kept beside the datamap, and the second
 * list appears once that mode is the one below a temperature.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Equipment } from '@/datamap/accessors';
import type { SettingScreenProps } from '@/routes/settings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { useProfileEditing } from '../editing';
import { settingItem } from '../sections';
import { OptionRow } from './OptionsList';

const { BackupDefrostHeat } = Equipment.Outdoor;
const { BELOW_TEMPERATURE, belowTemperatureOptions, modes } = BackupDefrostHeat;

/**
 * A stored temperature ticks the row of its mode; any other value is itself the mode. With nothing
 * stored, no mode is ticked.
 */
const modeOf = (value?: number) =>
  value !== undefined && belowTemperatureOptions.includes(value) ? BELOW_TEMPERATURE : value;

/** Backup heat while the outdoor unit defrosts. Below a temperature, nothing is written until one is chosen. */
export function BackupDefrost({ navigation, route }: SettingScreenProps) {
  const styles = useThemeAwareObject(createStyles);
  const { datamap, apply } = useProfileEditing();
  const current = BackupDefrostHeat.get(datamap);
  // Read from the profile only on the first drawing. It can't be derived each time, because a
  // press on the mode below a temperature leaves the stored value as it was.
  const [mode, setMode] = useState(() => modeOf(current));
  // Works on the datamap that `apply` hands over, not on the one last drawn.
  const write = (value: number) => apply((now) => BackupDefrostHeat.set(now, value));
  return (
    <View style={styles.screen}>
      <NewNavBar Title={settingItem(route.params.setting)?.displayTitle} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.column}>
        {modes.map((option) => (
          <OptionRow
            key={option}
            text={BackupDefrostHeat.format(datamap, option)}
            isCurrent={option === mode}
            onPress={() => {
              // The tick moves even when nothing is written. Whoever leaves before choosing a
              // temperature keeps the old setting.
              setMode(option);
              if (option !== BELOW_TEMPERATURE) write(option);
            }}
          />
        ))}
        {mode === BELOW_TEMPERATURE && (
          <View style={styles.temperatures}>
            {belowTemperatureOptions.map((option) => (
              <OptionRow
                key={option}
                text={BackupDefrostHeat.format(datamap, option)}
                isCurrent={option === current}
                onPress={() => write(option)}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    column: { ...column, paddingBottom: Spacing.xl },
    temperatures: { marginTop: Spacing.l },
  });
