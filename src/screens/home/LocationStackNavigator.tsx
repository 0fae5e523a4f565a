import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes } from '@/constants/routes';
import type { LocationStack } from './locations/routes';

const Stack = createNativeStackNavigator<LocationStack>();

const LocationScreen = lazyScreen(() => import('./locations/LocationScreen'), 'LocationScreen');

export function LocationStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Locations} component={LocationScreen} />
    </Stack.Navigator>
  );
}
