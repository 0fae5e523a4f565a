export { CustomerSubscriptions } from './customers';
export { EquipmentsSubscriptions } from './equipment';
export { SystemSubscriptions } from './systems';
export { ThermostatsSubscriptions } from './thermostats';
