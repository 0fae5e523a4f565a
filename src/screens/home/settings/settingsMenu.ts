import type { ImageSourcePropType } from 'react-native';
import { AllowedPlatforms } from '@/constants/enumerations';
import { Images, type Drawing } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { UserValidityType } from '@/constants/userValidity';
import { userValidity } from '@/store/access';
import type { LoggedInUser } from '@/store/user';
import { UserType } from '@/utils/common';
import type { SettingsStack } from './routes';

export interface SettingsMenuRow {
  title: string;
  picture?: ImageSourcePropType;
  drawing?: Drawing;
  /** The screen that the row opens; "whatsNew" shows the slides about new features. */
  opens: Exclude<keyof SettingsStack, 'Settings' | 'FaqDetailScreen'> | 'whatsNew';
}

const { Screen } = StringConstants;
const { Owner, Admin, Technician, Installer } = UserType;

const CustomizeSettings: SettingsMenuRow[] = [
  { title: 'Dashboard', picture: Images.dashboardCustomise, opens: Routes.CustomizeDashboard },
  { title: 'Customers', picture: Images.customersCustomise, opens: Routes.CustomizeCustomerListing },
  { title: 'Locations', picture: Images.locationsCustomise, opens: Routes.CustomizeLocationDisplayScreen },
];

const HelperSettings: (SettingsMenuRow & { roles: UserType[] })[] = [
  {
    title: Screen.Help,
    picture: Images.help,
    opens: Routes.Help.HelpScreen,
    roles: [Owner, Admin, Technician],
  },
  {
    title: Screen.WhatsNew,
    drawing: Images.SVGs.WhatsNew,
    opens: 'whatsNew',
    roles: [Owner, Admin, Technician, Installer],
  },
  {
    title: Screen.AccountProfile,
    picture: Images.profile,
    opens: Routes.Profile,
    roles: [Owner, Admin, Technician, Installer],
  },
];

/** What the user may open from the settings. Signing out is open to everyone. */
export function settingsMenu(user: LoggedInUser) {
  const { role_id, allowed_platforms } = user.userPreference ?? {};
  const isAllowed =
    userValidity(user) === UserValidityType.Valid && allowed_platforms?.includes(AllowedPlatforms.Mobile);
  if (!isAllowed) return { customize: [], general: [] };
  return {
    customize: role_id === Installer ? [] : CustomizeSettings,
    general: HelperSettings.filter(({ roles }) => roles.some((role) => role === role_id)),
  };
}

/** Whether a row leads the user to a screen of the settings. The news have no row, and are for everyone. */
export function isInSettingsMenu(user: LoggedInUser, screen: string): boolean {
  if (screen === Routes.News.NewsScreen) return true;
  const row = screen === Routes.Help.FaqDetailScreen ? Routes.Help.HelpScreen : screen;
  const { customize, general } = settingsMenu(user);
  return [...customize, ...general].some(({ opens }) => opens === row);
}
