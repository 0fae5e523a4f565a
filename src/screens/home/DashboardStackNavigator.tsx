import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { stackProps } from '@/components/stack';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import type { DashboardStack } from './dashboard/routes';

const Stack = createNativeStackNavigator<DashboardStack>();

const DashboardScreen = lazyScreen(() => import('./dashboard/DashboardScreen'), 'DashboardScreen');
const LearnMore = lazyScreen(() => import('@/components/maintenance/LearnMore'), 'LearnMore');

export function DashboardStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Dashboard} component={DashboardScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
