import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { column, TOUCH_SIZE } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { getBrandHelpDetails, getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { launchers } from '@/platform/launchers';
import { useThemeAwareObject, type Theme } from '@/theme';
import { shownPhoneNumber } from '@/utils/phoneNumber';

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
    <View style={styles.contacts}>
      <Contact text={SupportCall} address={shownPhone} onPress={callNumber} />
      {/* Begins with the end of the sentence before it. */}
      <Contact text={SendEmail.replace(/^\. /, '')} address={email} onPress={openEmail} />
    </View>
  );
}

/** A sentence that can be pressed as a whole: the address alone is too small for a finger. */
function Contact({ text, address, onPress }: { text: string; address: string; onPress: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable accessibilityRole="link" onPress={onPress} style={styles.contact}>
      <Text>
        {text}
        <Text style={styles.link}>{address}</Text>.
      </Text>
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    contacts: { ...column, paddingHorizontal: 15 },
    contact: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
    link: { color: colors.text.pressable },
  });
