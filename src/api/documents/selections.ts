/** Fields that several documents ask for, each without its surrounding braces. */

export const ENTITY_STATUS = 'id name priority';

export const REGION = 'id name short_code';

export const THERMOSTAT = `
  id
  name
  temperature
  certificate_id
  serial_number
  status { ${ENTITY_STATUS} }
  thermostat_model { id name }
`;

export const EQUIPMENT = `
  id
  model_number
  serial_number
  name
  thermostat_id
  type
  status { ${ENTITY_STATUS} }
`;

/** A system as it is pushed inside its location or customer, which name the place and the organisation. */
export const SYSTEM_IN_LOCATION = `
  id
  name
  customer_id
  status { ${ENTITY_STATUS} }
  thermostats { ${THERMOSTAT} }
  equipments { ${EQUIPMENT} }
`;

export const SYSTEM = `
  ${SYSTEM_IN_LOCATION}
  location_id
  organization_id
`;

const ADDRESS = `
  id
  address_1
  address_2
  city
  zip_code
  latitude
  longitude
  home_sold
  state { ${REGION} }
  country { ${REGION} }
  status { ${ENTITY_STATUS} }
  customer_id
`;

export const location = (system: string) => `
  ${ADDRESS}
  systems { ${system} }
`;

export const ASSIGNED_USER = 'id email first_name last_name phone_number';

export const customer = (system: string) => `
  id
  first_name
  last_name
  email
  phone_number
  status { ${ENTITY_STATUS} }
  assigned_users { ${ASSIGNED_USER} }
  locations { ${location(system)} }
`;

export const FAULT_IN_HISTORY = `
  id
  code
  name
  header
  is_active
  serial_number
  type
  reported_at
  resolved_at
  status { ${ENTITY_STATUS} }
`;

export const FAULT = `
  ${FAULT_IN_HISTORY}
  model_number
`;

export const REPORT = 'id name type report_url reporter_name notes created_at';

/** A family of equipment models, as the offline tables and the system profiles keep it. */
export const EQUIPMENT_FAMILY = `
  id
  prefix
  name
  type
  title
  description
  imageURL
  thermostat_protocol_id
  equipment_model_members { id model_number name }
  dummy_model_number
`;

export const page = (item: string) => `
  page
  pageSize
  count
  totalPages
  items { ${item} }
`;
