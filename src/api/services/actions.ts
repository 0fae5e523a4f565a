import type { AppDispatch, RootState } from '@/store';
import { reportSystemChange } from '@/store/system';
import { present } from './answers';
import { EquipmentService } from './equipment';
import { SystemService } from './systems';
import { ThermostatService } from './thermostats';

export { setCustomer, setCustomerList, setInvitedCustomerList } from '@/store/customers';
export { setSystem } from '@/store/system';
export { setLoggedInUser } from '@/store/user';

/** The asynchronous actions never fail: they report to the store. */
type AsyncAction = (dispatch: AppDispatch, getState: () => RootState) => Promise<void>;

export const removeSystem =
  (id: string): AsyncAction =>
  async (dispatch) => {
    try {
      await SystemService.removeSystem(id);
      dispatch(reportSystemChange({ status: 'success' }));
    } catch (error) {
      dispatch(reportSystemChange({ status: 'failure', error }));
    }
  };

/** Reads the selected system's thermostats and equipment again. */
export const getUpdatedSystem = (): AsyncAction => async (dispatch, getState) => {
  const before = getState().system.data;
  const id = before?.id;
  // The user may open another system during the wait, and pushes may change this one.
  const selected = () => {
    const { data } = getState().system;
    return data?.id === id ? data : undefined;
  };
  try {
    const systemId = present(id, 'No system is selected');
    const [thermostats, equipments] = await Promise.all([
      ThermostatService.getThermostats(systemId),
      EquipmentService.fetchEquipments(systemId),
    ]);
    const data = selected();
    if (!data) return;
    // What was pushed meanwhile may be newer than the answer.
    if (data.thermostats !== before?.thermostats || data.equipments !== before?.equipments) {
      return await dispatch(getUpdatedSystem());
    }
    dispatch(reportSystemChange({ status: 'success', data: { ...data, thermostats, equipments } }));
  } catch (error) {
    const data = selected();
    if (data) dispatch(reportSystemChange({ status: 'failure', error, data }));
  }
};
