/*
 * Builds the screens on which the values of one settings row are picked from wheels. wheelPicker
 * makes a component for a layout; that component finds the row by the id in its route and draws a
 * ValueWheel for each of its values. A ValueWheel turns options into texts for the Wheel and turns
 * the index it reports back into an option, which is written through the shared editing.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { wp } from '@/constants/sizes';
import type { Setting } from '@/datamap/accessors';
import type { SettingScreenProps } from '@/routes/settings';
import { useProfileEditing, type SettingsEditing } from '../editing';
import { resolve, valuesOf } from '../items';
import { settingItem } from '../sections';
import { TextChevronCard } from '../TextChevronCard';
import { Wheel } from './Wheel';

interface ValueWheelProps {
  label: string;
  setting: Setting<unknown>;
  editing: SettingsEditing;
}

/**
 * Options and texts run in parallel, so an index in one is valid in the other. The current value
 * is found by its formatted text, not by identity; if no option reads the same, the result is -1
 * and the wheel stands at its first row with none chosen. Wheel also uses the texts as keys, so
 * they must differ from each other.
 */
function ValueWheel({ label, setting, editing: { datamap, apply } }: ValueWheelProps) {
  const options = setting.options(datamap);
  const texts = options.map((option) => setting.format(datamap, option));
  return (
    <Wheel
      label={label}
      items={texts}
      selected={texts.indexOf(setting.format(datamap, setting.get(datamap)))}
      onSelect={(index) => apply((now) => setting.set(now, options[index]))}
    />
  );
}

/** The values of a row on wheels: each under its own title, or all side by side. */
const wheelPicker = (layout: 'stacked' | 'beside') =>
  function WheelPicker({ navigation, route }: SettingScreenProps) {
    const editing = useProfileEditing();
    // The param is the id that openEditor sent. An unknown id draws nothing, and the check comes
    // after the hook so that the order of hooks stays the same.
    const item = settingItem(route.params.setting);
    if (!item) return null;
    const { datamap, apply } = editing;
    // A row may have a switch below its wheels. Its new state is worked out from the datamap
    // passed to the change, not from the value the control reports.
    const { enabling } = item;
    const values = valuesOf(item, datamap);
    // Beside each other, wheels share the width and have a dash between them instead of titles.
    // Stacked ones show titles only if there are several. In both layouts the title still names
    // the wheel for screen readers.
    const isBeside = layout === 'beside';
    return (
      <View style={styles.screen}>
        <NewNavBar Title={item.displayTitle} navigation={navigation} />
        <ScrollView contentContainerStyle={styles.column}>
          <Text style={styles.text}>{resolve(item.header, datamap)}</Text>
          <View style={isBeside && styles.beside}>
            {values.map(({ title, setting }, index) => (
              <Fragment key={title}>
                {!isBeside && values.length > 1 && <Text style={styles.text}>{title}</Text>}
                {isBeside && index > 0 && <Text>—</Text>}
                <View style={isBeside && styles.wheel}>
                  <ValueWheel label={title} setting={setting} editing={editing} />
                </View>
              </Fragment>
            ))}
          </View>
          {enabling && (
            <TextChevronCard
              fieldName={enabling.label}
              switchRequired
              isEnabled={enabling.switch.get(datamap)}
              onValueChange={() => apply((now) => enabling.switch.set(now, !enabling.switch.get(now)))}
            />
          )}
          <Text style={styles.text}>{resolve(item.footer, datamap)}</Text>
        </ScrollView>
      </View>
    );
  };

/**
 * Made once when the module loads: a component created during a render would be a new type each
 * time and lose its state.
 */
export const ScrollablePicker = wheelPicker('beside');
export const VerticalScrollablePicker = wheelPicker('stacked');
export const MultiStagePicker = wheelPicker('stacked');

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { ...column, paddingBottom: Spacing.xl },
  beside: { flexDirection: 'row', alignItems: 'center' },
  wheel: { flex: 1 },
  text: { fontSize: 16, paddingHorizontal: wp(15), paddingVertical: wp(10) },
});
