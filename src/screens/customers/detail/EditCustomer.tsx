import { replaceCustomer, selected } from '@/api/live/selection';
import { showAnswer } from '@/api/live/showAnswer';
import { CustomerService } from '@/api/services';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import type { CustomerRecord } from '@/store/records';
import { CustomerForm, type CustomerFormValues } from '../forms/CustomerForm';
import { FormSheet } from '../forms/FormSheet';
import { texts } from './texts';

interface EditCustomerProps {
  customer: CustomerRecord;
  isBusy: boolean;
  attempt: Attempt;
  onClose: () => void;
}

const service = new CustomerService();
const { customerUpdated, customerUpdateFailed } = texts.toasts;

export function EditCustomer({ customer, isBusy, attempt, onClose }: EditCustomerProps) {
  const isShown = useIsShown();
  const save = async ({ first_name, last_name, phone_number }: CustomerFormValues) => {
    const changes = { first_name, last_name, phone_number };
    const show = () => {
      const current = selected.customer();
      if (current?.id === customer.id) replaceCustomer(current, { ...current, ...changes });
    };
    const update = () => service.updateCustomerRequest({ id: customer.id, ...changes });
    const isSaved = await attempt(() => showAnswer(update, show), {
      done: customerUpdated,
      failed: (failure) => failureMessage(failure, customerUpdateFailed),
    });
    if (isSaved && isShown.current) onClose();
  };
  return (
    <FormSheet title={StringConstants.ActionSheetOptionsTitle.EditCustomer} isBusy={isBusy} onClose={onClose}>
      {(bindSubmitForm) => (
        <CustomerForm customer={customer} onFormSubmit={save} bindSubmitForm={bindSubmitForm} />
      )}
    </FormSheet>
  );
}
