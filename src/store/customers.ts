import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CustomerListItem, CustomerRecord, InvitedCustomerItem } from './records';

/** The empty record while none is selected. */
export type SelectedCustomer = Partial<CustomerRecord>;

interface CustomersState {
  customerList: CustomerListItem[];
  customer: { data?: SelectedCustomer };
  invitedCustomerList?: InvitedCustomerItem[];
}

const initialState: CustomersState = { customerList: [], customer: {} };

const customersSlice = createSlice({
  name: 'customers',
  initialState,
  reducers: {
    setCustomerList: (state, { payload }: PayloadAction<CustomerListItem[]>) => ({
      ...state,
      customerList: payload,
    }),
    setInvitedCustomerList: (state, { payload }: PayloadAction<InvitedCustomerItem[]>) => ({
      ...state,
      invitedCustomerList: payload,
    }),
    setCustomer: (state, { payload }: PayloadAction<SelectedCustomer>) => ({
      ...state,
      customer: { data: payload },
    }),
  },
});

export const { setCustomerList, setInvitedCustomerList, setCustomer } = customersSlice.actions;
export default customersSlice.reducer;
