import { AppBrand, getBrandName } from '@/constants/brand';
import { AllowedPlatforms } from '@/constants/enumerations';
import { Routes } from '@/constants/routes';
import { UserValidityType } from '@/constants/userValidity';
import { UserType } from '@/utils/common';
import { AppStore } from './index';
import type { LoggedInUser } from './user';

export function userValidity(user?: LoggedInUser | null): UserValidityType {
  if (!user?.userPreference) return UserValidityType.NotLoggedIn;
  if (!user.userPreference.isvalid) return UserValidityType.Invalid;
  return user.email ? UserValidityType.Valid : UserValidityType.NotLoggedIn;
}

/** Whether the signed-in user belongs to the other brand's app. */
export function isInvalidBrandLogin(): boolean {
  const otherBrand = getBrandName() === AppBrand.Tovrel ? AppBrand.Orvik : AppBrand.Tovrel;
  return AppStore.getState().user.userPreference?.brand === otherBrand;
}

/** Whether the signed-in user sees the bottom tab of a route. */
export function isTabVisible(route: string): boolean {
  const { user } = AppStore.getState();
  const crossed = isInvalidBrandLogin();
  const installer = user.userPreference?.role_id === UserType.Installer;
  const mobile = user.userPreference?.allowed_platforms?.includes(AllowedPlatforms.Mobile) ?? false;

  switch (route) {
    case Routes.Dashboard:
      return !(installer && !crossed && mobile);
    case Routes.Customers:
    case Routes.Locations:
      return userValidity(user) === UserValidityType.Valid && !installer && !crossed && mobile;
    case Routes.Tools:
    case Routes.Settings:
      return !crossed;
    default:
      return false;
  }
}
