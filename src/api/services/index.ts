export { CustomerService } from './customers';
export { EquipmentService } from './equipment';
export { FaultsService } from './faults';
export { JobsService } from './jobs';
export { LocationService } from './locations';
export { SystemService } from './systems';
export { ThermostatService } from './thermostats';
