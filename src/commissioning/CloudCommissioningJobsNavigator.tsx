import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, type ComponentType, type ReactElement } from 'react';
import { modalAnimationConfig } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { settingsEditors } from '@/settings/editor';
import { useAppDispatch, useAppSelector } from '@/store';
import { setNavStack } from '@/store/navigation';
import { checkScreens } from './checks/screens';
import { jobScreens } from './jobs/screens';
import type { CommissioningNavigation, CommissioningScreens, CommissioningStack } from './routes';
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

const withoutJob: readonly string[] = ['JobList', 'AddLocation'] satisfies (keyof CommissioningStack)[];

interface WithJobProps {
  route: { name: string };
  navigation: unknown;
  children: ReactElement;
}

/** A browser that is refreshed opens the same screen again, but has forgotten its job: the list comes first then. */
function WithJob({ route, navigation, children }: WithJobProps) {
  const { popTo } = navigation as CommissioningNavigation;
  const hasNone = useAppSelector(({ job }) => job.currentJob.id === '') && !withoutJob.includes(route.name);
  useEffect(() => {
    if (!hasNone) return;
    // A stack listens only once it is drawn.
    const timer = setTimeout(() => popTo('JobList'));
    return () => clearTimeout(timer);
  }, [hasNone, popTo]);
  return hasNone ? <></> : children;
}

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
    <Stack.Navigator
      initialRouteName="JobList"
      screenOptions={{ headerShown: false }}
      screenLayout={(screen) => <WithJob {...screen} />}
    >
      {screens.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} options={options[name]} />
      ))}
    </Stack.Navigator>
  );
}
