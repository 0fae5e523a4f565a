import type { ImageSourcePropType } from 'react-native';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { launchers } from '@/platform/launchers';
import type { CustomerRecord } from '@/store/records';
import { showToast } from '@/utils/common';
import { shownPhoneNumber } from '@/utils/phoneNumber';
import { texts } from './texts';

/** A way to reach a customer. */
interface Contact {
  /** What it does, with the number or address. */
  text: string;
  /** The number or address alone. */
  value: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/** A tablet may have no app that makes calls. */
export const launch = (opening: Promise<void>): Promise<void> =>
  opening.catch(() => showToast(StringConstants.Errors.GenericError));

export function contactsOf({ phone_number, email }: Pick<CustomerRecord, 'phone_number' | 'email'>) {
  const contacts: Contact[] = [];
  const add = (action: string, value: string, picture: ImageSourcePropType, open: () => Promise<void>) =>
    contacts.push({ text: `${action} ${value}`, value, picture, onPress: () => launch(open()) });
  if (phone_number) {
    const shown = shownPhoneNumber(phone_number);
    add(texts.call, shown, Images.phone, () => launchers.call(phone_number));
    add(texts.sendText, shown, Images.text, () => launchers.text(phone_number));
  }
  if (email) add(texts.sendEmail, email, Images.email, () => launchers.mail(email));
  return contacts;
}
