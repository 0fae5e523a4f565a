import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { verificationScreens } from '@/commissioning/verification/screens';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { stackProps } from '@/components/common/navigation/stack';
import { Routes, modalAnimationConfig } from '@/constants/routes';
import type { ToolsStack } from '@/routes/tools';
import { r33ProfileSettings, settingsEditors } from '@/settings/editor';
import { ThermostatSetupModal, setupScreens } from '@/tools/setup';

const Stack = createNativeStackNavigator<ToolsStack>();

const flowScreens = {
  ...setupScreens,
  ...settingsEditors,
  FindInstalledEquipments: lazyScreen(
    () => import('@/commissioning/equipment/FindInstalledEquipments'),
    'EquipmentOfThermostat',
  ),
  ApplySystemProfile: verificationScreens.ApplySystemProfile,
  NameSaveProfile: verificationScreens.NameSaveProfile,
} as Record<string, ComponentType<object>>;

const ToolsScreen = lazyScreen(() => import('@/tools/ToolsScreen'), 'ToolsScreen');
const ToolsMenu = lazyScreen(() => import('@/tools/menu/ToolsMenu'), 'ToolsMenu');
const LearnMore = lazyScreen(() => import('@/components/maintenance/LearnMore'), 'LearnMore');
const SystemProfiles = lazyScreen(() => import('@/profiles/library/SystemProfiles'), 'SystemProfiles');
const AddSystemProfile = lazyScreen(() => import('@/profiles/add/AddSystemProfile'), 'AddSystemProfile');
const CloudCommissioning = lazyScreen(
  () => import('@/commissioning/CloudCommissioningJobsNavigator'),
  'CloudCommissioningJobsNavigator',
);

export function ToolsStackNavigator() {
  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name={Routes.Tools} component={ToolsScreen} />
      <Stack.Screen name={Routes.ToolsMenu} component={ToolsMenu} />
      <Stack.Screen name={Routes.SystemProfiles} component={SystemProfiles} />
      <Stack.Screen name={Routes.AddSystemProfile} component={AddSystemProfile} />
      <Stack.Screen name={Routes.SystemProfileSetup.Settings} component={r33ProfileSettings} />
      {Object.entries(flowScreens).map(([name, component]) => (
        <Stack.Screen key={name} name={name as keyof ToolsStack} component={component} />
      ))}
      <Stack.Screen
        name={Routes.ModalStackNavigator}
        component={ThermostatSetupModal}
        options={modalAnimationConfig}
      />
      <Stack.Screen
        name={Routes.CloudCommissioningJobs.CloudCommissioningJobsNavigator}
        component={CloudCommissioning}
      />
      <Stack.Screen name={Routes.LearnMore} component={LearnMore} options={modalAnimationConfig} />
    </Stack.Navigator>
  );
}
