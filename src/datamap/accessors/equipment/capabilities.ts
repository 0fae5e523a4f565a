import { Protocol } from '../../enumerations';
import type { Datamap } from '../../record';

/** A heat pump and a gas furnace serve the house together. */
export const isDualFuel = ({ ctSystemCapCompressorHeat, ctSystemCapGasHeat }: Datamap) =>
  ctSystemCapCompressorHeat && ctSystemCapGasHeat;

/** Ductless equipment that heats is a heat pump; communicating equipment says so. */
export const hasHeatPump = (datamap: Datamap) =>
  datamap.equipmentCommunication === Protocol.CT
    ? datamap.ctSystemCapCompressorHeat
    : datamap.ctSystemCapHeat;
