import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { LearnMoreParams } from '@/app/maintenance/LearnMore';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes, modalAnimationConfig } from '@/constants/routes';

const Stack = createNativeStackNavigator<{ ToolsScreen: undefined; LearnMore: LearnMoreParams }>();

const ToolsScreen = lazyScreen(() => import('./ToolsScreen'), 'ToolsScreen');
const LearnMore = lazyScreen(() => import('@/app/maintenance/LearnMore'), 'LearnMore');

export function ToolsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Tools} component={ToolsScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
