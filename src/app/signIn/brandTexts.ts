/*
 * Picks the sign-in texts by brand; AppBrand.Other is no key of the text tables, so it borrows the
 * texts of Tovrel.
 */
import { AppBrand } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';

const { Title, WelcomeMessage } = StringConstants.Login;

const textFor = (texts: Record<'Tovrel' | 'Orvik' | 'Halvern', string>, brand: AppBrand): string =>
  brand === AppBrand.Other ? texts.Tovrel : texts[brand];

export const getAppTitle = (brand: AppBrand) => textFor(Title, brand);
export const getLoginWelcomeMessage = (brand: AppBrand) => textFor(WelcomeMessage, brand);
