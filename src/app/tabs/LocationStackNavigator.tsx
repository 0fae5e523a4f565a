import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDeferredValue } from 'react';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { Routes } from '@/constants/routes';
import type { LocationStack } from '@/screens/home/locations/routes';

const Stack = createNativeStackNavigator<LocationStack>();

const LocationScreen = lazyScreen(() => import('@/screens/home/locations/LocationScreen'), 'LocationScreen');

export function LocationStackNavigator() {
  // The press on the tab is answered first: the map's screen takes longer to draw.
  const isDue = useDeferredValue(true, false);
  if (!isDue) return null;
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Locations} component={LocationScreen} />
    </Stack.Navigator>
  );
}
