/** The cloud's business records as the store holds them. Documents select different parts of a record, so all but its id may be absent. */
type Maybe<Value> = Value | null;

export interface EntityStatus {
  id?: string;
  name?: Maybe<string>;
  priority?: Maybe<number>;
}

export interface RegionRecord {
  id: string;
  name?: Maybe<string>;
  short_code?: Maybe<string>;
}

export interface ThermostatRecord {
  id: string;
  name?: Maybe<string>;
  temperature?: Maybe<number>;
  certificate_id?: Maybe<string>;
  serial_number?: Maybe<string>;
  model?: Maybe<string>;
  system_id?: Maybe<string>;
  status?: Maybe<EntityStatus>;
  thermostat_model?: Maybe<{ id: string; name?: Maybe<string> }>;
  thermostat_protocol?: Maybe<{ id: string; name?: Maybe<string> }>;
}

export interface EquipmentRecord {
  id: string;
  model_number?: Maybe<string>;
  serial_number?: Maybe<string>;
  manual_serial_number?: Maybe<string>;
  name?: Maybe<string>;
  type?: Maybe<string>;
  thermostat_id?: Maybe<string>;
  system_id?: Maybe<string>;
  equipment_model?: Maybe<{ id: string }>;
  status?: Maybe<EntityStatus>;
}

export interface SystemRecord {
  id: string;
  name?: Maybe<string>;
  type?: Maybe<string>;
  showReports?: Maybe<boolean>;
  customer_id?: Maybe<string>;
  location_id?: Maybe<string>;
  organization_id?: Maybe<string>;
  status?: Maybe<EntityStatus>;
  thermostats?: Maybe<ThermostatRecord[]>;
  equipments?: Maybe<EquipmentRecord[]>;
}

export interface LocationRecord {
  id: string;
  address_1?: Maybe<string>;
  address_2?: Maybe<string>;
  city?: Maybe<string>;
  zip_code?: Maybe<string>;
  latitude?: Maybe<number>;
  longitude?: Maybe<number>;
  home_sold?: Maybe<boolean>;
  state?: Maybe<RegionRecord>;
  country?: Maybe<RegionRecord>;
  customer_id?: Maybe<string>;
  organization_id?: Maybe<string>;
  status?: Maybe<EntityStatus>;
  systems?: Maybe<SystemRecord[]>;
}

export interface AssignedUserRecord {
  id: string;
  email?: Maybe<string>;
  first_name?: Maybe<string>;
  last_name?: Maybe<string>;
  phone_number?: Maybe<string>;
}

export interface CustomerRecord {
  id: string;
  first_name?: Maybe<string>;
  last_name?: Maybe<string>;
  email?: Maybe<string>;
  phone_number?: Maybe<string>;
  organization_id?: Maybe<string>;
  status?: Maybe<EntityStatus>;
  assigned_users?: Maybe<AssignedUserRecord[]>;
  locations?: Maybe<LocationRecord[]>;
}

export interface InvitedCustomerRecord {
  id: string;
  email?: Maybe<string>;
  type?: Maybe<string>;
  invitation_created_at?: Maybe<string>;
  invitation_declined_at?: Maybe<string>;
}

/** What a section holds when nothing is selected: the empty record. */
export type Selected<Record> = Record | { [Field in keyof Record]?: undefined };
