import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, type ComponentType } from 'react';
import { modalAnimationConfig } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { settingsEditors } from '@/settings/editor';
import { useAppDispatch } from '@/store';
import { setNavStack } from '@/store/navigation';
import { checkScreens } from './checks/screens';
import { jobScreens } from './jobs/screens';
import type { CommissioningScreens, CommissioningStack } from './routes';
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
  const dispatch = useAppDispatch();
  // A notice opens the jobs past the card that says so.
  useEffect(() => {
    dispatch(setNavStack(StringConstants.TesmorInstaller.NavigationCard.Cloudcommission.Title));
  }, [dispatch]);
  return (
    <Stack.Navigator initialRouteName="JobList" screenOptions={{ headerShown: false }}>
      {screens.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} options={options[name]} />
      ))}
    </Stack.Navigator>
  );
}
