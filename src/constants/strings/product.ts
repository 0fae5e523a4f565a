import { AppBrand, getBrandName, suffixedBrandName } from '../brand';

/** The brand never changes within a run, so the texts are joined with it once. */
export const brand = getBrandName();
export const isTovrel = brand === AppBrand.Tovrel;
export const product = suffixedBrandName(brand);
