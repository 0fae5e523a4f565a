import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  DefaultTheme,
  NavigationContainer,
  createNavigationContainerRef,
  getFocusedRouteNameFromRoute,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Alert } from '@/components/common/alerts/Alert';
import { type Drawing, Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { CustomerStackNavigator } from '@/screens/customers/CustomerStackNavigator';
import { DashboardStackNavigator } from '@/screens/home/DashboardStackNavigator';
import { LocationStackNavigator } from '@/screens/home/LocationStackNavigator';
import { SettingsStackNavigator } from '@/screens/home/SettingsStackNavigator';
import { withOfflineData } from '@/profiles/withOfflineData';
import { isTabVisible } from '@/store/access';
import { useTheme } from '@/theme';
import { ToolsStackNavigator } from '@/tools/ToolsStackNavigator';
import { useUpdateAlert } from './useUpdateAlert';

interface TabIcon {
  picture: Drawing;
  width: number;
  height: number;
}

interface TabEntry {
  route: string;
  title: string;
  stack: ComponentType;
  focused: TabIcon;
  resting: TabIcon;
}

const { SVGs } = Images;

const tabs: TabEntry[] = [
  {
    route: Routes.Dashboard,
    title: 'Dashboard',
    stack: DashboardStackNavigator,
    focused: { picture: SVGs.dashboardActive, width: 29, height: 23 },
    resting: { picture: SVGs.dashboard, width: 27, height: 23 },
  },
  {
    route: Routes.Customers,
    title: 'Customers',
    stack: CustomerStackNavigator,
    focused: { picture: SVGs.customersActive, width: 29, height: 23 },
    resting: { picture: SVGs.customers, width: 30, height: 22 },
  },
  {
    route: Routes.Locations,
    title: 'Locations',
    stack: LocationStackNavigator,
    focused: { picture: SVGs.locationsActive, width: 17, height: 23 },
    resting: { picture: SVGs.locations, width: 17, height: 24 },
  },
  {
    route: Routes.Tools,
    title: 'Tools',
    stack: withOfflineData(ToolsStackNavigator),
    focused: { picture: SVGs.configurationActive, width: 26, height: 25 },
    resting: { picture: SVGs.configuration, width: 26, height: 25 },
  },
  {
    route: Routes.Settings,
    title: 'Settings',
    stack: SettingsStackNavigator,
    focused: { picture: SVGs.settingsActive, width: 19.1, height: 20.01 },
    resting: { picture: SVGs.settings, width: 22, height: 22 },
  },
];

const Tab = createBottomTabNavigator();

export const navigationRef = createNavigationContainerRef();

const linking = { prefixes: ['servaline://', 'axoorvik://'] };
const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#F8F8F8' } };

/** The Tools tab keeps its bar on its first screen only; a flow above it has the whole height. */
export const getTabBarVisibility = (route: Parameters<typeof getFocusedRouteNameFromRoute>[0]): boolean =>
  (getFocusedRouteNameFromRoute(route) ?? Routes.Tools) === Routes.Tools;

interface HomeNavigationProps {
  navigationStackReady: (reference: typeof navigationRef) => void;
}

export function HomeNavigation({ navigationStackReady }: HomeNavigationProps) {
  const { theme } = useTheme();
  const updateAlert = useUpdateAlert();
  const barStyle = { backgroundColor: theme.colors.primary, borderTopWidth: 0 };

  return (
    <ActionSheetProvider>
      <View style={{ flex: 1 }}>
        <NavigationContainer
          ref={navigationRef}
          linking={linking}
          theme={navigationTheme}
          onReady={() => navigationStackReady(navigationRef)}
        >
          <Tab.Navigator
            backBehavior="history"
            screenOptions={{
              headerShown: false,
              tabBarShowLabel: false,
              tabBarHideOnKeyboard: true,
              tabBarStyle: barStyle,
            }}
          >
            {tabs
              .filter(({ route }) => isTabVisible(route))
              .map(({ route: name, title, stack, focused, resting }) => (
                <Tab.Screen
                  key={name}
                  name={name}
                  component={stack}
                  options={({ route }) => ({
                    title,
                    tabBarAccessibilityLabel: title,
                    tabBarStyle:
                      name === Routes.Tools && !getTabBarVisibility(route) ? { display: 'none' } : barStyle,
                    tabBarIcon: ({ focused: isFocused }) => {
                      const { picture, ...size } = isFocused ? focused : resting;
                      return <SvgIcon Image={picture} {...size} fill={isFocused ? '#FFFFFF' : '#AAAAAA'} />;
                    },
                  })}
                />
              ))}
          </Tab.Navigator>
        </NavigationContainer>
        <Alert {...updateAlert} />
      </View>
    </ActionSheetProvider>
  );
}
