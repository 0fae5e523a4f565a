import { StackActions, type NavigationProp } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import { isTabVisible } from '@/store/access';

/** Ends a flow of the tools: on to the dashboard, or to the tools themselves for users who have none. */
export function leaveTools(navigation: NavigationProp<Record<string, object | undefined>>): void {
  const tabs = navigation.getParent();
  navigation.dispatch(StackActions.popToTop());
  if (isTabVisible(Routes.Dashboard)) tabs?.navigate(Routes.Dashboard);
}
