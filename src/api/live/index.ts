export { CustomerSubscriptions } from './customers';
export { SystemSubscriptions } from './systems';
