import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { LearnMoreParams } from '@/components/maintenance/LearnMore';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes, modalAnimationConfig } from '@/constants/routes';

type DashboardStack = { Dashboard: undefined; LearnMore: LearnMoreParams };

const Stack = createNativeStackNavigator<DashboardStack>();

const DashboardScreen = lazyScreen(() => import('./DashboardScreen'), 'DashboardScreen');
const LearnMore = lazyScreen(() => import('@/components/maintenance/LearnMore'), 'LearnMore');

export function DashboardStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Dashboard} component={DashboardScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
