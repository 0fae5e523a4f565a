/*
 * Draws the invitation to add a first thermostat, with a description, a picture and a help link.
 * The card holds no state: presses go straight to the callbacks of its parent. Its add button is a
 * component of its own, because the job's screen also shows it beside the heading once there are
 * thermostats.
 */
import { StyleSheet, View } from 'react-native';
import { LinkWithIcon } from '@/components/common/buttons/LinkWithIcon';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { column, Radius, Spacing } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';

const { AddThermostat, Description, DontHaveBox } = StringConstants.TesmorInstaller.JobTask;

interface AddJobThermostatCardProps {
  /**
   * Called from the button at the top of the card.
   */
  onAdd: () => void;
  /**
   * Called from the link below the picture, for an installer who can't follow the description.
   */
  onHelp: () => void;
}

/** Stands in place of the thermostats while the job has none. */
export function AddJobThermostatCard({ onAdd, onHelp }: AddJobThermostatCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.add}>
        <AddThermostatButton onPress={onAdd} />
      </View>
      <Text>{Description}</Text>
      <SvgIcon
        Image={Images.SVGs.TesmorInstaller.AddJobTasks.AddThermostatBarcodeScan}
        style={styles.picture}
      />
      <LinkWithIcon actionText={DontHaveBox} onPress={onHelp} />
    </View>
  );
}

export function AddThermostatButton({ onPress }: { onPress: () => void }) {
  // Needed for the icon's colour alone: Icon takes a colour as a property, so it is read out of
  // the style entry.
  const styles = useThemeAwareObject(createStyles);
  return (
    <TextButton
      text={AddThermostat}
      icon={<Icon name="plus" size={22} color={styles.icon.color} />}
      onPress={onPress}
    />
  );
}

/**
 * Built from the theme, so both components ask for it through useThemeAwareObject instead of
 * sharing one fixed sheet.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      ...column,
      gap: Spacing.m,
      padding: Spacing.l,
      borderWidth: 1,
      borderColor: colors.stroke.divider,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
    },
    add: { alignSelf: 'flex-end' },
    icon: { color: colors.text.pressable },
    picture: { width: '100%', aspectRatio: 5 / 3 },
  });
