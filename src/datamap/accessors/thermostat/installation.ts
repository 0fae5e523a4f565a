import { MathUtils } from '@/utils/math';
import type { Datamap } from '../../record';
import { amount, NO_VALUE } from '../setting';

/** The codes by which thermostats name their brand. */
export enum BrandCode {
  Tovrel = 'TL',
}

export const BrandName = { getCode: ({ statBrand }: Datamap) => statBrand };

/** The thermostat's way to the cloud. */
export const AmbrixAndWifi = { ambrixConnected: ({ ambrixStatus }: Datamap) => ambrixStatus };

/** In square feet. */
export const HouseSize = amount('ctOutdoorSizeofHouse', MathUtils.fill(1000, 6000, 500), (_datamap, size) =>
  size === undefined ? NO_VALUE : `${size} sq ft`,
);
