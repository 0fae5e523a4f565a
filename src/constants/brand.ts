import { device } from '@/platform/device';
import { supportContacts } from './externalContacts';

export const AppBrand = {
  Tovrel: 'Tovrel',
  Orvik: 'Orvik',
  Halvern: 'Halvern',
  Other: 'Other',
} as const;
export type AppBrand = (typeof AppBrand)[keyof typeof AppBrand];

export const AppBrandCode = {
  Tovrel: 'TL',
  Orvik: 'OV',
  Halvern: 'HV',
  Other: 'OTH',
} as const;
export type AppBrandCode = (typeof AppBrandCode)[keyof typeof AppBrandCode];

export interface SupportContact {
  readonly phone: string;
  readonly email: string;
}

const orvikBundles = ['com.orvik.cloud.service', 'com.orvik.cloud.Service'];

const tovrelProduct = 'Tovrel Axo';
const productNames: Record<string, string> = {
  [AppBrand.Tovrel]: tovrelProduct,
  [AppBrand.Orvik]: 'Orvik',
  [AppBrand.Halvern]: 'Halvern',
  [AppBrand.Other]: 'Others',
};

export function isAppOrvik(): boolean {
  return orvikBundles.includes(device.bundleIdentifier());
}

/** The brand of this build; a build of no known brand is a Tovrel one. */
export function getBrandName(): 'Tovrel' | 'Orvik' {
  return isAppOrvik() ? AppBrand.Orvik : AppBrand.Tovrel;
}

export function getBrandCode(): 'TL' | 'OV' {
  return AppBrandCode[getBrandName()];
}

export const getAppBrand = getBrandCode;

/** The product name that texts put before words such as "Cloud Services" or "Home app". */
export function suffixedBrandName(brand?: string | null): string {
  if (!brand) return getBrandName();
  return productNames[brand] ?? tovrelProduct;
}

export function getBrandHelpDetails(brand: string): SupportContact | undefined {
  return (supportContacts as Record<string, SupportContact>)[brand];
}
