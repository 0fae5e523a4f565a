import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';

const { Title, Message, ButtonTitle } = StringConstants.Alert;

/** Asks before a customer or a location goes with all its equipment. */
export const confirmDeletion = (onDelete: () => void): void =>
  feedback.alert(Title.Warning, Message.DeleteCustomerOrLocation, [
    { text: ButtonTitle.Delete, style: 'destructive', onPress: onDelete },
    { text: ButtonTitle.Cancel, style: 'cancel' },
  ]);
