import { FlatList, StyleSheet } from 'react-native';
import { ListRow } from '@/components/common/ListRow';
import { SwipeableRow } from '@/components/common/SwipeableRow';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { NoneSelected } from './NoneSelected';
import { StepPage } from './StepPage';
import type { StepProps } from './types';

const texts = StringConstants.AddThermostat;
const { Alert, Swipe } = StringConstants;

/** The step that lists the thermostats of the new system. */
export function AddThermostat({ payload, change }: StepProps) {
  const { thermostats, equipments } = payload;

  /** The equipment that a thermostat has reported goes with it. */
  const remove = (certificateId: string) => {
    change({
      thermostats: thermostats.filter(({ certificate_id }) => certificate_id !== certificateId),
      equipments: equipments.filter(({ certificate_id }) => certificate_id !== certificateId),
    });
    feedback.alert('', Alert.Message.ThermostatDeleted, [{ text: Alert.ButtonTitle.Ok }]);
  };

  return (
    <StepPage heading={texts.Step3}>
      <FlatList
        data={thermostats}
        keyExtractor={({ certificate_id }) => certificate_id}
        style={styles.list}
        renderItem={({ item: { name, certificate_id, status } }) => (
          <SwipeableRow actionText={Swipe.Delete} onAction={() => remove(certificate_id)}>
            <ListRow title={name} subtitle={certificate_id} status={status.name} />
          </SwipeableRow>
        )}
        ListEmptyComponent={NoneSelected}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0, flexShrink: 1 } });
