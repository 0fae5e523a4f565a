import { useRef, useState } from 'react';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import { AppStore } from '@/store';
import { getCustomerData, resetReportData, updateCustomerData } from '@/store/report';
import { formatCustomerInfo } from '@/store/reportForm';
import { showAlertWithTwoButtons } from '@/utils/common';
import { CustomerLocationForm, type ReportFormValues } from './CustomerLocationForm';
import { keepInDraft } from './draft';
import { WizardStep } from './WizardStep';

const { Alert, Reports } = StringConstants;

const keep = (values: ReportFormValues) => keepInDraft(updateCustomerData(formatCustomerInfo(values)));

/** The first step of a report: whose home it is about. */
export function CustomerInformation({ navigation, route }: CustomerScreenProps<'CustomerInformation'>) {
  const { reportType } = route.params;
  const [customerDetails] = useState(() => getCustomerData(AppStore.getState()));
  const submit = useRef<() => Promise<void>>(undefined);

  const confirmCancel = () =>
    showAlertWithTwoButtons(
      Alert.Title.Warning,
      reportType === 'Commissioning'
        ? Alert.Message.CommissioningReportCancel
        : Alert.Message.HomeOwnerReportCancel,
      Alert.ButtonTitle.Ok,
      () => {
        AppStore.dispatch(resetReportData());
        navigation.goBack();
      },
    );
  useBackAction(confirmCancel);

  return (
    <WizardStep title={Reports.Step1} onBack={confirmCancel} onNext={() => void submit.current?.()}>
      <CustomerLocationForm
        customerDetails={customerDetails}
        formType="Customer"
        bindSubmitForm={(bound) => {
          submit.current = bound;
        }}
        onFormSubmit={(values) => {
          keep(values);
          navigation.navigate(Routes.Report.DealerInformation, route.params);
        }}
        onLeave={keep}
      />
    </WizardStep>
  );
}
