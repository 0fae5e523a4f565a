import { StyleSheet, View } from 'react-native';
import { ROW_HEIGHT, Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { shownPhoneNumber } from '@/utils/phoneNumber';
import { breakableAddress } from '@/utils/text';
import type { Profile } from './useAccount';

const { FirstName, LastName, PhoneNumber, PersonalInformation: title } = StringConstants.Profile;

export function PersonalInformation({ profile }: { profile: Profile }) {
  return (
    <>
      <SectionHeader title={title} />
      <Card>
        <ProfileTextView text={profile.first_name} placeholder={FirstName} />
        <ProfileTextView text={profile.last_name} placeholder={LastName} />
        <ProfileTextView text={breakableAddress(profile.email ?? '')} />
        <ProfileTextView text={shownPhoneNumber(profile.phone_number ?? '')} placeholder={PhoneNumber} />
      </Card>
    </>
  );
}

/** One line that is only read; what is missing is named instead. */
function ProfileTextView({ text, placeholder }: { text?: string | null; placeholder?: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.line}>
      <Text style={text ? styles.text : styles.placeholder}>{text || placeholder}</Text>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    line: {
      minHeight: ROW_HEIGHT,
      justifyContent: 'center',
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    text: { color: colors.text.dark },
    placeholder: { color: colors.text.secondary },
  });
