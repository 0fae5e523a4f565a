import { StyleSheet } from 'react-native';
import { column } from '@/components/common/layout';
import { shownPhoneNumber } from '@/components/common/phoneNumber';
import { Text } from '@/components/common/Text';
import { getBrandHelpDetails, getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { launchers } from '@/platform/launchers';
import { useThemeAwareObject, type Theme } from '@/theme';

const { SupportCall, SendEmail } = StringConstants.Help.Footer;

/** The support desk of the app's brand. A phone that cannot call or write shows the number and the address still. */
export function SupportContacts() {
  const styles = useThemeAwareObject(createStyles);
  const { phone = '', email = '' } = getBrandHelpDetails(getBrandName()) ?? {};
  // On one line, however the paragraph breaks.
  const shownPhone = shownPhoneNumber(phone).replaceAll(' ', '\u00a0');
  const callNumber = () => launchers.call(phone).catch(() => undefined);
  const openEmail = () => launchers.mail(email).catch(() => undefined);
  return (
    <Text style={styles.paragraph}>
      {SupportCall}
      <Text accessibilityRole="link" onPress={callNumber} style={styles.link}>
        {shownPhone}
      </Text>
      {SendEmail}
      <Text accessibilityRole="link" onPress={openEmail} style={styles.link}>
        {email}
      </Text>
      .
    </Text>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    // The lines stand far enough apart for a finger to meet the link that it means.
    paragraph: { ...column, paddingHorizontal: 15, lineHeight: 32 },
    link: { color: colors.text.pressable },
  });
