import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { screenOrientation } from '@/platform/screenOrientation';
import { useTheme } from '@/theme';

type Navigation = NavigationProp<ParamListBase>;

/** The place among the tabs that a screen is shown in. */
const placeInTabs = (navigation?: Navigation): Navigation | undefined =>
  !navigation || navigation.getState()?.type === 'tab' ? navigation : placeInTabs(navigation.getParent());

/**
 * Gives a screen the whole phone, turned on its side and without the tabs, for as long as the screen is in front: a notice
 * may open another above it.
 */
export function useFullView() {
  const [isFull, setFull] = useState(false);
  const navigation = useNavigation<Navigation>();
  const { primary } = useTheme().theme.colors;

  useFocusEffect(
    useCallback(() => {
      if (!isFull) return;
      const tab = placeInTabs(navigation);
      const turned = () => undefined;
      screenOrientation.lockToLandscape().catch(turned);
      tab?.setOptions({ tabBarStyle: { display: 'none' } });
      return () => {
        screenOrientation.lockToPortrait().catch(turned);
        tab?.setOptions({ tabBarStyle: { backgroundColor: primary, borderTopWidth: 0 } });
      };
    }, [isFull, navigation, primary]),
  );

  return {
    isFull,
    enter: useCallback(() => setFull(true), []),
    leave: useCallback(() => setFull(false), []),
  };
}
