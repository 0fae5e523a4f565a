import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { FittedText } from '@/components/common/FittedText';
import { Icon } from '@/components/common/Icon';
import { Radius, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { BottomSheet } from '@/components/common/sheets/BottomSheet';
import { useThemeAwareObject, type Theme } from '@/theme';

interface ChartChoiceProps<Value> {
  title: string;
  options: readonly { value: Value; name: string }[];
  selected: Value;
  /** What is chosen, as the button shows it. */
  text: string;
  onSelect: (value: Value) => void;
}

/** A framed button that shows what is chosen and opens the list of what else there is. */
export function ChartChoice<Value extends string | number>({
  title,
  options,
  selected,
  text,
  onSelect,
}: ChartChoiceProps<Value>) {
  const styles = useThemeAwareObject(createStyles);
  const [isOpen, setOpen] = useState(false);
  const isFixed = options.length === 0;
  return (
    <>
      <Touchable
        accessibilityRole="combobox"
        accessibilityLabel={title}
        accessibilityValue={{ text }}
        aria-expanded={isOpen}
        disabled={isFixed}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <FittedText style={styles.text}>{text}</FittedText>
        {!isFixed && <Icon name="chevron-down" size={20} color={styles.icon.color} />}
      </Touchable>
      <BottomSheet visible={isOpen} onClose={() => setOpen(false)} title={title}>
        <ScrollView>
          {options.map(({ value, name }) => (
            <ListRow
              key={value}
              title={name}
              selected={value === selected}
              onPress={() => {
                setOpen(false);
                onSelect(value);
              }}
            />
          ))}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: {
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.xs,
      paddingLeft: Spacing.m,
      paddingRight: Spacing.s,
      borderWidth: 1,
      borderRadius: Radius.control,
      borderColor: colors.stroke.primary,
      backgroundColor: colors.background.primary,
    },
    text: { flexShrink: 1, color: colors.text.dark, fontSize: 16 },
    icon: { color: colors.icon.secondary },
  });
