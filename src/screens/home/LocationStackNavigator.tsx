import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { stackProps } from '@/components/stack';
import { Routes } from '@/constants/routes';
import type { LocationStack } from './locations/routes';

const Stack = createNativeStackNavigator<LocationStack>();

const LocationScreen = lazyScreen(() => import('./locations/LocationScreen'), 'LocationScreen');

export function LocationStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Locations} component={LocationScreen} />
    </Stack.Navigator>
  );
}
