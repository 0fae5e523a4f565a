import type { Outcome } from './customers';
import type { SystemRecord } from './records';

/** The empty record while none is selected. */
export type SelectedSystem = Partial<SystemRecord>;

export type SystemAction =
  | { type: 'SET_SYSTEM'; payload: { data: SelectedSystem } }
  | { type: 'REMOVE_SYSTEM'; payload: Outcome<object> }
  | { type: 'EDIT_SYSTEM'; payload: Outcome<{ data: SelectedSystem }> }
  | { type: 'GET_UPDATED_SYSTEM'; payload: Outcome<{ data: SelectedSystem }> & { data?: SelectedSystem } };

/** The selected system as `data`, with the outcome of the last change. */
export interface SystemState {
  data?: SelectedSystem;
  status?: 'success' | 'failure';
  error?: unknown;
  system?: Record<string, never>;
}

const initialState: SystemState = { system: {} };

export function systemReducer(state = initialState, action: SystemAction): SystemState {
  switch (action.type) {
    case 'SET_SYSTEM':
    case 'REMOVE_SYSTEM':
    case 'EDIT_SYSTEM':
    case 'GET_UPDATED_SYSTEM':
      return action.payload;
    default:
      return state;
  }
}
