/*
 * Holds the table of tools for thermostats and answers which of them a model and its user get.
 * `toolsOf` filters the table for one model, and `hasTool` runs that filter over the devices from
 * `ownDevices` to look for one title. A tool is known by its title alone, so titles must stay
 * distinct.
 */
import type { ImageSourcePropType } from 'react-native';
import { AppBrand, getBrandName } from '@/constants/brand';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { ownDevices, ToolsThermostatModels } from '../devices';

const { NavigationCard } = StringConstants.TesmorInstaller;
const { ToolsCard } = StringConstants.Tools;
const { AxoPlusSmart, AxoTouchSmart, Smart, AxoLiteSmart } = ToolsThermostatModels;

export interface Tool {
  /** Heads the card. The store remembers it as the way by which the user came. */
  title: string;
  description: string;
  picture: ImageSourcePropType;
  models: readonly string[];
  needsValidUser?: boolean;
}

/**
 * Settled once, when the module loads. Each brand but Tovrel gets the OV set.
 */
const pictures = getBrandName() === AppBrand.Tovrel ? Images.TL : Images.OV;
const unitaryModels = [AxoPlusSmart, AxoTouchSmart, Smart];

const tools: readonly Tool[] = [
  {
    title: NavigationCard.Cloudcommission.Title,
    description: ToolsCard.CloudCommissioning,
    picture: pictures.cloudCommissioning,
    models: unitaryModels,
  },
  {
    title: NavigationCard.ApplyProfile.Title,
    description: ToolsCard.ApplyProfiles,
    picture: pictures.applyProfile,
    models: [AxoLiteSmart],
  },
  {
    title: NavigationCard.SetupWifi.Title,
    description: ToolsCard.SetupWifi,
    picture: pictures.setupWifi,
    models: [AxoLiteSmart],
  },
  {
    title: NavigationCard.SystemProfiles.Title,
    description: ToolsCard.SystemProfiles,
    picture: pictures.systemProfile,
    models: [...unitaryModels, AxoLiteSmart],
    needsValidUser: true,
  },
];

/**
 * Keeps the table's order; a model that no tool names gives an empty list. For AxoLiteSmart an
 * invalid user gets ApplyProfile and SetupWifi, and a valid one SystemProfiles as well.
 */
export const toolsOf = (model: string, isValidUser: boolean): Tool[] =>
  tools.filter(({ models, needsValidUser }) => models.includes(model) && (isValidUser || !needsValidUser));

/** Whether one of the signed-in user's devices has the tool. */
export function hasTool(wanted: string): boolean {
  // Read anew at each call. Without devices the answer is false.
  const { userValid, devices } = ownDevices();
  return devices.some(({ name }) => toolsOf(name, userValid).some(({ title }) => title === wanted));
}
