import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { customerInviter } from '@/api/services/inviter';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { Spacing } from '@/components/common/layout';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { Text } from '@/components/common/Text';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { areEmailAddresses } from '@/utils/emailAddress';

interface InviteCustomersProps {
  /** Called once the cloud has sent the invitation. */
  closeWindow: () => void;
  /** Takes several addresses with commas between them. */
  allowMultiple?: boolean;
  onEdit?: (text: string) => void;
}

const { Customers, Errors, TextInputPlaceholders, Toast } = StringConstants;

/** Invites a homeowner by the e-mail address of the homeowner's own app. */
export function InviteCustomers({ closeWindow, allowMultiple = false, onEdit }: InviteCustomersProps) {
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');
  const { isBusy, run } = useOneAtATime();
  const [invite] = useState(customerInviter);
  const isShown = useIsShown();

  const send = async () => {
    if (!areEmailAddresses(email, allowMultiple)) return setError(Errors.EnterValidEmailAddress);
    setError('');
    try {
      if (!(await invite(email.trim()))) return;
      showToast(Toast.CustomerInvited, 1000);
      if (isShown.current) closeWindow();
    } catch (failure) {
      if (isShown.current) setError(failureMessage(failure, ''));
      else showToast(failureMessage(failure, Toast.SendInvitationFailed));
    }
  };

  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.form}>
        <Text>{allowMultiple ? Customers.InviteMultipleEmails : Customers.InviteSingleEmail}</Text>
        <TextField
          placeholder={TextInputPlaceholders.EnterEmail}
          value={email}
          onChangeText={(text) => {
            setEmail(text);
            onEdit?.(text);
          }}
          error={error}
          autoFocus
          autoComplete="off"
          keyboardType="email-address"
          multiline={allowMultiple}
          numberOfLines={allowMultiple ? 4 : 1}
        />
        <ButtonCTA text={Customers.InviteButton.Text} onPress={() => void run(send)} />
      </FormScrollView>
      <LoadingComponent spinner={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: Spacing.l },
});
