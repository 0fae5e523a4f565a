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
import { isModelFixed, LONGEST_SERIAL_NUMBER } from './equipmentEntry';
import { EquipmentModelList } from './EquipmentModelList';
import { useEquipmentForm, type EquipmentFormOptions } from './useEquipmentForm';

interface AddEquipmentFormProps extends EquipmentFormOptions {
  /** The back button was pressed. The host closes the form, also once it has received the equipment. */
  goBack: () => void;
  /** The host is sending the equipment. */
  isSaving?: boolean;
}

const { AddEquipment, TextInputPlaceholders } = StringConstants;

/** One equipment unit: its model and its serial number. */
export function AddEquipmentForm({ goBack, isSaving = false, ...options }: AddEquipmentFormProps) {
  const form = useEquipmentForm(options);
  const [page, setPage] = useState<'form' | 'models' | 'scanner'>('form');
  const [query, setQuery] = useState('');
  const showForm = () => setPage('form');

  if (page === 'models')
    return (
      <ModalComponent
        visibility
        title={AddEquipment.Form.Model}
        backAction={showForm}
        leaveAction={() => askBeforeLoss(form.isEdited, goBack)}
        page={page}
      >
        <EquipmentModelList
          models={form.models}
          selectedId={form.model?.id}
          onSelect={(model) => {
            form.chooseModel(model);
            setQuery('');
            showForm();
          }}
          query={query}
          onSearch={setQuery}
          onRefresh={form.openModels}
        />
        <LoadingComponent spinner={form.isLoading} />
      </ModalComponent>
    );

  return (
    <ModalComponent
      visibility
      title={form.isEditing ? AddEquipment.EditEquipment : AddEquipment.AddEquipment}
      backActionText={AddEquipment.Form.BackAction}
      page={page}
      backAction={goBack}
      backKeyAction={() => askBeforeLoss(form.isEdited, goBack)}
      nextActionText={form.isEditing ? AddEquipment.Form.NextAction.Update : AddEquipment.Form.NextAction.Add}
      nextAction={form.isLoading || isSaving ? undefined : () => void form.submit()}
    >
      <FormScrollView>
        <ScanButton onPress={() => setPage('scanner')} />
        <ChoiceField
          placeholder={AddEquipment.Form.Model}
          value={form.model?.prefix}
          icon="chevron-right"
          onPress={() => {
            form.openModels();
            setPage('models');
          }}
          disabled={isModelFixed(options.selectedEquipment)}
          error={form.errors.model}
        />
        <TextField
          placeholder={TextInputPlaceholders.SerialNumber}
          value={form.serialNumber}
          onChangeText={form.changeSerialNumber}
          maxLength={LONGEST_SERIAL_NUMBER}
          error={form.errors.serialNumber}
        />
      </FormScrollView>
      <LoadingComponent spinner={form.isLoading || isSaving} />
      {page === 'scanner' && <LabelScanner onRead={form.readLabel} onClose={showForm} />}
    </ModalComponent>
  );
}
