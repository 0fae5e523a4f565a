import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { stackProps } from '@/components/common/navigation/stack';
import { modalAnimationConfig } from '@/constants/routes';
import type { CommissioningScreens, CommissioningStack } from '@/routes/commissioning';
import { settingsEditors } from '@/settings/editor';
import { checkScreens } from './checks/screens';
import { jobScreens } from './jobs/screens';
import { taskScreens } from './tasks/screens';
import { verificationScreens } from './verification/screens';

const Stack = createNativeStackNavigator<CommissioningStack>();

const screens = Object.entries({
  ...jobScreens,
  ...taskScreens,
  ...verificationScreens,
  ...checkScreens,
  ...(settingsEditors as CommissioningScreens),
}) as [keyof CommissioningStack, ComponentType<object>][];

type Options = NativeStackNavigationOptions | ((screen: { route: { params?: object } }) => object);

const options: { [Name in keyof CommissioningStack]?: Options } = {
  BarCodeScanner: modalAnimationConfig,
  JobComplete: modalAnimationConfig,
  CommissioningReportScreen: modalAnimationConfig,
  RemoteControl: modalAnimationConfig,
  AddChargeDetails: modalAnimationConfig,
  ChargeModeHelpScreen: modalAnimationConfig,
  /** A stop on the way to a step is a page like the others. */
  EditZoneBoard: ({ route }) =>
    (route.params as CommissioningStack['EditZoneBoard'])?.isVerificationFlow ? {} : modalAnimationConfig,
};

/**
 * The work on commissioning jobs. To go to a screen that may lie beneath, such as the task list, navigate with
 * `pop: true`: that returns to it, where a plain navigation would open another one.
 */
export function CloudCommissioningJobsNavigator() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName="JobList">
      {screens.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} options={options[name]} />
      ))}
    </Stack.Navigator>
  );
}
