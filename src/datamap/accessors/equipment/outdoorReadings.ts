/** What the outdoor unit and the coil behind it measure. */
import type { Datamap } from '../../record';
import { reading, unit } from '../setting';
import { testState } from '../testState';
import { difference, firstReported, plain } from './readings';

export const CompressorCurrent = plain('ctCompressorCurrent');
export const CompressorHeatRequestedDemand = plain('ctOutdoorHeatRequestedDemand');
export const InverterCurrent = plain('ctInverterCurrent');
export const InverterFinTemp = plain('ctInverterFinTemp');
export const LiquidEEVOpening = plain('ctOutdoorEEVOpening');
export const SuctionPressure = plain('ctOutdoorSuctionPressure');

export const OutdoorFanSpeed = reading('ctOutdoorFanRPM', unit(' RPM'));
export const OutdoorFanCurrent = plain('ctODFanMotorCurrent');

export const IndoorPower = plain('ctIndoorPower');
export const OutdoorPower = plain('ctOutdoorPower');
export const RatedPowerCooling = plain('ctCoolingRatedPower');
export const RatedPowerHeating = plain('ctHeatingRatedPower');
export const IndoorRatedCFM = plain('ctIndoorRatedCFM');

export const IndoorSuperheat = firstReported(
  difference('ctAHSuperHeatValue'),
  difference('ctEEVCoilSuperHeatValue'),
);
export const SubcoolTemperature = firstReported(
  difference('ctAHSubCoolValue'),
  difference('ctEEVCoilSubCoolValue'),
);

/** How far the outdoor unit stands above or below the indoor unit. */
export const VerticalRise = plain('ctOutdoorVerticalRise');

/** Such as R-410A. */
export const refrigerantType = ({ ctAHRefrigerantType }: Datamap) => ctAHRefrigerantType.trim() || undefined;

export const SystemTestStatus = testState('ctOutdoorSystemVerificationTest');
export const ChargeStatus = testState('ctOutdoorChargeMode');
