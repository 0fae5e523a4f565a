import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { takeBackKey } from '@/platform/backKey';
import { addSheet } from '@/platform/openSheets';
import { useNewest } from '../reading/useNewest';

type Action = () => void;

/**
 * Lets the phone's back key and the browser's back do what the back control of the screen's header does:
 *
 *     useBackAction(leave);
 *     return <NewNavBar backOption={leave} … />;
 *
 * It holds while the screen has the focus. The swipe back, which would pass the action by, is off meanwhile. Without
 * an action the screen is left as usual. Sheets need no hook: they take the back key for their `backAction`.
 */
export function useBackAction(action?: Action): void {
  const newest = useNewest(action);
  const isTaken = action !== undefined;
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isTaken }), [navigation, isTaken]);
  useFocusEffect(
    useCallback(() => (isTaken ? takeBackKey(() => newest.current?.()) : undefined), [isTaken, newest]),
  );
}

/**
 * The same for a sheet, which lies above whatever screen has the focus. Where "Back" only leads one step back within
 * the sheet, `leave` closes it whole for what a notice opens.
 */
export function useSheetBackAction(isOpen: boolean, back: Action, leave = back): void {
  const newest = useNewest({ back, leave });
  useEffect(() => {
    if (!isOpen) return;
    const ends = [takeBackKey(() => newest.current.back()), addSheet(() => newest.current.leave())];
    return () => ends.forEach((end) => end());
  }, [isOpen, newest]);
}
