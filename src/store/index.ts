import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { systemProfileReducer } from '@/datamap';
import { customerReducer } from './customers';
import job from './job';
import navigation from './navigation';
import organizationReducer from './organization';
import report from './report';
import screen from './screen';
import { systemReducer } from './system';
import thermostatModel from './thermostatModel';
import { type UserAction, userReducer } from './user';

const sections = combineReducers({
  customers: customerReducer,
  system: systemReducer,
  user: userReducer,
  report,
  job,
  screen,
  navigation,
  systemProfile: systemProfileReducer,
  thermostatModel,
  organizationReducer,
});

/** Whoever signs out leaves nothing for the next user: all sections start afresh. */
const reducer: typeof sections = (state, action) => {
  const signsOut =
    action.type === 'SET_LOGGED_IN_USER' && !(action as unknown as UserAction).payload.userPreference;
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
