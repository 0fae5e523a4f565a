import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { Text } from '@/components/common/Text';
import type { CustomerRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { breakableAddress } from '@/utils/text';
import { contactsOf } from './contacts';

type ContactRowsProps = Pick<CustomerRecord, 'phone_number' | 'email'>;

/** A press reaches the customer by phone, text message or mail. */
export const ContactRows = memo(function ContactRows(customer: ContactRowsProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Card style={styles.card}>
      {contactsOf(customer).map(({ text, value, picture, onPress }) => (
        <Touchable key={text} accessibilityLabel={text} onPress={onPress} style={styles.row}>
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text style={styles.value}>{breakableAddress(value)}</Text>
        </Touchable>
      ))}
    </Card>
  );
});

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { marginTop: Spacing.l },
    row: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.l,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    picture: { width: 32, height: 32 },
    value: { flex: 1, minWidth: 0, color: colors.text.pressable },
  });
