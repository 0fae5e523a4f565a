import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  DefaultTheme,
  NavigationContainer,
  createNavigationContainerRef,
  getFocusedRouteNameFromRoute,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Alert } from '@/components/common/alerts/Alert';
import { AlertHost } from '@/components/common/alerts/AlertHost';
import { drawnInSlices } from '@/components/common/navigation/stack';
import { OptionSheetProvider } from '@/components/common/sheets/OptionSheetProvider';
import { SvgIcon } from '@/components/common/SvgIcon';
import { UpdatePromptContext } from '@/components/whatsNew/UpdatePromptContext';
import { type Drawing, Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { withOfflineData } from '@/profiles/withOfflineData';
import { isTabVisible } from '@/store/access';
import { useTheme } from '@/theme';
import { CustomerStackNavigator } from './CustomerStackNavigator';
import { DashboardStackNavigator } from './DashboardStackNavigator';
import { linking } from './links';
import { LocationStackNavigator } from './LocationStackNavigator';
import { SettingsStackNavigator } from './SettingsStackNavigator';
import { TabBoundary } from './TabBoundary';
import { ToolsStackNavigator } from './ToolsStackNavigator';
import { useUpdateAlert } from './useUpdateAlert';

interface TabEntry {
  route: string;
  title: string;
  stack: ComponentType;
  focused: Drawing;
  resting: Drawing;
}

const { SVGs } = Images;

const tabs: TabEntry[] = [
  {
    route: Routes.Dashboard,
    title: 'Dashboard',
    stack: DashboardStackNavigator,
    focused: SVGs.dashboardActive,
    resting: SVGs.dashboard,
  },
  {
    route: Routes.Customers,
    title: 'Customers',
    stack: CustomerStackNavigator,
    focused: SVGs.customersActive,
    resting: SVGs.customers,
  },
  {
    route: Routes.Locations,
    title: 'Locations',
    stack: LocationStackNavigator,
    focused: SVGs.locationsActive,
    resting: SVGs.locations,
  },
  {
    route: Routes.Tools,
    title: 'Tools',
    stack: withOfflineData(ToolsStackNavigator),
    focused: SVGs.configurationActive,
    resting: SVGs.configuration,
  },
  {
    route: Routes.Settings,
    title: 'Settings',
    stack: SettingsStackNavigator,
    focused: SVGs.settingsActive,
    resting: SVGs.settings,
  },
];

const Tab = createBottomTabNavigator();

export const navigationRef = createNavigationContainerRef();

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
    <OptionSheetProvider>
      <AlertHost>
        <NavigationContainer
          ref={navigationRef}
          linking={linking}
          theme={navigationTheme}
          onReady={() => navigationStackReady(navigationRef)}
        >
          <UpdatePromptContext value={updateAlert.visible}>
            <Tab.Navigator
              backBehavior="history"
              layout={drawnInSlices}
              screenLayout={TabBoundary}
              screenOptions={{
                headerShown: false,
                tabBarShowLabel: false,
                tabBarHideOnKeyboard: true,
                tabBarIconStyle: { marginVertical: 'auto' },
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
                      tabBarIcon: ({ focused: isFocused }) => (
                        <SvgIcon
                          Image={isFocused ? focused : resting}
                          width={25}
                          height={25}
                          fill={isFocused ? '#FFFFFF' : '#AAAAAA'}
                        />
                      ),
                    })}
                  />
                ))}
            </Tab.Navigator>
          </UpdatePromptContext>
        </NavigationContainer>
        <Alert {...updateAlert} />
      </AlertHost>
    </OptionSheetProvider>
  );
}
