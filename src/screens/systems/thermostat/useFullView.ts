import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { screenOrientation } from '@/platform/screenOrientation';
import { useTheme } from '@/theme';

type Navigation = NavigationProp<ParamListBase>;

/** The place among the tabs that a screen is shown in. */
const placeInTabs = (navigation?: Navigation): Navigation | undefined =>
  !navigation || navigation.getState()?.type === 'tab' ? navigation : placeInTabs(navigation.getParent());

/** Gives a screen the whole phone, turned on its side and without the tabs. Leaving the screen gives it back. */
export function useFullView() {
  const [isFull, setFull] = useState(false);
  const navigation = useNavigation<Navigation>();
  const { primary } = useTheme().theme.colors;

  useEffect(() => {
    if (!isFull) return;
    const tab = placeInTabs(navigation);
    const turned = () => undefined;
    screenOrientation.lockToLandscape().catch(turned);
    tab?.setOptions({ tabBarStyle: { display: 'none' } });
    return () => {
      screenOrientation.lockToPortrait().catch(turned);
      tab?.setOptions({ tabBarStyle: { backgroundColor: primary, borderTopWidth: 0 } });
    };
  }, [isFull, navigation, primary]);

  return {
    isFull,
    enter: useCallback(() => setFull(true), []),
    leave: useCallback(() => setFull(false), []),
  };
}
