/*
 * Connects the R33 settings editor to the flow: it reads the edited profile, and on continuing
 * hands over a copy with the new settings and opens the naming screen.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import type { PartialDatamap } from '@/datamap';
import { hand, useFlow, useFlowSelector } from '@/flow';
import { R33ProfileSettings } from './R33ProfileSettings';

interface R33ProfileScreenProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
}

/** Edits the profile of the flow, and leads on to its name. */
export function R33ProfileScreen({ navigation }: R33ProfileScreenProps) {
  const { id: flow, dispatch } = useFlow();
  const profile = useFlowSelector(({ handed }) => handed.edited);
  // Stands after the hooks, so their order holds when a profile arrives later.
  if (!profile) return null;
  const goOn = (settings: PartialDatamap, originalSettings: PartialDatamap) => {
    // Handed over before navigating, so it is dispatched by the time the next screen opens.
    dispatch(hand({ unnamed: { ...profile, settings, originalSettings } }));
    navigation.navigate(Routes.SystemProfileSetup.NameSaveProfile, { flow });
  };
  return <R33ProfileSettings navigation={navigation} profile={profile} onContinue={goOn} />;
}
