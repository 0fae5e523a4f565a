import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { Routes } from '@/constants/routes';
import type { SettingsStack } from '@/screens/home/settings/routes';

const Stack = createNativeStackNavigator<SettingsStack>();

const Settings = lazyScreen(() => import('@/screens/home/settings/SettingsScreen'), 'SettingsScreen');
const CustomizeDashboard = lazyScreen(
  () => import('@/screens/home/dashboard/customize/CustomizeDashboard'),
  'CustomizeDashboard',
);
const CustomizeCustomerDisplayScreen = lazyScreen(
  () => import('@/screens/home/settings/display/CustomizeCustomerDisplayScreen'),
  'CustomizeCustomerDisplayScreen',
);
const CustomizeLocationDisplayScreen = lazyScreen(
  () => import('@/screens/home/settings/display/CustomizeLocationDisplayScreen'),
  'CustomizeLocationDisplayScreen',
);
const ProfileComponent = lazyScreen(
  () => import('@/screens/home/settings/profile/ProfileComponent'),
  'ProfileComponent',
);
const HelpScreen = lazyScreen(() => import('@/screens/home/settings/help/HelpScreen'), 'HelpScreen');
const FaqDetailScreen = lazyScreen(
  () => import('@/screens/home/settings/help/FaqDetailScreen'),
  'FaqDetailScreen',
);
const NewsScreen = lazyScreen(() => import('@/screens/home/news/NewsScreen'), 'NewsScreen');

export function SettingsStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Settings} component={Settings} />
      <Stack.Screen name={Routes.CustomizeDashboard} component={CustomizeDashboard} />
      <Stack.Screen name={Routes.CustomizeCustomerListing} component={CustomizeCustomerDisplayScreen} />
      <Stack.Screen name={Routes.CustomizeLocationDisplayScreen} component={CustomizeLocationDisplayScreen} />
      <Stack.Screen name={Routes.Profile} component={ProfileComponent} />
      <Stack.Screen name={Routes.Help.HelpScreen} component={HelpScreen} />
      <Stack.Screen name={Routes.Help.FaqDetailScreen} component={FaqDetailScreen} />
      <Stack.Screen name={Routes.News.NewsScreen} component={NewsScreen} />
    </Stack.Navigator>
  );
}
