import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { RouteTitle, Routes, modalAnimationConfig } from '@/constants/routes';
import type { CustomerStack } from '@/routes/customers';
import { ThermostatSetupModal } from '@/tools/setup';

const Stack = createNativeStackNavigator<CustomerStack>();

const CustomerListing = lazyScreen(
  () => import('@/screens/customers/list/CustomerListing'),
  'CustomerListing',
);
const CustomerDetail = lazyScreen(
  () => import('@/screens/customers/detail/CustomerDetail'),
  'CustomerDetail',
);
const SystemDetail = lazyScreen(() => import('@/screens/systems/detail/SystemScreen'), 'SystemScreen');
const ThermostatDetail = lazyScreen(
  () => import('@/screens/systems/thermostat/ThermostatDetailScreen'),
  'ThermostatDetailScreen',
);
const FaultHistory = lazyScreen(() => import('@/screens/systems/faults/FaultHistory'), 'FaultHistory');
const FaultDetails = lazyScreen(() => import('@/screens/systems/faults/FaultDetails'), 'FaultDetails');
const CustomerInformation = lazyScreen(
  () => import('@/reports/wizard/CustomerInformation'),
  'CustomerInformation',
);
const DealerInformation = lazyScreen(() => import('@/reports/wizard/DealerInformation'), 'DealerInformation');
const EquipmentInformation = lazyScreen(
  () => import('@/reports/wizard/EquipmentInformation'),
  'EquipmentInformation',
);
const Notes = lazyScreen(() => import('@/reports/wizard/Notes'), 'Notes');

/** The Customers tab. Each screen draws its own header as its first element, so that none ever flashes or jumps. */
export function CustomerStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen
        name={Routes.CustomerListing}
        component={CustomerListing}
        options={{ title: RouteTitle.Customers }}
      />
      <Stack.Screen name={Routes.CustomerDetail} component={CustomerDetail} />
      <Stack.Screen
        name={Routes.SystemDetail}
        component={SystemDetail}
        options={{ title: RouteTitle.Overview }}
      />
      <Stack.Screen
        name={Routes.ThermostatDetail}
        component={ThermostatDetail}
        options={{ title: RouteTitle.ThermostatDetail }}
      />
      <Stack.Screen
        name={Routes.ThermostatSetup.ModalStackNavigator}
        component={ThermostatSetupModal}
        options={modalAnimationConfig}
      />
      <Stack.Screen
        name={Routes.FaultHistory}
        component={FaultHistory}
        options={{ title: RouteTitle.ErrorHistory }}
      />
      <Stack.Screen
        name={Routes.FaultDetails}
        component={FaultDetails}
        options={{ title: RouteTitle.FaultDetail }}
      />
      <Stack.Screen
        name={Routes.Report.CustomerInformation}
        component={CustomerInformation}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={Routes.Report.DealerInformation} component={DealerInformation} />
      <Stack.Screen name={Routes.Report.EquipmentInformation} component={EquipmentInformation} />
      <Stack.Screen name={Routes.Report.Notes} component={Notes} />
    </Stack.Navigator>
  );
}
