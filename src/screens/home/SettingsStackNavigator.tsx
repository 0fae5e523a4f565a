import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes } from '@/constants/routes';

const Stack = createNativeStackNavigator<{ Settings: undefined }>();

const SettingsScreen = lazyScreen(() => import('./SettingsScreen'), 'SettingsScreen');

export function SettingsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Settings} component={SettingsScreen} />
    </Stack.Navigator>
  );
}
