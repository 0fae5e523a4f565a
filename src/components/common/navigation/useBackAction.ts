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

/** The same for a sheet, which lies above whatever screen has the focus. */
export function useSheetBackAction(isOpen: boolean, action: Action): void {
  const newest = useNewest(action);
  useEffect(() => {
    if (!isOpen) return;
    const close = () => newest.current();
    const ends = [takeBackKey(close), addSheet(close)];
    return () => ends.forEach((end) => end());
  }, [isOpen, newest]);
}
