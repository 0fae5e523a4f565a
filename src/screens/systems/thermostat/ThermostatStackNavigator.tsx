import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Routes } from '@/constants/routes';
import type { ThermostatSetupStack } from '@/screens/customers/routes';
import { ThermostatDetailScreen } from './ThermostatDetailScreen';

const Stack = createNativeStackNavigator<ThermostatSetupStack>();

/** What slides up over a system. */
export function ThermostatStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.ThermostatDetail} component={ThermostatDetailScreen} />
    </Stack.Navigator>
  );
}
