import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import type { DashboardStack } from '@/screens/home/dashboard/routes';

const Stack = createNativeStackNavigator<DashboardStack>();

const DashboardScreen = lazyScreen(
  () => import('@/screens/home/dashboard/DashboardScreen'),
  'DashboardScreen',
);
const LearnMore = lazyScreen(() => import('@/components/maintenance/LearnMore'), 'LearnMore');

export function DashboardStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Dashboard} component={DashboardScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
