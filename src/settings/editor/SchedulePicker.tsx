/*
 * Shows a set of time wheels for each value of one setting, such as the start and the stop of a
 * span. The times come from the flow's profile, and each turn of a wheel is written back there at
 * once, so there is no step for saving.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { wp } from '@/constants/sizes';
import { MINUTES_PER_SLOT, Thermostat } from '@/datamap/accessors';
import type { SettingScreenProps } from '@/routes/settings';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { PlainTime } from '@/utils/math';
import { useProfileEditing } from '../editing';
import { settingItem } from '../sections';
import { TimeWheels } from './TimeWheels';

/** Edits a span of the day. Start and stop are independent: a span may pass midnight. */
export function SchedulePicker({ navigation, route }: SettingScreenProps) {
  const styles = useThemeAwareObject(createStyles);
  // The wheels report a change as a function from the old time to the new one. It is run inside
  // `apply` on the time stored at that moment, so quick turns of two wheels don't undo each other.
  const { datamap, apply } = useProfileEditing();
  const item = settingItem(route.params.setting);
  // The route carries only a key, which may find no item. The hooks stand above this line because
  // they must run on every drawing.
  if (!item) return null;
  return (
    <View style={styles.screen}>
      <NewNavBar Title={item.displayTitle} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.column}>
        {item.values.map(({ title, setting }) => (
          <View key={title}>
            <Text style={styles.label}>{title}</Text>
            <TimeWheels
              label={title}
              time={setting.get(datamap) as PlainTime}
              onChange={(change) => apply((now) => setting.set(now, change(setting.get(now) as PlainTime)))}
              is24Hours={Thermostat.HourCycle.get(datamap) === true}
              minuteStep={MINUTES_PER_SLOT}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    column,
    label: { fontSize: 16, paddingHorizontal: wp(15), paddingVertical: wp(10) },
  });
