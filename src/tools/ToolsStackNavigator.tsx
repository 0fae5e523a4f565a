import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import { settingsEditors } from '@/settings/editor';
import type { ToolsStack } from './routes';

const Stack = createNativeStackNavigator<ToolsStack>();

const ToolsScreen = lazyScreen(() => import('./ToolsScreen'), 'ToolsScreen');
const LearnMore = lazyScreen(() => import('@/app/maintenance/LearnMore'), 'LearnMore');
const SystemProfiles = lazyScreen(() => import('@/profiles/library/SystemProfiles'), 'SystemProfiles');

export function ToolsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Tools} component={ToolsScreen} />
      <Stack.Screen name={Routes.SystemProfiles} component={SystemProfiles} />
      {Object.entries(settingsEditors).map(([name, component]) => (
        <Stack.Screen key={name} name={name as keyof ToolsStack} component={component} />
      ))}
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
