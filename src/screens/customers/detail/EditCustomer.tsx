import { replaceCustomer, selected } from '@/api/live/selection';
import { CustomerService } from '@/api/services';
import { failureMessage } from '@/components/common/failureMessage';
import type { Attempt } from '@/components/common/useAttempt';
import { useIsShown } from '@/components/common/useIsShown';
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
    const changes = {
      first_name,
      last_name,
      ...(phone_number !== customer.phone_number && { phone_number }),
    };
    const isSaved = await attempt(() => service.updateCustomerRequest({ id: customer.id, ...changes }), {
      done: customerUpdated,
      failed: (failure) => failureMessage(failure, customerUpdateFailed),
    });
    if (!isSaved) return;
    const current = selected.customer();
    if (current?.id === customer.id) replaceCustomer(current, { ...current, ...changes });
    if (isShown.current) onClose();
  };
  return (
    <FormSheet title={StringConstants.ActionSheetOptionsTitle.EditCustomer} isBusy={isBusy} onClose={onClose}>
      {(bindSubmitForm) => (
        <CustomerForm customer={customer} onFormSubmit={save} bindSubmitForm={bindSubmitForm} />
      )}
    </FormSheet>
  );
}
