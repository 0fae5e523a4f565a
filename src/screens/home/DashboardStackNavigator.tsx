import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LearnMore, type LearnMoreParams } from '@/app/maintenance/LearnMore';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import { DashboardScreen } from './DashboardScreen';

type DashboardStack = { Dashboard: undefined; LearnMore: LearnMoreParams };

const Stack = createNativeStackNavigator<DashboardStack>();

export function DashboardStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Dashboard} component={DashboardScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
