import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { stayAtSheets } from '@/platform/openSheets';

const texts = {
  question: 'Leave without saving?',
  loss: 'What you have entered will be lost.',
  leave: 'Leave',
};

/** For the back key, which is pressed by mistake more easily than "Cancel": it throws nothing away unasked. */
export function askBeforeLoss(hasEntries: boolean, leave: () => void, loss = texts.loss): void {
  if (!hasEntries) return leave();
  feedback.alert(texts.question, loss, [
    { text: StringConstants.Alert.ButtonTitle.Cancel, style: 'cancel', onPress: stayAtSheets },
    { text: texts.leave, style: 'destructive', onPress: leave },
  ]);
}
