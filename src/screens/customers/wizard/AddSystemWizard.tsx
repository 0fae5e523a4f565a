import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { stayAtSheets } from '@/platform/openSheets';
import type { CustomerStack } from '@/routes/customers';
import { useAppDispatch } from '@/store';
import { showAlert, showToast } from '@/utils/common';
import { AddCustomerComponent } from './AddCustomerComponent';
import { AddEquipments } from './AddEquipments';
import { AddLocationComponent } from './AddLocationComponent';
import { AddSystemComponent } from './AddSystemComponent';
import { AddThermostat } from './AddThermostat';
import { creationFailureText, isMadeOf, loadCreatedSystem, systemCreator } from './createSystem';
import type { FormPayload } from './types';
import { useWizard } from './useWizard';

interface AddSystemWizardProps {
  /** The customer that the system is for. Without one the wizard begins by asking for the customer. */
  customerId?: string;
  /** The user is done: the system was created, or the wizard was given up. */
  onClose: () => void;
}

const ModalAndNextActionValues = {
  AddSystem: 'Add System',
  Next: 'Next',
  FinalizeSystem: 'Finalize System',
  Back: 'Back',
  Cancel: 'Cancel',
} as const;

const madeEarlier =
  'The system was created before you changed your entries. Please check its address, thermostats and equipment.';

const steps = [AddCustomerComponent, AddLocationComponent, AddSystemComponent, AddThermostat, AddEquipments];
const LOCATION_STEP = steps.indexOf(AddLocationComponent);

/** Creates a system step by step and opens it. Its host shows it for as long as it runs. */
export function AddSystemWizard({ customerId, onClose }: AddSystemWizardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<CustomerStack>>();

  const [createSystem] = useState(systemCreator);

  const finish = async (payload: FormPayload) => {
    let created;
    try {
      created = await createSystem(payload);
    } catch (failure) {
      stayAtSheets();
      feedback.alert('', creationFailureText(failure));
      return;
    }
    const params = await loadCreatedSystem(created.system, dispatch);
    onClose();
    if (isMadeOf(created, payload)) showToast(StringConstants.Errors.SystemCreated, 500);
    else showAlert(madeEarlier, 500);
    if (params) navigation.navigate(Routes.SystemDetail, params);
  };

  const wizard = useWizard({
    stepCount: steps.length,
    start: customerId ? LOCATION_STEP : 0,
    customer: customerId ? { id: customerId } : undefined,
    onFinish: finish,
    onCancel: onClose,
  });
  const { AddSystem, Next, FinalizeSystem, Back, Cancel } = ModalAndNextActionValues;
  const { customer } = wizard.payload;

  return (
    <ModalComponent
      visibility
      title={AddSystem}
      backActionText={wizard.isStart ? Cancel : Back}
      backAction={wizard.back}
      backKeyAction={() => askBeforeLoss(wizard.isStart && !wizard.isBusy && wizard.hasEntries, wizard.back)}
      leaveAction={() => wizard.isFinishing || askBeforeLoss(wizard.hasEntries, onClose)}
      nextActionText={wizard.isLast ? FinalizeSystem : Next}
      nextAction={() => void wizard.next()}
      page={wizard.page}
    >
      {steps.map((Step, index) => (
        // A step that was left stays as it is, and so does what was typed there. Another customer begins anew.
        <View
          key={`${index} ${index > 0 && customer && 'id' in customer ? customer.id : ''}`}
          style={index === wizard.current ? styles.step : styles.hidden}
        >
          {wizard.wasReached(index) && <Step {...wizard.stepProps(index)} />}
        </View>
      ))}
      <LoadingComponent spinner={wizard.isBusy} />
    </ModalComponent>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 }, hidden: { display: 'none' } });
