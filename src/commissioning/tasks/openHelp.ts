import { CommonActions } from '@react-navigation/native';
import { Routes } from '@/constants/routes';
import type { CommissioningNavigation } from '@/routes/commissioning';

/** Opens help on finding a thermostat's identifier, above the jobs. */
export const openHelp = (
  navigation: CommissioningNavigation,
  screen: 'SelectAddThermostatType' | 'ThermostatSerialNumberHelp',
): void =>
  navigation.dispatch(
    CommonActions.navigate(Routes.ModalStackNavigator, { inModal: true, screen, initial: true }),
  );
