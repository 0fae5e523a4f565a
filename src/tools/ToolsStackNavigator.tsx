import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LearnMore, type LearnMoreParams } from '@/app/maintenance/LearnMore';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import { ToolsScreen } from './ToolsScreen';

const Stack = createNativeStackNavigator<{ ToolsScreen: undefined; LearnMore: LearnMoreParams }>();

export function ToolsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Tools} component={ToolsScreen} />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
