import type { ImageSourcePropType } from 'react-native';
import { AppBrand, getBrandName } from '@/constants/brand';
import { AllowedPlatforms } from '@/constants/enumerations';
import { Images } from '@/constants/images';
import { UserValidityType } from '@/constants/userValidity';
import { AppStore } from '@/store';
import { userValidity } from '@/store/access';
import { ThermostatProtocolTypes } from './local/protocols';

export const ToolsThermostatModels = {
  AxoPlusSmart: 'Axo+ Smart',
  AxoTouchSmart: 'Axo Touch Smart',
  Smart: 'Smart',
  AxoLiteSmart: 'Axo Lite Smart',
  Axo24vSmart: 'Axo 24V Smart',
} as const;

/** A thermostat model that the tools work on. */
export interface Device {
  id: number;
  imageUrl: ImageSourcePropType;
  deviceType: string;
  brand: AppBrand;
  name: string;
  /** The stored thermostat protocol, by its name. */
  protocol: string;
  visible: boolean;
}

const { axoPlus, axoTouch, axoLite, orvikSmart } = Images.tesmorInstaller;

function getAllDevices(isValidUser: boolean, allowedPlatforms: readonly string[]): Device[] {
  const brand = getBrandName();
  const isOrvik = brand === AppBrand.Orvik;
  const isAllowed = isValidUser && allowedPlatforms.includes(AllowedPlatforms.Mobile);
  const deviceType = 'Thermostat';
  return [
    {
      id: 0,
      imageUrl: axoPlus,
      deviceType,
      brand,
      name: ToolsThermostatModels.AxoPlusSmart,
      protocol: ThermostatProtocolTypes.Unitary,
      visible: isAllowed && !isOrvik,
    },
    {
      id: 1,
      imageUrl: isOrvik ? orvikSmart : axoTouch,
      deviceType,
      brand,
      name: isOrvik ? ToolsThermostatModels.Smart : ToolsThermostatModels.AxoTouchSmart,
      protocol: ThermostatProtocolTypes.Unitary,
      visible: isAllowed,
    },
    {
      id: 2,
      imageUrl: axoLite,
      deviceType,
      brand: AppBrand.Tovrel,
      name: ToolsThermostatModels.AxoLiteSmart,
      protocol: ThermostatProtocolTypes.R33,
      visible: true,
    },
  ];
}

/** Whether the signed-in user belongs to an organisation, and what that lets them work on. */
export function ownDevices() {
  const { user } = AppStore.getState();
  const userValid = userValidity(user) === UserValidityType.Valid;
  const platforms = (user.userPreference?.allowed_platforms ?? []).filter((name) => name !== null);
  return { userValid, devices: getAllDevices(userValid, platforms).filter(({ visible }) => visible) };
}
