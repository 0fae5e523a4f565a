/*
 * Chooses the thermostat types on offer by the app's brand, once when the module loads; the ids
 * are list keys, and the names tell the help pages which type was picked.
 */
import { isAppOrvik } from '@/constants/brand';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';

const { ThermostatTypes } = StringConstants.TesmorInstaller;
const { axoPlusSmartThermostat, axoTouchThermostat } = Images.SVGs.thermostatIcons;

/** The thermostats that jobs of the app's brand take. */
export const displayThermostatTypes = isAppOrvik()
  ? [{ id: '1', name: ThermostatTypes.Orvik, icon: axoTouchThermostat }]
  : [
      { id: '1', name: ThermostatTypes.TovrelAxoPlus, icon: axoPlusSmartThermostat },
      { id: '2', name: ThermostatTypes.TovrelAxoTouch, icon: axoTouchThermostat },
    ];
