import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { replaceSystem, selected } from '@/api/live/selection';
import { makeGone } from '@/api/lostAnswer';
import { ThermostatService } from '@/api/services';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { Temperature, ThermostatActionSheetOptions, viewType } from '@/constants/thermostats';
import type { CustomerScreenProps, ThermostatDetailParams } from '@/routes/customers';
import { useAppSelector } from '@/store';
import type { ThermostatRecord } from '@/store/records';
import { showAlert } from '@/utils/common';
import { NoDevices } from './NoDevices';
import { ThermostatCard } from './ThermostatCard';
import { ThermostatInfo } from './ThermostatInfo';

interface ThermostatsProps {
  /** Absent until they have been read. */
  thermostats?: ThermostatRecord[];
  /** Absent while it is not known yet. */
  unitPreference?: string;
  isLoading: boolean;
  navigation: CustomerScreenProps<'SystemDetail'>['navigation'];
  attempt: Attempt;
}

const { Alert, Errors, Thermostats: texts, Toast } = StringConstants;
const [infoOption, deleteOption] = ThermostatActionSheetOptions;

async function deleteThermostat(id: string) {
  const systemId = selected.system()?.id ?? '';
  await makeGone(
    () => ThermostatService.delete(id),
    async () =>
      (await ThermostatService.getThermostats(systemId)).every((thermostat) => thermostat.id !== id),
  );
  const system = selected.system();
  const thermostats = system?.thermostats?.filter((thermostat) => thermostat.id !== id);
  if (system) replaceSystem(system, { ...system, thermostats });
}

/** The thermostats of a system as they stand on the wall. */
export function Thermostats({
  thermostats,
  unitPreference,
  isLoading,
  navigation,
  attempt,
}: ThermostatsProps) {
  const orgId = useAppSelector(({ user }) => user.userPreference?.organization_id) ?? '';
  const showOptions = useOptionSheet();
  const [described, setDescribed] = useState<ThermostatRecord>();

  const open = ({ id }: ThermostatRecord, view: ThermostatDetailParams['viewType']) =>
    navigation.navigate(Routes.ThermostatSetup.ModalStackNavigator, {
      inModal: true,
      screen: Routes.ThermostatDetail,
      initial: true,
      params: {
        id,
        temperatureUnit: unitPreference ?? Temperature.celsius,
        viewType: view,
        orgId,
      },
    });

  const remove = ({ id }: ThermostatRecord) =>
    attempt(() => deleteThermostat(id), {
      done: Toast.ThermostatRemoved,
      failed: () => Errors.FailedToDeleteThermostat,
      warn: showAlert,
    });
  const openOptions = (thermostat: ThermostatRecord) =>
    showOptions(
      [
        { text: infoOption, onPress: () => setDescribed(thermostat) },
        {
          text: deleteOption,
          onPress: () => confirmDeletion(Alert.Message.DeleteWarning, () => void remove(thermostat)),
          destructive: true,
        },
      ],
      thermostat.name,
    );

  return (
    <>
      <SectionHeader title={texts.Title} />
      {thermostats?.length ? (
        <View style={styles.cards}>
          {thermostats.map((thermostat) => (
            <ThermostatCard
              key={thermostat.id}
              thermostat={thermostat}
              unitPreference={unitPreference}
              onOpen={() => open(thermostat, viewType.thermostat)}
              onOpenChart={() => open(thermostat, viewType.performanceChart)}
              onOpenOptions={() => openOptions(thermostat)}
            />
          ))}
        </View>
      ) : (
        <Card>
          <NoDevices isAwaited={isLoading && !thermostats} />
        </Card>
      )}
      {described && <ThermostatInfo thermostat={described} onClose={() => setDescribed(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: Spacing.m } });
