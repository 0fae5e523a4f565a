import { useEffect, useRef } from 'react';
import { ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import { AppStore, useAppSelector } from '@/store';
import {
  dealerError,
  dealerFormStatus,
  dealerStatus,
  fetchDealerInfo,
  getDealerFormData,
  updateDealerForm,
} from '@/store/report';
import { emptyDealerForm, formatDealerInfo } from '@/store/reportForm';
import { isObjectEmpty } from '@/utils/common';
import { CustomerLocationForm, type ReportFormValues } from './CustomerLocationForm';
import { keepInDraft } from './draft';
import { WizardStep } from './WizardStep';

const { Reports } = StringConstants;

const keep = (values: ReportFormValues) =>
  keepInDraft(updateDealerForm({ ...emptyDealerForm, ...formatDealerInfo(values) }));

const fetchDetails = () => void AppStore.dispatch(fetchDealerInfo());

/** The second step of a report: who made it. */
export function DealerInformation({ navigation, route }: CustomerScreenProps<'DealerInformation'>) {
  const status = useAppSelector(dealerFormStatus);
  const details = useAppSelector(getDealerFormData);
  const submit = useRef<() => Promise<void>>(undefined);
  useEffect(() => {
    if (isObjectEmpty(getDealerFormData(AppStore.getState()))) fetchDetails();
  }, []);

  const content = () => {
    if (!isObjectEmpty(details)) {
      return (
        <CustomerLocationForm
          customerDetails={details}
          formType="Dealer"
          bindSubmitForm={(bound) => {
            submit.current = bound;
          }}
          onFormSubmit={(values) => {
            keep(values);
            navigation.navigate(Routes.Report.EquipmentInformation, route.params);
          }}
          onLeave={keep}
        />
      );
    }
    if (status !== dealerStatus.error) return <LoadingState />;
    return <ErrorState text={dealerError.error} onAction={fetchDetails} />;
  };

  return (
    <WizardStep title={Reports.Step2} onBack={navigation.goBack} onNext={() => void submit.current?.()}>
      {content()}
    </WizardStep>
  );
}
