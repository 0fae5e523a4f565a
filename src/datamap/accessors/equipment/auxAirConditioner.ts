import { MathUtils } from '@/utils/math';
import type { Datamap } from '../../record';
import { amount, choice, percent, place, toggle, unit } from '../setting';
import { airflowTrims, blowerOffDelays, blowerOnDelays, coolProfiles } from './airflow';
import * as Furnace from './furnace';
import * as Outdoor from './outdoor';

/** A 24 V condenser is wired to a furnace that no communicating outdoor unit serves. */
export const supported = (datamap: Datamap) =>
  Furnace.connected(datamap) &&
  !Outdoor.connected(datamap) &&
  Furnace.modelName(datamap) !== undefined &&
  !Furnace.isQavQ(datamap) &&
  !Furnace.isULNFurnace(datamap) &&
  !Furnace.isOrvikBrandedR410aFurnace(datamap) &&
  !Furnace.isHalvernBrandedR410aFurnace(datamap);

export const configurable = (datamap: Datamap) =>
  supported(datamap) && Furnace.isTovrelBrandedR410aFurnace(datamap);

export const Connection = toggle('ctIFC24ACExists', { off: 0, on: 1 }, { supported });

/** The furnace reports none of these until they are chosen, so what it reports does not decide. */
const offered = { supported };

export const AirflowVolume = place(
  'ctIFCCoolCFMNonCT',
  MathUtils.fill(400, 2000, 100),
  unit(' CFM'),
  offered,
);
export const CoolAirflowTrim = place('ctIFCCoolAirflowTrimNonCT', airflowTrims, percent, offered);
export const CoolProfile = choice(
  'ctIFCCoolAirflowProfileNonCT',
  coolProfiles.map(([code, title]) => [code, title] as const),
  offered,
);
export const CoolAirflowOnDelay = amount('ctIFCCoolOnDelayNonCT', blowerOnDelays, unit(' sec'), offered);
export const CoolAirflowOffDelay = amount('ctIFCCoolOffDelayNonCT', blowerOffDelays, unit(' sec'), offered);
