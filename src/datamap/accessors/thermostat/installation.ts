import { MathUtils } from '@/utils/math';
import type { Datamap } from '../../record';
import { amount, unit } from '../setting';

/** The codes by which thermostats name their brand. */
export enum BrandCode {
  Tovrel = 'TL',
}

export const BrandName = { getCode: ({ statBrand }: Datamap) => statBrand };

/** The thermostat's way to the cloud. */
export const AmbrixAndWifi = { ambrixConnected: ({ ambrixStatus }: Datamap) => ambrixStatus };

export const HouseSize = amount('ctOutdoorSizeofHouse', MathUtils.fill(1000, 6000, 500), unit(' sq ft'));
