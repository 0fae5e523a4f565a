/*
 * Draws the card of a single setting in one of three forms: a label with a switch, with a tick, or
 * with a value and perhaps a chevron. The flags choose the form, and the switch goes before the
 * others. The card keeps no state: its owner passes in the position and changes it when told of a
 * toggle. Except for the switch, it takes no presses, so a row that can be pressed has to be
 * wrapped.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { SwitchArea } from '@/components/common/buttons/SwitchArea';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { Palette } from '@/constants/colors';
import { useThemeAwareObject, type Theme } from '@/theme';

interface TextChevronCardProps {
  fieldName: string;
  selectedOption?: string;
  /** Shows a tick in place of a value: whether this is the current choice. */
  selectRequired?: boolean;
  /**
   * Wins over `selectRequired` and `chevronRequired`, which are then ignored.
   */
  switchRequired?: boolean;
  /**
   * The position of the switch, or whether the tick is drawn. A card that shows a value ignores
   * it.
   */
  isEnabled?: boolean;
  /**
   * Is given no new position: the owner works it out from the stored value.
   */
  onValueChange?: () => void;
  /** The switch is greyed and stays as it is. */
  locked?: boolean;
  /**
   * Only draws the sign that something opens. It has no effect beside a tick.
   */
  chevronRequired?: boolean;
}

/** A setting's label with its value, its tick or its switch. */
export function TextChevronCard({
  fieldName,
  selectedOption = '',
  selectRequired = false,
  switchRequired = false,
  isEnabled = false,
  onValueChange,
  locked = false,
  chevronRequired = false,
}: TextChevronCardProps) {
  const styles = useThemeAwareObject(createStyles);
  const label = (
    <Text numberOfLines={2} style={styles.label}>
      {fieldName}
    </Text>
  );
  // The colour of the track when off is given twice, since iOS has a background of its own behind
  // the track. On the web the thumb of a switch that is on has a separate colour, too.
  if (switchRequired) {
    return (
      <SwitchArea
        label={fieldName}
        value={isEnabled}
        disabled={locked}
        onToggle={onValueChange}
        trackColor={{ true: styles.on.color, false: styles.off.color }}
        thumbColor={Palette.WHITE}
        {...(Platform.OS === 'web' && { activeThumbColor: Palette.WHITE })}
        ios_backgroundColor={styles.off.color}
        areaStyle={styles.card}
      >
        {label}
      </SwitchArea>
    );
  }
  return (
    <View style={styles.card}>
      {label}
      {!selectRequired && (
        <Text numberOfLines={2} style={styles.value}>
          {selectedOption}
        </Text>
      )}
      {selectRequired && isEnabled && <Icon name="check" size={20} color={styles.tick.color} />}
      {!selectRequired && chevronRequired && (
        <Icon name="chevron-thin-right" size={16} color={styles.chevron.color} />
      )}
    </View>
  );
}

/**
 * A least height, not a fixed one: a label may take two lines of 19, which with its margins can
 * make the row higher.
 */
const SETTING_ROW_HEIGHT = 46;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: SETTING_ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingHorizontal: 15,
      backgroundColor: colors.background.primary,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.stroke.divider,
    },
    label: {
      flexGrow: 1,
      flexShrink: 1,
      marginVertical: Spacing.xs,
      fontWeight: '300',
      fontSize: 16,
      lineHeight: 19,
    },
    // Where both are too long for one line, the label wraps first.
    value: {
      flexShrink: 0,
      maxWidth: '55%',
      marginVertical: Spacing.xs,
      color: colors.text.title,
      fontSize: 16,
      fontWeight: 'bold',
      textAlign: 'right',
    },
    tick: { color: colors.icon.dark },
    chevron: { color: colors.text.pressable },
    on: { color: colors.switch.trackOn },
    off: { color: colors.switch.trackOff },
  });
