import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { stackProps } from '@/components/stack';
import { Routes } from '@/constants/routes';
import type { SettingsStack } from './settings/routes';

const Stack = createNativeStackNavigator<SettingsStack>();

const Settings = lazyScreen(() => import('./settings/SettingsScreen'), 'SettingsScreen');
const CustomizeDashboard = lazyScreen(
  () => import('./dashboard/customize/CustomizeDashboard'),
  'CustomizeDashboard',
);
const CustomizeCustomerDisplayScreen = lazyScreen(
  () => import('./settings/display/CustomizeCustomerDisplayScreen'),
  'CustomizeCustomerDisplayScreen',
);
const CustomizeLocationDisplayScreen = lazyScreen(
  () => import('./settings/display/CustomizeLocationDisplayScreen'),
  'CustomizeLocationDisplayScreen',
);
const ProfileComponent = lazyScreen(() => import('./settings/profile/ProfileComponent'), 'ProfileComponent');
const HelpScreen = lazyScreen(() => import('./settings/help/HelpScreen'), 'HelpScreen');
const FaqDetailScreen = lazyScreen(() => import('./settings/help/FaqDetailScreen'), 'FaqDetailScreen');
const NewsScreen = lazyScreen(() => import('./news/NewsScreen'), 'NewsScreen');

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
