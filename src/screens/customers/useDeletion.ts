import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import { useNewest } from '@/components/common/reading/useNewest';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';

const { ButtonTitle, Title } = StringConstants.Alert;

/**
 * Leaves what shows a record once that is gone. The user is told first, in the tab that shows it: what was typed stays on the
 * screen until then. Set the returned value while the user deletes the record here, who then needs no telling.
 */
export function useDeletion(isDeleted: boolean, text: string, leave: () => void): RefObject<boolean> {
  const isOwn = useRef(false);
  const newest = useNewest({ text, leave });

  const tab = useNavigation().getParent();
  useEffect(() => {
    if (!isDeleted) return;
    if (isOwn.current) return newest.current.leave();
    const tell = () =>
      feedback.alert(Title.Alert, newest.current.text, [
        { text: ButtonTitle.Ok, style: 'cancel', onPress: () => newest.current.leave() },
      ]);
    if (!tab || tab.isFocused()) return tell();
    const stop = tab.addListener('focus', () => {
      stop();
      tell();
    });
    return stop;
  }, [isDeleted, tab, newest]);
  return isOwn;
}
