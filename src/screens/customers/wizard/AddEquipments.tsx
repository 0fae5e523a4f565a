import { useState } from 'react';
import { Status } from '@/components/common/StatusComponent';
import { StringConstants } from '@/constants/strings';
import { randomUUID } from '@/platform/randomId';
import { showAlert } from '@/utils/common';
import { AddEquipmentForm } from '../forms/equipment/AddEquipmentForm';
import type { EquipmentFormResult } from '../forms/equipment/equipmentEntry';
import { EntryRow } from './EntryRow';
import { NoneSelected } from './NoneSelected';
import { StepAction } from './StepAction';
import { StepList } from './StepList';
import { StepPage } from './StepPage';
import type { StepProps, WizardEquipment } from './types';

const texts = StringConstants.AddEquipment;

/** Equipment entered by hand: nothing has reported it yet. */
const offline = { id: 2, name: Status.Offline, priority: 2 };

/** A thermostat that sees a unit would report it again. */
const canDelete = ({ certificate_id, status }: WizardEquipment) =>
  !certificate_id || status.name === Status.Offline;

/** The step that lists the equipment of the new system: what its thermostats have found and what is added by hand. */
export function AddEquipments({ payload: { equipments }, change }: StepProps) {
  const [isFormShown, setFormShown] = useState(false);

  const add = ({ model_number, type, name, serial_number }: EquipmentFormResult) => {
    const added = { id: randomUUID(), model_number, type, name, serial_number, status: offline };
    change({ equipments: [...equipments, added] });
    setFormShown(false);
  };

  const remove = (id: string) => {
    change({ equipments: equipments.filter((other) => other.id !== id) });
    showAlert(StringConstants.Alert.Message.EquipmentsDeleted);
  };

  return (
    <StepPage heading={texts.Step4}>
      <StepList
        data={equipments}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <EntryRow
            title={`${item.model_number}-${item.name}`}
            subtitle={item.serial_number}
            status={item.status.name}
            onDelete={canDelete(item) ? () => remove(item.id) : undefined}
          />
        )}
        ListEmptyComponent={NoneSelected}
      />
      <StepAction text={texts.AddEquipment} onPress={() => setFormShown(true)} />
      {isFormShown && (
        <AddEquipmentForm selectedEquipment={null} addEquipment={add} goBack={() => setFormShown(false)} />
      )}
    </StepPage>
  );
}
