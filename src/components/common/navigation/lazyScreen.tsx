import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { NewNavBar } from '../headers/NewNavBar';
import { ErrorState, LoadingState } from '../waiting/ContentState';
import { lazyComponent, type PropsOf, type Retry } from './lazyComponent';

interface StackScreen extends Retry {
  route?: { key: string };
  navigation?: { goBack: () => void; getState: () => { type: string; routes: { key: string }[] } };
}

/**
 * A screen, or a navigator, whose code stays out of the app's start:
 *
 *     const CustomerDetail = lazyScreen(() => import('./detail/CustomerDetail'), 'CustomerDetail');
 *     <Stack.Screen name={Routes.CustomerDetail} component={CustomerDetail} />
 *
 * The code is fetched quietly once the first screen stands, so the screen usually opens at once. Register every
 * screen of a stack this way and import it nowhere else; what only screens need then loads with them. Give a flow
 * of many screens its own navigator and make that one lazy.
 */
export function lazyScreen<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
): ComponentType<PropsOf<Module[Name]>> {
  return lazyComponent(load, name, AwaitedScreen as ComponentType<PropsOf<Module[Name]> & Retry>);
}

/** Takes the place of a screen that cannot be drawn yet, and can be left like it. */
export function AwaitedScreen({ route, navigation, onRetry }: StackScreen) {
  const stack = navigation?.getState();
  const isAboveAnother = stack?.type === 'stack' && stack.routes[0]?.key !== route?.key;
  return (
    <View style={styles.screen}>
      {isAboveAnother && <NewNavBar navigation={navigation} />}
      <View style={styles.content}>
        {onRetry ? (
          <ErrorState text={StringConstants.Errors.InternetError} actionText="Try Again" onAction={onRetry} />
        ) : (
          <LoadingState />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, justifyContent: 'center' },
});
