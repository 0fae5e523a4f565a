import { AppStore } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { SelectedSystem } from '@/store/system';
import { setCustomer, setSystem } from '../services/actions';
import { keepUnchanged } from './keepUnchanged';

/** The customer and the system that the detail screens show, once there is one. */
export const selected = {
  customer: (): SelectedCustomer | undefined => {
    const { data } = AppStore.getState().customers.customer;
    return data?.id ? data : undefined;
  },
  system: (): SelectedSystem | undefined => {
    const { data } = AppStore.getState().system;
    return data?.id ? data : undefined;
  },
};

/** Puts a changed customer in the old one's place; screens hear of it only when something differs. */
export function replaceCustomer(old: SelectedCustomer, changed: SelectedCustomer): void {
  const merged = keepUnchanged(old, changed);
  if (merged !== old) AppStore.dispatch(setCustomer(merged));
}

export function replaceSystem(old: SelectedSystem, changed: SelectedSystem): void {
  const merged = keepUnchanged(old, changed);
  if (merged !== old) AppStore.dispatch(setSystem(merged));
}
