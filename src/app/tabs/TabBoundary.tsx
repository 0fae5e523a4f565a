import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';

interface TabBoundaryProps {
  navigation: unknown;
  route: RouteProp<ParamListBase>;
  children: ReactElement;
}

/** Keeps a screen that fails to draw from the other tabs. "Reload" opens the first screen of its own. */
export function TabBoundary({ navigation, route, children }: TabBoundaryProps) {
  const { dispatch } = navigation as NavigationProp<ParamListBase>;
  const openAnew = () =>
    dispatch((state) => {
      const routes = state.routes.map((open) => (open.key === route.key ? { name: open.name } : open));
      return CommonActions.reset({ ...state, routes });
    });
  return (
    <ErrorBoundary isWholeScreen onReload={openAnew}>
      {children}
    </ErrorBoundary>
  );
}
