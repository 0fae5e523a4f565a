import { useState } from 'react';
import { ChoiceField } from '@/components/common/fields/ChoiceField';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { LabelScanner } from '@/components/labelScan/LabelScanner';
import { ScanButton } from '@/components/labelScan/ScanButton';
import { StringConstants } from '@/constants/strings';
import { ThermostatModelList } from './ThermostatModelList';
import { useThermostatForm, type ThermostatFormOptions } from './useThermostatForm';

type AddThermostatFormProps = ThermostatFormOptions & {
  /** The back button was pressed. The host closes the form, also once it has received the thermostat. */
  goBack: () => void;
};

const { AddThermostat, NavigationBarTitle, TextInputPlaceholders } = StringConstants;

/** One thermostat of a system, from its label or typed in. */
export function AddThermostatForm({ goBack, ...options }: AddThermostatFormProps) {
  const form = useThermostatForm(options);
  const [page, setPage] = useState<'form' | 'models' | 'scanner'>('form');
  const showForm = () => setPage('form');

  if (page === 'models')
    return (
      <ModalComponent
        visibility
        title={AddThermostat.Model}
        backAction={showForm}
        leaveAction={() => askBeforeLoss(form.isEdited, goBack)}
        page={page}
      >
        <ThermostatModelList
          thermostats={form.models}
          selectedThermostatModel={form.model}
          selectThermostatModel={(model) => {
            form.chooseModel(model);
            showForm();
          }}
        />
      </ModalComponent>
    );

  return (
    <ModalComponent
      visibility
      title={form.isEditing ? AddThermostat.EditThermostat : AddThermostat.AddThermostat}
      backActionText={NavigationBarTitle.Cancel}
      page={page}
      backAction={goBack}
      backKeyAction={() => askBeforeLoss(form.isEdited, goBack)}
      nextActionText={form.isEditing ? NavigationBarTitle.Update : NavigationBarTitle.Add}
      nextAction={form.isLoading ? undefined : () => void form.submit()}
    >
      <FormScrollView>
        <ScanButton onPress={() => setPage('scanner')} />
        <TextField
          placeholder={TextInputPlaceholders.ThermostatID}
          value={form.entry.certificate_id}
          onChangeText={(text) => form.change('certificate_id', text)}
          error={form.errors.certificate_id}
        />
        <ChoiceField
          placeholder={AddThermostat.Model}
          value={form.model?.name}
          icon="chevron-right"
          onPress={() => setPage('models')}
          disabled={!form.canChooseModel}
          error={form.errors.model}
        />
        <TextField
          placeholder={TextInputPlaceholders.SerialNumber}
          value={form.entry.serial_number}
          onChangeText={(text) => form.change('serial_number', text)}
          error={form.errors.serial_number}
        />
      </FormScrollView>
      <LoadingComponent spinner={form.isLoading} />
      {page === 'scanner' && <LabelScanner onRead={form.readLabel} onClose={showForm} />}
    </ModalComponent>
  );
}
