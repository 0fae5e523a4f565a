import type { AppDispatch, RootState } from '@/store';
import type { CustomerAction, Outcome, SelectedCustomer } from '@/store/customers';
import type { CustomerListItem, InvitedCustomerItem } from '@/store/records';
import type { SelectedSystem, SystemAction } from '@/store/system';
import type { LoggedInUser, UserAction } from '@/store/user';
import type { UpdateCustomerInput } from '@/api/documents/schema.generated';
import { present } from './answers';
import { CustomerService } from './customers';
import { EquipmentService } from './equipment';
import { LocationService } from './locations';
import { SystemService } from './systems';
import { ThermostatService } from './thermostats';

type AsyncAction = (dispatch: AppDispatch, getState: () => RootState) => Promise<void>;

const customers = new CustomerService();

export const setCustomerList = (payload: CustomerListItem[]): CustomerAction => ({
  type: 'SET_CUSTOMER_LIST',
  payload,
});

export const setInvitedCustomerList = (payload: InvitedCustomerItem[]): CustomerAction => ({
  type: 'SET_INVITED_CUSTOMER_LIST',
  payload,
});

/** The empty record clears the selection. */
export const setCustomer = (data: SelectedCustomer): CustomerAction => ({
  type: 'SET_CUSTOMER',
  payload: { data },
});

/** The empty record clears the selection. */
export const setSystem = (data: SelectedSystem): SystemAction => ({ type: 'SET_SYSTEM', payload: { data } });

/** The empty record signs the user out. */
export const setLoggedInUser = (user: LoggedInUser): UserAction => ({
  type: 'SET_LOGGED_IN_USER',
  payload: { ...user },
});

/** The asynchronous actions never fail: they report to the store. */
async function outcome<Success extends object>(work: () => Promise<Success>): Promise<Outcome<Success>> {
  try {
    return { status: 'success', ...(await work()) };
  } catch (error) {
    return { status: 'failure', error };
  }
}

export const getUpdatedCustomer =
  (customerId: string): AsyncAction =>
  async (dispatch) => {
    const payload = await outcome(async () => ({
      data: present(await customers.getCustomer(customerId), 'Failed to get customer'),
    }));
    dispatch({ type: 'EDIT_CUSTOMER', payload });
  };

export const editCustomer =
  (customer: UpdateCustomerInput): AsyncAction =>
  async (dispatch) => {
    const payload = await outcome(async () => {
      const { data } = await customers.updateCustomerRequest(customer);
      return { data: present(data?.updateCustomer, 'Failed to update customer') };
    });
    dispatch({ type: 'EDIT_CUSTOMER', payload });
  };

export const removeCustomer =
  (customerId: string): AsyncAction =>
  async (dispatch) => {
    const payload = await outcome(async () => {
      await customers.deleteCustomerRequest(customerId);
      return { customerId };
    });
    dispatch({ type: 'REMOVE_CUSTOMER', payload });
  };

export const removeLocation =
  (id: string): AsyncAction =>
  async (dispatch) => {
    const payload = await outcome(async () => {
      await LocationService.deleteLocationRequest(id);
      return {};
    });
    dispatch({ type: 'REMOVE_LOCATION', payload });
  };

export const removeSystem =
  (id: string): AsyncAction =>
  async (dispatch) => {
    const payload = await outcome(async () => {
      await SystemService.removeSystem(id);
      return {};
    });
    dispatch({ type: 'REMOVE_SYSTEM', payload });
  };

export const editSystem =
  (id: string, name: string): AsyncAction =>
  async (dispatch, getState) => {
    const payload = await outcome(async () => {
      const { data } = await SystemService.updateSystem(id, name);
      const changed = present(data?.updateSystem, 'Failed to update system');
      return { data: { ...getState().system.data, name: changed.name } };
    });
    // The user may have opened another system during the wait.
    if (getState().system.data?.id === id) dispatch({ type: 'EDIT_SYSTEM', payload });
  };

/** Reads the selected system's thermostats and equipment again. */
export const getUpdatedSystem = (): AsyncAction => async (dispatch, getState) => {
  const id = getState().system.data?.id;
  const payload = await outcome(async () => {
    const systemId = present(id, 'No system is selected');
    const [thermostats, equipments] = await Promise.all([
      ThermostatService.getThermostats(systemId),
      EquipmentService.fetchEquipments(systemId),
    ]);
    return { thermostats, equipments };
  });
  // The user may have opened another system during the wait, and pushes may have changed this one.
  const { data } = getState().system;
  if (data?.id !== id) return;
  if (payload.status === 'failure') {
    dispatch({ type: 'GET_UPDATED_SYSTEM', payload: { ...payload, data } });
  } else {
    const { status, ...lists } = payload;
    dispatch({ type: 'GET_UPDATED_SYSTEM', payload: { status, data: { ...data, ...lists } } });
  }
};
