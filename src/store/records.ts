export type {
  AssignedUserRecord,
  CustomerListItem,
  CustomerRecord,
  EntityStatus,
  EquipmentRecord,
  InvitedCustomerItem,
  LocationRecord,
  RegionRecord,
  SystemRecord,
  ThermostatRecord,
} from '@/api/documents/records';
