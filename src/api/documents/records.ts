import type * as Api from './schema.generated';

/*
 * The records that the app keeps and passes around, as the documents select them. A field that only some
 * answers or pushes carry is optional.
 */

type ItemOf<List> = NonNullable<List> extends (infer Item)[] ? Item : never;
type Loosen<Whole, Field extends keyof Whole> = Omit<Whole, Field> & Partial<Pick<Whole, Field>>;

type CustomerAnswer = NonNullable<Api.GetCustomerQuery['getCustomer']>;
type LocationAnswer = ItemOf<CustomerAnswer['locations']>;
type SystemAnswer = NonNullable<Api.GetSystemQuery['getSystem']>;

export type EntityStatus = CustomerAnswer['status'];
export type RegionRecord = ItemOf<Api.GetCountriesQuery['getCountries']>;
export type AssignedUserRecord = ItemOf<CustomerAnswer['assigned_users']>;

export type ThermostatRecord = Loosen<
  ItemOf<SystemAnswer['thermostats']>,
  'system_id' | 'thermostat_protocol' | 'model'
>;
export type EquipmentRecord = Loosen<
  ItemOf<SystemAnswer['equipments']>,
  'system_id' | 'equipment_model' | 'manual_serial_number'
>;
export type SystemRecord = Loosen<
  Omit<SystemAnswer, 'thermostats' | 'equipments'>,
  'location_id' | 'organization_id' | 'type' | 'showReports'
> & {
  thermostats?: ThermostatRecord[] | null;
  equipments?: EquipmentRecord[] | null;
};
export type LocationRecord = Omit<LocationAnswer, 'systems'> & { systems?: SystemRecord[] | null };
export type CustomerRecord = Omit<CustomerAnswer, 'locations'> & { locations?: LocationRecord[] | null };

/** A pushed customer takes the place of the listed one, and its locations carry only the address. */
export type CustomerListItem = Omit<
  NonNullable<Api.GetCustomersQuery['getCustomers']>['items'][number],
  'locations'
> & { locations?: { address_1: string; home_sold?: boolean }[] | null };
export type InvitedCustomerItem = NonNullable<
  Api.InvitedCustomersQuery['getInvitedCustomers']
>['items'][number];

export type FaultRecord = ItemOf<Api.GetThermostatAlertsQuery['getThermostatAlerts']>;
export type ReportRecord = NonNullable<Api.GetReportsQuery['getReports']>['items'][number];
