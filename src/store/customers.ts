import type { CustomerListItem, CustomerRecord, InvitedCustomerItem } from './records';

/** What an asynchronous change reports to the store in place of throwing. */
export type Outcome<Success> = ({ status: 'success' } & Success) | { status: 'failure'; error: unknown };

/** The empty record while none is selected; its identifiers alone once it was deleted. */
export type SelectedCustomer = Partial<CustomerRecord>;

export type CustomerAction =
  | { type: 'SET_CUSTOMER_LIST'; payload: CustomerListItem[] }
  | { type: 'SET_INVITED_CUSTOMER_LIST'; payload: InvitedCustomerItem[] }
  | { type: 'SET_CUSTOMER'; payload: { data: SelectedCustomer } }
  | { type: 'EDIT_CUSTOMER'; payload: Outcome<{ data: CustomerRecord }> }
  | { type: 'REMOVE_CUSTOMER'; payload: Outcome<{ customerId: string }> }
  | { type: 'REMOVE_LOCATION'; payload: Outcome<object> };

export interface CustomersState {
  customerList: CustomerListItem[];
  /** The selected customer as `data`, or the outcome of the last change. */
  customer: {
    data?: SelectedCustomer;
    status?: 'success' | 'failure';
    customerId?: string;
    error?: unknown;
  };
  invitedCustomerList?: InvitedCustomerItem[];
}

const initialState: CustomersState = { customerList: [], customer: {} };

export function customerReducer(state = initialState, action: CustomerAction): CustomersState {
  switch (action.type) {
    case 'SET_CUSTOMER_LIST':
      return { ...state, customerList: action.payload };
    case 'SET_INVITED_CUSTOMER_LIST':
      return { ...state, invitedCustomerList: action.payload };
    case 'SET_CUSTOMER':
    case 'REMOVE_LOCATION':
      return { ...state, customer: action.payload };
    case 'EDIT_CUSTOMER': {
      if (action.payload.status === 'failure') return state;
      const changed = action.payload.data;
      return {
        ...state,
        customer: action.payload,
        customerList: state.customerList.map((customer) => (customer.id === changed.id ? changed : customer)),
      };
    }
    case 'REMOVE_CUSTOMER': {
      const { payload } = action;
      if (payload.status === 'failure') return { ...state, customer: payload };
      return {
        ...state,
        customer: payload,
        customerList: state.customerList.filter((customer) => customer.id !== payload.customerId),
      };
    }
    default:
      return state;
  }
}
