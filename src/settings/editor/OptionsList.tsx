import Entypo from '@expo/vector-icons/Entypo';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { READABLE_WIDTH, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { Touchable } from '@/components/common/Touchable';
import { wp } from '@/constants/sizes';
import type { Datamap } from '@/datamap';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingValue } from '../items';

interface OptionRowProps {
  text: string;
  description?: string;
  isCurrent: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function OptionRow({ text, description, isCurrent, disabled = false, onPress }: OptionRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityState={{ disabled, checked: isCurrent }}
      style={styles.option}
    >
      <View style={styles.texts}>
        <Text style={[styles.text, disabled && styles.disabled]}>{text}</Text>
        {description && <Text style={[styles.description, disabled && styles.disabled]}>{description}</Text>}
      </View>
      {isCurrent && <Entypo name="check" size={20} color={styles.tick.color} />}
    </Touchable>
  );
}

interface OptionsListProps {
  value: SettingValue;
  datamap: Datamap;
  onChoose: (option: unknown) => void;
  /** Stand above and below the options and scroll with them. */
  header?: ReactElement | null;
  footer?: ReactElement | null;
}

/** The choices of one value, with a tick on the current one. */
export function OptionsList({ value: { setting }, datamap, onChoose, header, footer }: OptionsListProps) {
  const styles = useThemeAwareObject(createStyles);
  const current = setting.get(datamap);
  // A stored value may lie beside its option and still read the same.
  const currentText = current === undefined ? undefined : setting.format(datamap, current);
  return (
    <FlatList
      data={setting.options(datamap)}
      extraData={datamap}
      keyExtractor={String}
      renderItem={({ item: option }) => {
        const text = setting.format(datamap, option);
        return (
          <OptionRow
            text={text}
            description={setting.description?.(datamap, option)}
            isCurrent={text === currentText}
            disabled={setting.disabled?.(datamap, option)}
            onPress={() => onChoose(option)}
          />
        );
      }}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    list: { flex: 1, backgroundColor: colors.background.screen },
    content: { width: '100%', maxWidth: READABLE_WIDTH, alignSelf: 'center', paddingBottom: Spacing.xl },
    option: {
      minHeight: Math.max(wp(50), TOUCH_SIZE),
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: wp(20),
      paddingVertical: Spacing.s,
      backgroundColor: colors.background.primary,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.stroke.divider,
    },
    texts: { flex: 1 },
    text: { fontSize: wp(16) },
    description: { color: colors.text.secondary, fontSize: wp(15) },
    disabled: { color: colors.disabled.text },
    tick: { color: colors.icon.dark },
  });
