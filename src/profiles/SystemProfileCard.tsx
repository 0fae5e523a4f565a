import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getEquipmentNames } from '@/utils/records';
import type { SystemProfile } from './offline/tables';

interface ShownProfile extends Pick<SystemProfile, 'name' | 'description'> {
  equipment_models: Parameters<typeof getEquipmentNames>[0];
}

interface SystemProfileCardProps<Profile extends ShownProfile> {
  profile: Profile;
  /** Heads the card in place of the profile's own equipment. */
  equipment?: string;
  /** Makes the whole card a way onward. */
  onPress?: (profile: Profile) => void;
  /** Puts a button for the profile's actions at the end instead. */
  onPressIcon?: (profile: Profile) => void;
}

/** One system profile: the equipment it works with, its name and its description. */
function Card<Profile extends ShownProfile>({
  profile,
  equipment = getEquipmentNames(profile.equipment_models),
  onPress,
  onPressIcon,
}: SystemProfileCardProps<Profile>) {
  const styles = useThemeAwareObject(createStyles);
  const { name, description } = profile;
  const content = (
    <>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.equipment}>
          {equipment || StringConstants.Tools.SetupThermostat.SystemProfile.ProfileFromEquipment}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {Boolean(description) && (
          <Text numberOfLines={1} style={styles.equipment}>
            {description}
          </Text>
        )}
      </View>
      {onPressIcon ? (
        <OptionsButton of={name} onPress={() => onPressIcon(profile)} color={styles.icon.color} />
      ) : (
        <Icon name="chevron-thin-right" size={22} color={styles.icon.color} />
      )}
    </>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Touchable onPress={() => onPress(profile)} style={styles.card}>
      {content}
    </Touchable>
  );
}

export const SystemProfileCard = memo(Card) as typeof Card;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: 84,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    texts: { flex: 1, minWidth: 0, gap: 2 },
    equipment: { color: colors.text.secondary, fontSize: 15 },
    name: { fontSize: 17, fontWeight: '500' },
    icon: { color: colors.icon.primary },
  });
