import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { useReadingOf } from '@/components/common/reading/useReading';
import { AwaitedPage } from '@/components/common/waiting/ContentState';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { RouteTitle } from '@/constants/routes';
import { GraphqlFailure } from '@/platform/graphql';
import type { CustomerScreenProps } from '@/routes/customers';
import { findSystem, heldSystem, selectSystem } from '@/screens/customers/openFromElsewhere';
import { SystemDetail } from './SystemDetail';

/** Opens a system by its identifiers. The store has its record, unless the browser was refreshed. */
export function SystemScreen({ navigation, route }: CustomerScreenProps<'SystemDetail'>) {
  const { currentSystem: systemId, customerId } = route.params;
  const [held] = useState(() => heldSystem(customerId, systemId));
  const { shown, failed, retry } = useReadingOf(held ? undefined : systemId, async (id) => {
    const found = await findSystem(customerId, id);
    if (!found.place) throw new GraphqlFailure([{ message: 'This system is no longer there.' }]);
    selectSystem(found);
    return found.place;
  });
  const place = held ?? shown?.answer;
  if (place) {
    const { system, location } = place;
    return <SystemDetail navigation={navigation} currentSystem={system} homeSold={location.home_sold} />;
  }
  return (
    <View style={styles.screen}>
      <NewNavBar Title={RouteTitle.Overview} navigation={navigation} />
      <AwaitedPage failure={failed && failureMessage(failed.reason)} onRefresh={retry} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
