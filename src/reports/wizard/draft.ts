import { AppStore } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { SystemRecord } from '@/store/records';
import { getCustomerData, startReport, updateCustomerData } from '@/store/report';
import type { CustomerForm } from '@/store/reportForm';
import { isObjectEmpty } from '@/utils/common';

type Change = Parameters<typeof AppStore.dispatch>[0];

const ownerOf = (systemId: string) => `${AppStore.getState().user.userPreference?.user_id ?? ''} ${systemId}`;

/** Whether the user is making a report of the system. */
export const hasDraft = (systemId: string): boolean =>
  AppStore.getState().report.draftOf === ownerOf(systemId);

/** What the entries began with, which tells them from what was typed. */
let recorded: Partial<CustomerForm> = {};

/**
 * Begins the entries of a report. Those that the same user left unfinished for the same system are taken up again;
 * anybody else's would put the wrong names on it.
 */
export function openDraft(system: SystemRecord, customer?: SelectedCustomer): void {
  const location = customer?.locations?.find(({ id }) => id === system.location_id);
  const customerData = {
    first_name: customer?.first_name ?? '',
    last_name: customer?.last_name ?? '',
    address_1: location?.address_1 ?? '',
    address_2: location?.address_2 ?? '',
    city: location?.city ?? '',
    zip_code: location?.zip_code ?? '',
    state_id: location?.state?.id ?? '',
    country_id: location?.country?.id ?? '',
  };
  const entered = getCustomerData(AppStore.getState());
  const isBegun = hasDraft(system.id) && !isObjectEmpty(entered);
  const fields = Object.keys(entered) as (keyof CustomerForm)[];
  if (isBegun && fields.some((field) => entered[field] !== (recorded[field] ?? ''))) return;
  recorded = customerData;
  AppStore.dispatch(
    isBegun ? updateCustomerData(customerData) : startReport({ draftOf: ownerOf(system.id), customerData }),
  );
}

/** For a step that is left: once the report was made or given up, there is nothing to keep. */
export function keepInDraft(change: Change): void {
  if (AppStore.getState().report.draftOf) AppStore.dispatch(change);
}
