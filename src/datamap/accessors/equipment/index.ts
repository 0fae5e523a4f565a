export * from './accessories';
export * as AirHandler from './airHandler';
export * as AuxAirConditioner from './auxAirConditioner';
export * as AuxHeatSource from './auxHeatSource';
export { hasHeatPump, isDualFuel } from './capabilities';
export * as Furnace from './furnace';
export * as Outdoor from './outdoor';
export { AuxPorts, portSwitch } from './ports';
export * as ZoneBoard from './zoneBoard';
