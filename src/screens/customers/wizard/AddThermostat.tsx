import { useState } from 'react';
import { StringConstants } from '@/constants/strings';
import { ThermostatActionType } from '@/constants/thermostats';
import { feedback } from '@/platform/feedback';
import { AddThermostatForm } from '../forms/thermostat/AddThermostatForm';
import type { ThermostatFormResult, ThermostatInformation } from '../forms/thermostat/thermostatEntry';
import { EntryRow } from './EntryRow';
import { NoneSelected } from './NoneSelected';
import { StepAction } from './StepAction';
import { StepList } from './StepList';
import { StepPage } from './StepPage';
import type { StepProps } from './types';

const texts = StringConstants.AddThermostat;
const { Alert } = StringConstants;

/** The step that lists the thermostats of the new system. */
export function AddThermostat({ payload, change }: StepProps) {
  const { thermostats, equipments } = payload;
  const [isFormShown, setFormShown] = useState(false);

  /** The equipment that it reports stands before what was there. */
  const add = (entry: ThermostatFormResult, { status, equipments: reported }: ThermostatInformation) => {
    const { certificate_id, serial_number, selectedThermostatModel: model } = entry;
    const found = (reported ?? []).map((unit, index) => ({
      ...unit,
      id: `${certificate_id}-${index}`,
      serial_number: unit.serial_number ?? '',
      certificate_id,
    }));
    change({
      thermostats: [
        ...thermostats,
        { name: model.name, thermostat_model_id: model.id, certificate_id, serial_number, status },
      ],
      equipments: [...found, ...equipments],
    });
    setFormShown(false);
  };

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
      <StepList
        data={thermostats}
        keyExtractor={({ certificate_id }) => certificate_id}
        renderItem={({ item: { name, certificate_id, status } }) => (
          <EntryRow
            title={name}
            subtitle={certificate_id}
            status={status?.name}
            onDelete={() => remove(certificate_id)}
          />
        )}
        ListEmptyComponent={NoneSelected}
      />
      <StepAction text={texts.AddThermostat} onPress={() => setFormShown(true)} />
      {isFormShown && (
        <AddThermostatForm
          thermostats={thermostats}
          actionType={ThermostatActionType.getThermostatInformation}
          addThermostat={add}
          goBack={() => setFormShown(false)}
        />
      )}
    </StepPage>
  );
}
