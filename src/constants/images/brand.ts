import { AppBrand, getBrandName } from '../brand';
import { bitmaps } from './bitmaps';

const Tovrel = { loginBackground: bitmaps.loginBackgroundTovrel, brandLogo: bitmaps.logoTovrel };
const Orvik = { loginBackground: bitmaps.loginBackgroundOrvik, brandLogo: bitmaps.logoOrvik };

/** The pictures of the app's start, apart from the table of all pictures: that takes time to build. */
export const signInPictures = { Tovrel, Orvik };

export const ownSignInPictures = getBrandName() === AppBrand.Tovrel ? Tovrel : Orvik;
