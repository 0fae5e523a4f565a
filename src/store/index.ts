import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import customers from './customers';
import organizationReducer from './organization';
import report from './report';
import system from './system';
import thermostatModel from './thermostatModel';
import user, { setLoggedInUser } from './user';

const sections = combineReducers({
  customers,
  system,
  user,
  report,
  thermostatModel,
  organizationReducer,
});

/** Whoever signs out leaves nothing for the next user: all sections start afresh. */
const reducer: typeof sections = (state, action) => {
  const signsOut = setLoggedInUser.match(action) && !action.payload.userPreference;
  return sections(signsOut ? undefined : state, action);
};

export const AppStore = configureStore({
  reducer,
  // The development checks walk the whole state on every action: too slow beside datamaps and large customers.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

export type RootState = ReturnType<typeof AppStore.getState>;
export type AppDispatch = typeof AppStore.dispatch;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
