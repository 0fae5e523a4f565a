import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';

const { Title, ButtonTitle } = StringConstants.Alert;

/** Asks before a record goes for good. */
export const confirmDeletion = (
  question: string,
  onDelete: () => void,
  title: string = Title.Warning,
): void =>
  feedback.alert(title, question, [
    { text: ButtonTitle.Delete, style: 'destructive', onPress: onDelete },
    { text: ButtonTitle.Cancel, style: 'cancel' },
  ]);
