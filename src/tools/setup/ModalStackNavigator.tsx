/*
 * Builds the stack of screens that is shown as a modal, for joining a network, for a thermostat's
 * details and for help. The parameters of the outer route are cut down to the three of the flow
 * and given to the hotspot and instruction screens as their initial ones. The other screens come
 * from a table and get only what the caller navigates with. A screen must be registered here
 * before another one can navigate to it within this stack.
 */
import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { Routes } from '@/constants/routes';
import type { ThermostatSetupStack } from '@/routes/thermostatSetup';
import type { ThermostatFlowParams } from '@/routes/tools';
import {
  AccessingAdvancedFeatures,
  ThermostatAddWaysHalvern,
  ThermostatSerialNumberHelp,
  UpdateThermostatFirmware,
} from './help/pages';
import { SelectAddThermostatType } from './help/SelectAddThermostatType';
import { ThermostatAddWays } from './help/ThermostatAddWays';
import { ConnectInstructions } from './join/ConnectInstructions';
import { ConnectToThermostatHotspot } from './join/ConnectToThermostatHotspot';
import { WifiConnected } from './join/WifiConnected';
import { NetworkList } from './network/NetworkList';
import { PasswordConnect } from './network/PasswordConnect';

const Stack = createNativeStackNavigator<ThermostatSetupStack>();

/**
 * Loaded through a dynamic import, not together with this stack. The second argument has to match
 * the name of the module's export.
 */
const ThermostatDetail = lazyScreen(
  () => import('@/screens/systems/thermostat/ThermostatDetailScreen'),
  'ThermostatDetailScreen',
);

const { ThermostatSetup, WifiConfigure } = Routes;

/**
 * Maps route names to components. The shorthand entries use the component's own identifier as the
 * route name, so renaming one of those components also renames its route. The cast is needed
 * because the screens take different props.
 */
const screens = {
  [WifiConfigure.NetworkList]: NetworkList,
  [WifiConfigure.PasswordConnect]: PasswordConnect,
  [WifiConfigure.WifiConnected]: WifiConnected,
  [Routes.ThermostatDetail]: ThermostatDetail,
  SelectAddThermostatType,
  ThermostatAddWays,
  ThermostatAddWaysHalvern,
  UpdateThermostatFirmware,
  AccessingAdvancedFeatures,
  ThermostatSerialNumberHelp,
} as Record<string, ComponentType<object>>;

/** What slides up over the tools or over a system: the way to the home network, a thermostat, or help. */
export function ModalStackNavigator({
  route,
}: {
  route: RouteProp<Record<string, Partial<ThermostatFlowParams> | undefined>>;
}) {
  // The route may come without parameters; all three are then undefined. Picking them by name
  // keeps others, such as the `screen` of a nested navigation, out of the flow.
  const { inModal, protocol, accessPoint } = route.params ?? {};
  const flow = { inModal, protocol, accessPoint };
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen
        name={ThermostatSetup.ConnectToThermostatHotspot}
        component={ConnectToThermostatHotspot as ComponentType<object>}
        initialParams={flow}
      />
      <Stack.Screen
        name={ThermostatSetup.ConnectInstructions}
        component={ConnectInstructions as ComponentType<object>}
        initialParams={flow}
      />
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name as keyof ThermostatSetupStack} component={component} />
      ))}
    </Stack.Navigator>
  );
}
