/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type OrderBy =
  | 'ASC'
  | 'DESC';

/** The statuses that a listing can be narrowed to, and the customers assigned to the caller. */
export type ListingFilterValue =
  | 'Critical'
  | 'NeedsAttention'
  | 'Minor'
  | 'Reminder'
  | 'Online'
  | 'Offline'
  | 'NoAccess'
  | 'MyAssignedCustomers';

export type CustomerSortByOptions =
  | 'name'
  | 'location'
  | 'status';

export type InvitedCustomerSortByOptions =
  | 'date';

export type CreateCustomerInput = {
  first_name: string;
  last_name: string;
  email: string;
  phone_number: string;
};

export type UpdateCustomerInput = {
  id: string | number;
  first_name?: string | null | undefined;
  last_name?: string | null | undefined;
  phone_number?: string | null | undefined;
};

export type CreateLocationInput = {
  address_1: string;
  address_2?: string | null | undefined;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  city: string;
  country_id: string | number;
  state_id: string | number;
  zip_code: string;
};

export type UpdateLocationInput = {
  id: string | number;
  address_1?: string | null | undefined;
  address_2?: string | null | undefined;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  city?: string | null | undefined;
  country_id?: string | number | null | undefined;
  state_id?: string | number | null | undefined;
  zip_code?: string | null | undefined;
};

export type CreateSystemInput = {
  /** One of the organisation's customers, or the details of a new one. */
  customer_id?: string | number | null | undefined;
  customer?: CreateCustomerInput | null | undefined;
  /** One of the customer's locations, or the address of a new one. */
  location_id?: string | number | null | undefined;
  location?: CreateLocationInput | null | undefined;
  name: string;
  thermostats: Array<SystemThermostatInput>;
  equipments: Array<SystemEquipmentInput>;
};

export type SystemThermostatInput = {
  certificate_id: string;
  serial_number: string;
  thermostat_model_id: string | number;
};

export type SystemEquipmentInput = {
  model_number: string;
  serial_number?: string | null | undefined;
  type: string;
  name: string;
};

export type UpdateSystemInput = {
  id: string | number;
  name: string;
};

export type ThermostatModelType =
  | 'Orvik'
  | 'AxoTouch'
  | 'AxoPlus'
  | 'AxoLite'
  | 'Halvern';

export type ThermostatGraphRangeInput = {
  startRange: string;
  endRange: string;
};

export type CreateThermostatInput = {
  thermostat_model_id: string | number;
  certificate_id: string;
  serial_number: string;
  system_id: string | number;
};

export type UpdateThermostatInput = {
  id: string | number;
  thermostat_model_id: string | number;
  certificate_id: string;
  serial_number: string;
};

export type CreateEquipmentInput = {
  model_number: string;
  type: string;
  name: string;
  serial_number?: string | null | undefined;
  system_id: string | number;
};

export type UpdateEquipmentInput = {
  id: string | number;
  model_number: string;
  type: string;
  name: string;
  serial_number?: string | null | undefined;
  manual_serial_number?: string | null | undefined;
  system_id?: string | number | null | undefined;
};

export type UserPreferenceDataInput = {
  temperature?: string | null | undefined;
  send_email_critical?: boolean | null | undefined;
};

export type UpdateProfileInput = {
  phone_number: string;
};

export type APP =
  | 'TVXS'
  | 'OVS';

export type DeviceType =
  | 'ios'
  | 'android';

export type NewsFilter =
  | 'published'
  | 'all';

export type FaqFilter =
  | 'published'
  | 'all';

export type SupportSort =
  | 'Created'
  | 'Published';

export type ApplicationBrand =
  | 'Tovrel'
  | 'Orvik';

export type ReportSortByOptions =
  | 'created_at';

export type ReportInput = {
  system_id: string | number;
  customer_info: ReportCustomerInput;
  dealer_info: ReportDealerInput;
  reporter_name: string;
  report_name: string;
  reportType: string;
  preview: boolean;
  notes?: string | null | undefined;
  timezone: string;
};

export type ReportCustomerInput = {
  first_name?: string | null | undefined;
  last_name?: string | null | undefined;
  address_1?: string | null | undefined;
  address_2?: string | null | undefined;
  city?: string | null | undefined;
  state_id?: string | number | null | undefined;
  zip_code?: string | null | undefined;
};

export type ReportDealerInput = {
  name?: string | null | undefined;
  phone_number?: string | null | undefined;
  email?: string | null | undefined;
  website?: string | null | undefined;
  address_1?: string | null | undefined;
  address_2?: string | null | undefined;
  city?: string | null | undefined;
  state_id?: string | number | null | undefined;
  zip_code?: string | null | undefined;
};

export type CreateJobInput = {
  address_1: string;
  address_2?: string | null | undefined;
  city: string;
  zip_code: string;
  county?: string | null | undefined;
  state_id: string | number;
  country_id: string | number;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
};

export type UpdateJobInput = {
  id: string | number;
  address_1: string;
  address_2?: string | null | undefined;
  city: string;
  zip_code: string;
  county?: string | null | undefined;
  state_id: string | number;
  country_id: string | number;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
};

export type CompleteJobInviteCustomer = {
  first_name: string;
  last_name: string;
  email: string;
  email_homeowner_report: boolean;
  job_id: string | number;
};

export type JobStep =
  | 'apply_profile'
  | 'system_test'
  | 'run_charges';

export type RemoteAccess =
  | 'NoAccess'
  | 'FullAccess'
  | 'Waiting';

export type AddJobThermostatInput = {
  job_id: string | number;
  certificate_id: string;
  is_zone_board: boolean;
  is_zone_1: boolean;
};

export type RunTestInput = {
  job_thermostat_id: string | number;
  total_line_set?: string | number | null | undefined;
  liquid_line_diameter?: string | number | null | undefined;
  suction_diameter?: string | number | null | undefined;
  weight?: string | number | null | undefined;
  required_trim_charge?: number | null | undefined;
  skip_status?: boolean | null | undefined;
  orientation?: string | null | undefined;
};

export type VerifyChargeInput = {
  job_thermostat_id: string | number;
  added_charge?: string | number | null | undefined;
  recommended_charge?: string | number | null | undefined;
  skip_status: boolean;
  timezone?: string | null | undefined;
};

export type VerifyChargeEnd =
  | 'complete'
  | 'stop';

export type CompleteVerifyChargeInput = {
  id: string | number;
  job_thermostat_id: string | number;
  verify_charge_status: VerifyChargeEnd;
};

export type SystemProfileInput = {
  id: string | number;
  name: string;
  description?: string | null | undefined;
  thermostat_protocol_id: string | number;
  settings: string;
  equipment_model_ids?: Array<string | number | null | undefined> | null | undefined;
  thermostat_model_id?: string | number | null | undefined;
};

export type SystemProfileEditInput = {
  id: string | number;
  name?: string | null | undefined;
  description?: string | null | undefined;
  settings?: string | null | undefined;
};

export type ProtocolName =
  | 'All'
  | 'Unitary'
  | 'R33'
  | 'Q5Q6';

export type equipmentModelInput = {
  protocolName?: ProtocolName | null | undefined;
  is_system_profile_supported?: boolean | null | undefined;
};

export type GetAppVersionQueryVariables = Exact<{
  app?: APP | null | undefined;
}>;


export type GetAppVersionQuery = { getAppVersion: { ios_supported_version: string, ios_current_version: string, android_supported_version: string, android_current_version: string, optional_message: string | null, force_message: string | null } | null };

export type GetFaqDataQueryVariables = Exact<{
  filter?: FaqFilter | null | undefined;
  sortBy?: SupportSort | null | undefined;
  brand?: ApplicationBrand | null | undefined;
}>;


export type GetFaqDataQuery = { getFaqs: Array<{ id: string, question: string, answer: string, published: boolean }> | null };

export type GetApplicationUpdateVisibleQueryVariables = Exact<{
  user_id: string | number;
  device_type: DeviceType;
}>;


export type GetApplicationUpdateVisibleQuery = { getApplicationUpdateVisible: { is_seen: boolean, display_whatsnew: boolean } | null };

export type GetMaintenanceNotificationsQueryVariables = Exact<{
  app: APP;
  platform: DeviceType;
}>;


export type GetMaintenanceNotificationsQuery = { maintenanceNotifications: Array<{ id: string, severity: string, maintenance_type: string, start_date: string, end_date: string, translations: { en: { message: string | null, popup_content: { title: string | null, message: string | null, footer_message: string | null, button: { text: string | null, link: string | null } | null, image: { caption: string | null, link: string | null } | null } | null } | null, fr: { message: string | null, popup_content: { title: string | null, message: string | null, footer_message: string | null, button: { text: string | null, link: string | null } | null, image: { caption: string | null, link: string | null } | null } | null } | null, es: { message: string | null, popup_content: { title: string | null, message: string | null, footer_message: string | null, button: { text: string | null, link: string | null } | null, image: { caption: string | null, link: string | null } | null } | null } | null } }> | null };

export type GetNewsDataQueryVariables = Exact<{
  pageSize?: number | null | undefined;
  page?: number | null | undefined;
  filter?: NewsFilter | null | undefined;
  sortBy?: SupportSort | null | undefined;
}>;


export type GetNewsDataQuery = { getNewsList: { page: number, pageSize: number, count: number, totalPages: number, items: Array<{ id: string, title: string, description: string, image: string | null, published: boolean, created_at: string, published_at: string | null }> } | null };

export type OnNewsCreateSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type OnNewsCreateSubscription = { onNewsCreate: { id: string, title: string, description: string, image: string | null, published: boolean, created_at: string } | null };

export type OnNewsDeleteSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type OnNewsDeleteSubscription = { onNewsDelete: { id: string } | null };

export type OnNewsUpdateSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type OnNewsUpdateSubscription = { onNewsUpdate: { id: string, title: string, description: string, image: string | null, published: boolean, created_at: string } | null };

export type SetApplicationUpdateVisibleMutationVariables = Exact<{
  user_id: string | number;
  device_type: DeviceType;
}>;


export type SetApplicationUpdateVisibleMutation = { updateApplicationUpdateVisible: boolean | null };

export type CustomerCountUpdateQuerySubscriptionVariables = Exact<{
  organizationId: string | number;
}>;


export type CustomerCountUpdateQuerySubscription = { onCustomerCountUpdate: { organization_id: string, customer_count: { active: number, invited: number } } | null };

export type CustomersWidgetInvitationCreatedSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type CustomersWidgetInvitationCreatedSubscription = { onInvitedCustomerCreate: { id: string } | null };

export type CustomersWidgetInvitationDeletedSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type CustomersWidgetInvitationDeletedSubscription = { onInvitedCustomerDelete: { id: string } | null };

export type InvitedCustomersQueryVariables = Exact<{
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
  orderBy?: Array<OrderBy | null | undefined> | OrderBy | null | undefined;
  sortBy?: Array<InvitedCustomerSortByOptions | null | undefined> | InvitedCustomerSortByOptions | null | undefined;
}>;


export type InvitedCustomersQuery = { getInvitedCustomers: { __typename: 'InvitedCustomerPage', page: number, pageSize: number, count: number, totalPages: number, items: Array<{ __typename: 'InvitedCustomer', id: string, email: string, type: string, invitation_created_at: string | null, invitation_declined_at: string | null }> } | null };

export type AssignUsersToCustomerMutationVariables = Exact<{
  customerId: string | number;
  user_ids: Array<string | number> | string | number;
}>;


export type AssignUsersToCustomerMutation = { assignUsersToCustomer: { id: string, organization_id: string, users: Array<{ id: string }> | null } | null };

export type DeleteCustomerMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteCustomerMutation = { deleteCustomer: { id: string } | null };

export type GetAssignedUsersQueryVariables = Exact<{
  id: string | number;
}>;


export type GetAssignedUsersQuery = { getCustomer: { id: string, assigned_users: Array<{ id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null }> | null } | null };

export type GetCustomerQueryVariables = Exact<{
  id: string | number;
}>;


export type GetCustomerQuery = { getCustomer: { id: string, first_name: string, last_name: string, email: string | null, phone_number: string | null, status: { id: number, name: string, priority: number }, assigned_users: Array<{ id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null }> | null, locations: Array<{ id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, location_id: string, organization_id: string, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null }> | null } | null };

export type GetCustomersQueryVariables = Exact<{
  query?: string | null | undefined;
  pageSize?: number | null | undefined;
  page?: number | null | undefined;
  orderBy?: Array<OrderBy | null | undefined> | OrderBy | null | undefined;
  sortBy?: Array<CustomerSortByOptions | null | undefined> | CustomerSortByOptions | null | undefined;
  filter?: Array<ListingFilterValue> | ListingFilterValue | null | undefined;
}>;


export type GetCustomersQuery = { getCustomers: { page: number, pageSize: number, count: number, totalPages: number, items: Array<{ id: string, first_name: string, last_name: string, email: string | null, phone_number: string | null, status: { name: string }, locations: Array<{ address_1: string, home_sold: boolean }> | null }> } | null };

export type GetInvitedCustomersCountQueryVariables = Exact<{ [key: string]: never; }>;


export type GetInvitedCustomersCountQuery = { getCustomerCount: { active: number, invited: number } | null };

export type GetUsersToAssignCustomerQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUsersToAssignCustomerQuery = { getUsersToAssignCustomer: Array<{ id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null }> | null };

export type InviteCustomersMutationVariables = Exact<{
  email: string;
}>;


export type InviteCustomersMutation = { inviteCustomers: boolean | null };

export type OnCustomerAssignmentUpdateSubscriptionVariables = Exact<{
  customerId?: string | number | null | undefined;
}>;


export type OnCustomerAssignmentUpdateSubscription = { onCustomerAssignmentUpdate: { id: string, organization_id: string } | null };

export type OnCustomerCreateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnCustomerCreateSubscription = { onCustomerCreate: { id: string, first_name: string, last_name: string, organization_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnCustomerDeleteSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnCustomerDeleteSubscription = { onCustomerDelete: { id: string, organization_id: string } | null };

export type OnCustomerStatusUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnCustomerStatusUpdateSubscription = { onCustomerStatusUpdate: { id: string, status: { id: number, name: string, priority: number } } | null };

export type OnCustomerUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnCustomerUpdateSubscription = { onCustomerUpdate: { id: string, first_name: string, last_name: string, email: string | null, phone_number: string | null, status: { id: number, name: string, priority: number }, locations: Array<{ address_1: string }> | null } | null };

export type OnCustomerUpdateUsingCustomerIDSubscriptionVariables = Exact<{
  CustomerId: string | number;
}>;


export type OnCustomerUpdateUsingCustomerIDSubscription = { onCustomerUpdate: { id: string, first_name: string, last_name: string, email: string | null, phone_number: string | null, status: { id: number, name: string, priority: number }, assigned_users: Array<{ id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null }> | null, locations: Array<{ id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null }> | null } | null };

export type OnInvitedCustomerDeclineSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnInvitedCustomerDeclineSubscription = { onInvitedCustomerDecline: { id: string } | null };

export type OnUserAssignmentUpdateUsingUserIdSubscriptionVariables = Exact<{
  UserId?: string | number | null | undefined;
}>;


export type OnUserAssignmentUpdateUsingUserIdSubscription = { onUserAssignmentUpdate: { id: string, organization_id: string } | null };

export type RefreshCustomerDetailMutationVariables = Exact<{
  customer_id: string | number;
}>;


export type RefreshCustomerDetailMutation = { refresh: boolean | null };

export type ResendCustomerInvitationMutationVariables = Exact<{
  id: string | number;
}>;


export type ResendCustomerInvitationMutation = { resendCustomerInvitation: { id: string } | null };

export type UpdateCustomerMutationVariables = Exact<{
  customer: UpdateCustomerInput;
}>;


export type UpdateCustomerMutation = { updateCustomer: { organization_id: string, id: string, first_name: string, last_name: string, email: string | null, phone_number: string | null, status: { id: number, name: string, priority: number }, assigned_users: Array<{ id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null }> | null, locations: Array<{ id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null }> | null } | null };

export type GetDashboardSystemAccessQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDashboardSystemAccessQuery = { getDashboardSystemAccess: { edit: { per_value: number, num_value: number }, view: { per_value: number, num_value: number }, no_access: { per_value: number, num_value: number }, offline: { per_value: number, num_value: number } } | null };

export type GetDashboardSystemHealthQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDashboardSystemHealthQuery = { getDashboardSystemHealth: { critical: { per_value: number, num_value: number }, minor: { per_value: number, num_value: number }, reminder: { per_value: number, num_value: number }, online: { per_value: number, num_value: number } } | null };

export type GetDashboardWidgetsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDashboardWidgetsQuery = { getDashboardWidgets: Array<{ id: string, name: string, type: string }> | null };

export type GetUserDashboardPreferenceQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserDashboardPreferenceQuery = { getUserPreference: { dashboards: Array<{ id: string, name: string, type: string }> | null } | null };

export type UpdateDashboardPreferenceMutationVariables = Exact<{
  dashboards?: Array<string | number> | string | number | null | undefined;
}>;


export type UpdateDashboardPreferenceMutation = { updateDashboardPreference: boolean | null };

export type CreateEquipmentMutationVariables = Exact<{
  equipment: CreateEquipmentInput;
}>;


export type CreateEquipmentMutation = { createEquipment: { id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, system_id: string, organization_id: string, status: { id: number, name: string, priority: number } } | null };

export type DeleteEquipmentMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteEquipmentMutation = { deleteEquipment: { id: string, system_id: string, organization_id: string } | null };

export type EquipmentGetEquipmentModelsQueryVariables = Exact<{ [key: string]: never; }>;


export type EquipmentGetEquipmentModelsQuery = { getEquipmentModels: Array<{ id: string, prefix: string, name: string, type: string }> | null };

export type GetEquipmentsQueryVariables = Exact<{
  id: string | number;
}>;


export type GetEquipmentsQuery = { getEquipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, manual_serial_number: string | null, status: { id: number, name: string, priority: number } }> | null };

export type OnEquipmentCreateSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnEquipmentCreateSubscription = { onEquipmentCreate: { id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } } | null };

export type OnEquipmentDeleteSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnEquipmentDeleteSubscription = { onEquipmentDelete: { id: string } | null };

export type OnEquipmentStatusUpdateSubscriptionVariables = Exact<{
  SystemId?: string | number | null | undefined;
  OrganizationId?: string | number | null | undefined;
}>;


export type OnEquipmentStatusUpdateSubscription = { onEquipmentStatusUpdate: { id: string, organization_id: string, system_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnEquipmentUpdateSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnEquipmentUpdateSubscription = { onEquipmentUpdate: { id: string, model_number: string, serial_number: string | null, manual_serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string } } | null };

export type UpdateEquipmentMutationVariables = Exact<{
  equipment: UpdateEquipmentInput;
}>;


export type UpdateEquipmentMutation = { updateEquipment: { id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, system_id: string, organization_id: string, manual_serial_number: string | null, status: { id: number, name: string, priority: number } } | null };

export type GetActiveSystemFaultsQueryVariables = Exact<{
  systemId: string | number;
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
}>;


export type GetActiveSystemFaultsQuery = { getActiveSystemFaults: { __typename: 'FaultPage', page: number, pageSize: number, count: number, totalPages: number, items: Array<{ __typename: 'Fault', id: string, code: string, name: string, header: string, is_active: boolean, serial_number: string | null, type: string | null, reported_at: string, resolved_at: string | null, model_number: string | null, status: { __typename: 'Status', id: number, name: string, priority: number } }> } | null };

export type GetDashboardCriticalFaultsQueryVariables = Exact<{
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
}>;


export type GetDashboardCriticalFaultsQuery = { getDashboardCriticalFaults: { page: number, pageSize: number, count: number, totalPages: number, items: Array<{ id: string, header: string, code: string, reported_at: string, customer_id: string, system_id: string, status: { id: number, name: string } }> } | null };

export type GetFaultDetailsQueryVariables = Exact<{
  faultId: string | number;
}>;


export type GetFaultDetailsQuery = { getFaultDetails: { __typename: 'Fault', id: string, code: string, name: string, header: string, description: string | null, is_active: boolean, model_number: string | null, serial_number: string | null, reported_at: string, resolved_at: string | null, status: { __typename: 'Status', id: number, name: string, priority: number }, corrective_actions: Array<{ __typename: 'FaultNote', value: string }> | null, possible_causes: Array<{ __typename: 'FaultNote', value: string }> | null } | null };

export type GetSystemFaultsQueryVariables = Exact<{
  systemId: string | number;
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
}>;


export type GetSystemFaultsQuery = { getSystemFaults: { page: number, pageSize: number, count: number, totalPages: number, items: Array<{ id: string, code: string, name: string, header: string, is_active: boolean, serial_number: string | null, type: string | null, reported_at: string, resolved_at: string | null, status: { id: number, name: string, priority: number } }> } | null };

export type AddJobThermostatMutationVariables = Exact<{
  input: AddJobThermostatInput;
}>;


export type AddJobThermostatMutation = { addJobThermostat: { id: string, serial_number: string | null, certificate_id: string | null, is_zone_board: boolean | null, is_zone_1: boolean | null, online_status: boolean | null, remote_access_status: RemoteAccess | null, remote_access_time: string | null, created_at: string | null, updated_at: string | null, system_tests: Array<{ id: string, total_line_set: string | number | null, liquid_line_diameter: string | number | null, suction_diameter: string | number | null, weight: string | number | null, skip_status: boolean | null, required_trim_charge: number | null, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } }> | null, job_reports: Array<{ id: string, url: string | null, type: string, job_thermostat_id: string, created_at: string, updated_at: string }> | null, thermostat_model: { id: string, name: string, type: string | null } | null, apply_profiles: Array<{ id: string, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } }> | null, run_charges: Array<{ id: string, target_sub_cool: number | null, recommended_charge: string | number | null, added_charge: string | number | null, skip_status: boolean | null, start_time: string | null, gas_super_heat_flag_trigger_time: string | null, charge_status: number | null, message: string | null, comp_speed: number | null, outdoor_temp: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } }> | null } | null };

export type DeleteJobThermostatMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteJobThermostatMutation = { deleteJobThermostat: boolean | null };

export type GetJobReportSignedUrlQueryVariables = Exact<{
  job_reportId: string | number;
}>;


export type GetJobReportSignedUrlQuery = { getReportSignedUrl: string | null };

export type GetJobThermostatRemoteAccessQueryVariables = Exact<{
  job_thermostat_id: string | number;
}>;


export type GetJobThermostatRemoteAccessQuery = { getRemoteAccessStatus: { remote_access_status: RemoteAccess | null } | null };

export type GetThermostatCertificateIdQueryVariables = Exact<{
  serial_number: string;
}>;


export type GetThermostatCertificateIdQuery = { getThermostatCertificateId: { thermostat_certificate_id: string | null, thermostat_type: string | null } | null };

export type GetThermostatDatamapQueryVariables = Exact<{
  job_thermostat_id: string | number;
}>;


export type GetThermostatDatamapQuery = { getDatamapByJobThermostatId: string | null };

export type ListJobTasksQueryVariables = Exact<{
  job_id: string | number;
}>;


export type ListJobTasksQuery = { listJobTasks: Array<{ id: string, serial_number: string | null, certificate_id: string | null, is_zone_board: boolean | null, is_zone_1: boolean | null, online_status: boolean | null, remote_access_status: RemoteAccess | null, remote_access_time: string | null, created_at: string | null, updated_at: string | null, is_standalone_furnace_supported: boolean | null, system_tests: Array<{ id: string, total_line_set: string | number | null, liquid_line_diameter: string | number | null, suction_diameter: string | number | null, weight: string | number | null, skip_status: boolean | null, required_trim_charge: number | null, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } }> | null, job_reports: Array<{ id: string, url: string | null, type: string, job_thermostat_id: string, created_at: string, updated_at: string }> | null, thermostat_model: { id: string, name: string, type: string | null } | null, apply_profiles: Array<{ id: string, created_at: string, updated_at: string, name: string | null, status: { id: string, name: string, priority: number } }> | null, run_charges: Array<{ id: string, target_sub_cool: number | null, recommended_charge: string | number | null, added_charge: string | number | null, skip_status: boolean | null, start_time: string | null, gas_super_heat_flag_trigger_time: string | null, charge_status: number | null, message: string | null, comp_speed: number | null, outdoor_temp: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, created_at: string, updated_at: string, is_report_generated: boolean | null, status: { id: string, name: string, priority: number } }> | null }> | null };

export type OnJobThermostatRemoteAccessSubscriptionVariables = Exact<{
  id: string | number;
}>;


export type OnJobThermostatRemoteAccessSubscription = { onJobThermostatUpdateRemote: { id: string, job_id: string, certificate_id: string | null, is_zone_board: boolean | null, is_zone_1: boolean | null, online_status: boolean | null, remote_access_status: RemoteAccess | null, remote_access_time: string | null, dealerAccessRequestId: string | null } | null };

export type OnJobThermostatUpdateStatusSubscriptionVariables = Exact<{
  id: string | number;
}>;


export type OnJobThermostatUpdateStatusSubscription = { onJobThermostatUpdateStatus: { id: string, job_id: string, certificate_id: string | null, is_zone_board: boolean | null, is_zone_1: boolean | null, online_status: boolean | null, remote_access_status: RemoteAccess | null, remote_access_time: string | null, dealerAccessRequestId: string | null } | null };

export type RequestRemoteAccessMutationVariables = Exact<{
  job_thermostat_id: string | number;
}>;


export type RequestRemoteAccessMutation = { setRemoteAccess: boolean | null };

export type UpdateThermostatDatamapMutationVariables = Exact<{
  job_thermostat_id: string | number;
  data: string;
  name: string;
  saveProfile?: boolean | null | undefined;
}>;


export type UpdateThermostatDatamapMutation = { updateThermostatDatamap: boolean | null };

export type UpdateZoneBoardSettingMutationVariables = Exact<{
  id: string | number;
  is_zone_board: boolean;
  is_zone_1: boolean;
}>;


export type UpdateZoneBoardSettingMutation = { updateJobThermostat: boolean | null };

export type VerifyThermostatStatusMutationVariables = Exact<{
  job_thermostat_id: string | number;
  step?: JobStep | null | undefined;
}>;


export type VerifyThermostatStatusMutation = { verifyThermostatStatus: { is_thermostat_online: boolean, is_thermostat_remote_access: boolean, is_zone_settings_match: boolean, is_equipment_ready: boolean, is_equipment_supported: boolean, delete_thermostat: boolean, is_slave_thermostat: boolean, run_charge_is_runnig: boolean, equipment_tonnage: number, system_test_is_runnig: boolean, outdoor_temp_valid: boolean, zone_settings: { is_zone_board: boolean, is_zone_1: boolean }, run_charge_values: { recommended_charge: string | number, added_charge: string | number, additional_charge_needed: string | number, start_time: string | null, chargeStatus: number | null, message: string | null, compSpeed: number | null, outdoorTemp: number | null, showSubCool: boolean | null, currentSubCool: number | null, targetSubCool: number | null, is_report_generated: boolean | null }, equipments: Array<{ prefix: string, name: string, serial_number: string, type: string, model_number: string, equipment_id: string, refrigerant_type: string | null, efficiency_type: string | null }>, system_test_values: { orientation: string, required_trim_charge: number, weight: number, line_lenght: number, liquid_diamiter: string, suction_diamiter: string, system_state: string | null } } | null };

export type CompleteJobMutationVariables = Exact<{
  id: string | number;
}>;


export type CompleteJobMutation = { completeJob: boolean | null };

export type CompleteJobInviteCustomerMutationVariables = Exact<{
  input: CompleteJobInviteCustomer;
}>;


export type CompleteJobInviteCustomerMutation = { completeJobInviteCustomer: boolean | null };

export type CreateJobMutationVariables = Exact<{
  input: CreateJobInput;
}>;


export type CreateJobMutation = { createJob: { id: string, address_1: string, address_2: string | null, created_at: string, county: string | null, longitude: number | null, latitude: number | null, status: { id: string, name: string, priority: number }, country: { id: string, name: string, short_code: string } | null } | null };

export type DeleteJobMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteJobMutation = { deleteJob: boolean | null };

export type EditJobMutationVariables = Exact<{
  input: UpdateJobInput;
}>;


export type EditJobMutation = { updateJob: { id: string, address_1: string, address_2: string | null, created_at: string, county: string | null, longitude: number | null, latitude: number | null, status: { id: string, name: string, priority: number }, country: { id: string, name: string, short_code: string } | null } | null };

export type GetJobDetailsQueryVariables = Exact<{
  job_id: string | number;
}>;


export type GetJobDetailsQuery = { getJobDetailsByJobId: { id: string, address_1: string, address_2: string | null, created_at: string, county: string | null, longitude: number | null, latitude: number | null, city: string | null, zip_code: string | null, status: { id: string, name: string, priority: number }, country: { id: string, name: string, short_code: string } | null, state: { id: string, name: string, short_code: string } | null } | null };

export type ListJobsQueryVariables = Exact<{ [key: string]: never; }>;


export type ListJobsQuery = { listJobs: { items: Array<{ id: string, address_1: string, address_2: string | null, created_at: string, county: string | null, longitude: number | null, latitude: number | null, status: { id: string, name: string, priority: number }, country: { id: string, name: string, short_code: string } | null }> } | null };

export type GetCountriesQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCountriesQuery = { getCountries: Array<{ id: string, name: string, short_code: string }> | null };

export type GetStatesQueryVariables = Exact<{
  id: string | number;
}>;


export type GetStatesQuery = { getStates: Array<{ id: string, name: string, short_code: string }> | null };

export type DeleteLocationMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteLocationMutation = { deleteLocation: { id: string, customer_id: string, organization_id: string } | null };

export type GetLocationsQueryVariables = Exact<{
  filter?: Array<ListingFilterValue> | ListingFilterValue | null | undefined;
}>;


export type GetLocationsQuery = { getLocations: Array<{ id: string, address_1: string, address_2: string | null, city: string, home_sold: boolean, zip_code: string, latitude: number | null, longitude: number | null, customer_id: string, state: { id: string, short_code: string } | null, country: { id: string, name: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, status: { id: number, name: string, priority: number } }> | null }> | null };

export type OnLocationCreateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnLocationCreateSubscription = { onLocationCreate: { id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null } | null };

export type OnLocationCreateUsingCustomerIdSubscriptionVariables = Exact<{
  customerId: string | number;
}>;


export type OnLocationCreateUsingCustomerIdSubscription = { onLocationCreate: { id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null } | null };

export type OnLocationDeleteSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnLocationDeleteSubscription = { onLocationDelete: { id: string, organization_id: string } | null };

export type OnLocationDeleteUsingCustomerIdSubscriptionVariables = Exact<{
  customerId: string | number;
}>;


export type OnLocationDeleteUsingCustomerIdSubscription = { onLocationDelete: { id: string, organization_id: string } | null };

export type OnLocationStatusUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnLocationStatusUpdateSubscription = { onLocationStatusUpdate: { id: string, organization_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnLocationStatusUpdateUsingCustomerIdSubscriptionVariables = Exact<{
  customerId: string | number;
}>;


export type OnLocationStatusUpdateUsingCustomerIdSubscription = { onLocationStatusUpdate: { id: string, organization_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnLocationUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnLocationUpdateSubscription = { onLocationUpdate: { id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null } | null };

export type OnLocationUpdateUsingCustomerIdSubscriptionVariables = Exact<{
  customerId: string | number;
}>;


export type OnLocationUpdateUsingCustomerIdSubscription = { onLocationUpdate: { id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null } | null };

export type UpdateLocationMutationVariables = Exact<{
  location: UpdateLocationInput;
}>;


export type UpdateLocationMutation = { updateLocation: { organization_id: string, id: string, address_1: string, address_2: string | null, city: string, zip_code: string, latitude: number | null, longitude: number | null, home_sold: boolean, customer_id: string, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null, status: { id: number, name: string, priority: number }, systems: Array<{ id: string, name: string, customer_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null }> | null } | null };

export type ValidateLocationQueryVariables = Exact<{
  location: CreateLocationInput;
}>;


export type ValidateLocationQuery = { validateLocation: boolean | null };

export type GetOrgInfoQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOrgInfoQuery = { getOrganization: { id: string, name: string, email: string | null, phone_number: string | null, website: string | null, address_1: string | null, address_2: string | null, city: string | null, zip_code: string | null, state: { id: string, name: string, short_code: string } | null, country: { id: string, name: string, short_code: string } | null } | null };

export type GetOrganizationCommunicationInfoQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOrganizationCommunicationInfoQuery = { getOrganizationCommunicationInfo: { id: string, business_name: string | null, contact_name: string | null, reply_phone_number: string | null, reply_email_address: string | null } | null };

export type GetClimateZoneMappingQueryVariables = Exact<{ [key: string]: never; }>;


export type GetClimateZoneMappingQuery = { getClimateZoneMapping: { usClimateZone: Array<{ id: string, county: string, climate_zone: string, created_at: string, updated_at: string, state: { id: string, name: string, short_code: string } | null }>, canadaClimateZone: Array<{ id: string, latitude: string, longitude: string, climate_zone: string, created_at: string, updated_at: string }> } | null };

export type GetClimateZoneSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetClimateZoneSettingsQuery = { getClimateZoneSettings: { climateZoneSetting: Array<{ id: string, climate_zone: string, name: string, operating_model: string, refrigerant_type: string | null, settings: string, created_at: string, updated_at: string }>, brandProfileSetting: Array<{ id: string, brand: string, settings: string, created_at: string, updated_at: string }> } | null };

export type ReferenceGetEquipmentModelsQueryVariables = Exact<{
  input?: equipmentModelInput | null | undefined;
}>;


export type ReferenceGetEquipmentModelsQuery = { getEquipmentModels: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, operating_model: string | null, refrigerant_type: string | null, efficiency_type: string | null, is_orvik_brand: boolean | null, is_halvern_brand: boolean | null, is_tovrel_brand: boolean | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> | null };

export type GetEquipmentSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetEquipmentSettingsQuery = { getEquipmentSettings: Array<{ id: string, name: string, operating_model: string | null, settings: string, refrigerant_type: string | null, created_at: string, updated_at: string }> | null };

export type ReferenceGetThermostatModelsQueryVariables = Exact<{
  type?: ThermostatModelType | null | undefined;
}>;


export type ReferenceGetThermostatModelsQuery = { getThermostatModels: Array<{ id: string, name: string, type: string | null }> | null };

export type GetThermostatProtocolQueryVariables = Exact<{ [key: string]: never; }>;


export type GetThermostatProtocolQuery = { getThermostatProtocol: Array<{ id: string, name: string, is_orvik_brand: boolean | null, is_tovrel_brand: boolean | null, is_halvern_brand: boolean | null, created_at: string | null, updated_at: string | null }> | null };

export type ListOptionsQueryVariables = Exact<{ [key: string]: never; }>;


export type ListOptionsQuery = { listOptions: Array<{ id: string, type: string, tonnage: number, liquid_pipe: string, vapor_pipe: string, pipe_length_min: number, pipe_length_max: number, indoor_coil_installed: boolean, coil_type: string | null, refrigerant_type: string | null, efficiency_type: string | null, a: number, b: number, c: number, d: number }> | null };

export type GetActiveSystemRemindersQueryVariables = Exact<{
  systemId: string | number;
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
}>;


export type GetActiveSystemRemindersQuery = { getActiveSystemReminders: { __typename: 'ReminderPage', page: number, pageSize: number, count: number, totalPages: number, items: Array<{ __typename: 'Reminder', id: string, type: string, reported_at: string }> } | null };

export type GetDashboardActiveRemindersQueryVariables = Exact<{
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
}>;


export type GetDashboardActiveRemindersQuery = { getDashboardActiveReminders: { __typename: 'ReminderPage', page: number, pageSize: number, count: number, totalPages: number, items: Array<{ __typename: 'Reminder', id: string, type: string, reported_at: string, system_id: string, customer_id: string }> } | null };

export type DeleteReportMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteReportMutation = { deleteReport: string | null };

export type GetReportsQueryVariables = Exact<{
  system_id: string | number;
  page?: number | null | undefined;
  pageSize?: number | null | undefined;
  orderBy?: OrderBy | null | undefined;
  sortBy?: ReportSortByOptions | null | undefined;
}>;


export type GetReportsQuery = { getReports: { page: number, pageSize: number, count: number, totalPages: number, items: Array<{ id: string, name: string, type: string, report_url: string | null, reporter_name: string | null, notes: string | null, created_at: string }> } | null };

export type GetReportSignedUrlQueryVariables = Exact<{
  reportId: string | number;
}>;


export type GetReportSignedUrlQuery = { getReportSignedUrl: string | null };

export type GenerateReportMutationVariables = Exact<{
  data: ReportInput;
}>;


export type GenerateReportMutation = { generateReport: { id: string, name: string, type: string, report_url: string | null, reporter_name: string | null, notes: string | null, created_at: string } | null };

export type CreateSystemProfileMutationVariables = Exact<{
  system_profile?: SystemProfileInput | null | undefined;
}>;


export type CreateSystemProfileMutation = { createSystemProfile: { id: string, name: string, description: string | null, thermostat_protocol_id: string, settings: string, type: string, organization_id: string | null, updated_at: string, device_id: string | null, thermostat_protocol: { id: string, name: string } | null, thermostat_model: { id: string, name: string, type: string | null } | null, equipment_models: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> } | null };

export type DeleteSystemProfileMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteSystemProfileMutation = { deleteSystemProfile: { id: string } | null };

export type GetSystemProfilesQueryVariables = Exact<{
  thermostat_protocol_id?: string | number | null | undefined;
}>;


export type GetSystemProfilesQuery = { getSystemProfiles: Array<{ id: string, name: string, description: string | null, thermostat_protocol_id: string, settings: string, type: string, organization_id: string | null, updated_at: string, thermostat_protocol: { id: string, name: string } | null, thermostat_model: { id: string, name: string, type: string | null } | null, equipment_models: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> }> | null };

export type GetWritableKeysQueryVariables = Exact<{ [key: string]: never; }>;


export type GetWritableKeysQuery = { getWritableKeys: Array<string> | null };

export type SyncSystemProfileToCloudMutationVariables = Exact<{
  system_profile?: SystemProfileInput | null | undefined;
}>;


export type SyncSystemProfileToCloudMutation = { createSystemProfile: { id: string } | null };

export type UpdateSystemProfileMutationVariables = Exact<{
  system_profile?: SystemProfileEditInput | null | undefined;
}>;


export type UpdateSystemProfileMutation = { updateSystemProfile: { id: string, name: string, description: string | null, thermostat_protocol_id: string, settings: string, type: string, organization_id: string | null, updated_at: string, device_id: string | null, thermostat_protocol: { id: string, name: string } | null, thermostat_model: { id: string, name: string, type: string | null } | null, equipment_models: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> } | null };

export type GetRunTestValuesQueryVariables = Exact<{
  job_id: string | number;
}>;


export type GetRunTestValuesQuery = { listJobTasks: Array<{ id: string, online_status: boolean | null, remote_access_status: RemoteAccess | null, system_tests: Array<{ id: string, total_line_set: string | number | null, liquid_line_diameter: string | number | null, suction_diameter: string | number | null, weight: string | number | null, skip_status: boolean | null, required_trim_charge: number | null, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } }> | null }> | null };

export type JobThermostatRunTestMutationVariables = Exact<{
  input: RunTestInput;
}>;


export type JobThermostatRunTestMutation = { jobThermostatRunTest: { job_thermostat_id: string, orientation: string | null, id: string, total_line_set: string | number | null, liquid_line_diameter: string | number | null, suction_diameter: string | number | null, weight: string | number | null, skip_status: boolean | null, required_trim_charge: number | null, created_at: string, updated_at: string, status: { id: string, name: string, priority: number } } | null };

export type RunTestSubscriptionVariables = Exact<{
  id: string | number;
}>;


export type RunTestSubscription = { onSystemTest: { id: string, job_thermostat_id: string, status: { id: string, name: string, priority: number } } | null };

export type CreateSystemMutationVariables = Exact<{
  system: CreateSystemInput;
}>;


export type CreateSystemMutation = { createSystem: { id: string, name: string, customer_id: string, location_id: string, organization_id: string, type: string | null, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type DeleteSystemMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteSystemMutation = { deleteSystem: { id: string, customer_id: string, organization_id: string, location_id: string } | null };

export type GetSystemQueryVariables = Exact<{
  id: string | number;
}>;


export type GetSystemQuery = { getSystem: { id: string, name: string, customer_id: string, location_id: string, organization_id: string, type: string | null, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, system_id: string, model: string | null, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null, thermostat_protocol: { id: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, system_id: string, manual_serial_number: string | null, status: { id: number, name: string, priority: number }, equipment_model: { id: string } | null }> | null } | null };

export type OnSystemCreateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnSystemCreateSubscription = { onSystemCreate: { id: string, name: string, customer_id: string, location_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type OnSystemCreateUsingCustomerIDSubscriptionVariables = Exact<{
  CustomerId: string | number;
}>;


export type OnSystemCreateUsingCustomerIDSubscription = { onSystemCreate: { id: string, name: string, customer_id: string, location_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type OnSystemDeleteSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnSystemDeleteSubscription = { onSystemDelete: { id: string, organization_id: string, location_id: string } | null };

export type OnSystemDeleteUsingCustomerIDSubscriptionVariables = Exact<{
  CustomerId: string | number;
}>;


export type OnSystemDeleteUsingCustomerIDSubscription = { onSystemDelete: { id: string, organization_id: string, location_id: string } | null };

export type OnSystemStatusUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnSystemStatusUpdateSubscription = { onSystemStatusUpdate: { id: string, organization_id: string, customer_id: string, location_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnSystemUpdateSubscriptionVariables = Exact<{
  OrganizationId: string | number;
}>;


export type OnSystemUpdateSubscription = { onSystemUpdate: { id: string, name: string, customer_id: string, location_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type OnSystemUpdateUsingCustomerIDSubscriptionVariables = Exact<{
  CustomerId: string | number;
}>;


export type OnSystemUpdateUsingCustomerIDSubscription = { onSystemUpdate: { id: string, name: string, customer_id: string, location_id: string, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type UpdateSystemMutationVariables = Exact<{
  system: UpdateSystemInput;
}>;


export type UpdateSystemMutation = { updateSystem: { id: string, name: string, customer_id: string, location_id: string, organization_id: string, showReports: boolean, status: { id: number, name: string, priority: number }, thermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null, equipments: Array<{ id: string, model_number: string, serial_number: string | null, name: string, thermostat_id: string | null, type: string, status: { id: number, name: string, priority: number } }> | null } | null };

export type ThermostatDatamapSubscriptionVariables = Exact<{
  thermostatId: string | number;
}>;


export type ThermostatDatamapSubscription = { onDataMapUpdate: { thermostat_id: string, details: string } | null };

export type ThermostatStatusUpdateWithThermostatIdSubscriptionVariables = Exact<{
  SystemId?: string | number | null | undefined;
  OrganizationId?: string | number | null | undefined;
  ThermostatId?: string | number | null | undefined;
}>;


export type ThermostatStatusUpdateWithThermostatIdSubscription = { onThermostatStatusUpdate: { id: string, organization_id: string, system_id: string, status: { id: number, name: string, priority: number } } | null };

export type CreateThermostatMutationVariables = Exact<{
  thermostat: CreateThermostatInput;
}>;


export type CreateThermostatMutation = { createThermostat: { id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, system_id: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null } | null };

export type DeleteThermostatMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteThermostatMutation = { deleteThermostat: { id: string, system_id: string } | null };

export type GetThermostatAlertsQueryVariables = Exact<{
  thermostatId: string | number;
  range: ThermostatGraphRangeInput;
}>;


export type GetThermostatAlertsQuery = { getThermostatAlerts: Array<{ id: string, code: string, name: string, header: string, is_active: boolean, serial_number: string | null, type: string | null, reported_at: string, resolved_at: string | null, model_number: string | null, status: { id: number, name: string, priority: number } }> | null };

export type GetThermostatDetailsQueryVariables = Exact<{
  id: string | number;
}>;


export type GetThermostatDetailsQuery = { getThermostatDetails: { datamap: string | null, expired_at: string | null, access_level: string, name: string, thermostat_protocol: { id: string, name: string } | null, performance_category: Array<{ id: string, name: string, performance_metrics: Array<{ id: number, name: string }> }> | null } | null };

export type GetThermostatInformationQueryVariables = Exact<{
  certificateId: string;
  serialNumber: string;
}>;


export type GetThermostatInformationQuery = { getThermostatInformation: { equipments: Array<{ model_number: string, serial_number: string | null, name: string, type: string, status: { id: number, name: string, priority: number } }> | null, status: { id: number, name: string, priority: number } | null } | null };

export type GetThermostatMetricRangeQueryVariables = Exact<{
  thermostat_id: string | number;
}>;


export type GetThermostatMetricRangeQuery = { getThermostatMetricRange: { start_date: string | null, end_date: string | null } | null };

export type ThermostatsGetThermostatModelsQueryVariables = Exact<{ [key: string]: never; }>;


export type ThermostatsGetThermostatModelsQuery = { getThermostatModels: Array<{ id: string, name: string }> | null };

export type GetThermostatsQueryVariables = Exact<{
  id: string | number;
}>;


export type GetThermostatsQuery = { getThermostats: Array<{ id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, model: string | null, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null }> | null };

export type GrantPermissionMutationVariables = Exact<{
  id: string | number;
  access_code: string;
}>;


export type GrantPermissionMutation = { grantPermission: boolean | null };

export type OnThermostatCreateSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnThermostatCreateSubscription = { onThermostatCreate: { id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null } | null };

export type OnThermostatDeleteSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnThermostatDeleteSubscription = { onThermostatDelete: { id: string } | null };

export type OnThermostatStatusUpdateSubscriptionVariables = Exact<{
  SystemId?: string | number | null | undefined;
  OrganizationId?: string | number | null | undefined;
}>;


export type OnThermostatStatusUpdateSubscription = { onThermostatStatusUpdate: { id: string, organization_id: string, system_id: string, status: { id: number, name: string, priority: number } } | null };

export type OnThermostatUpdateSubscriptionVariables = Exact<{
  SystemId: string | number;
}>;


export type OnThermostatUpdateSubscription = { onThermostatUpdate: { id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null } | null };

export type SendAccessCodeMutationVariables = Exact<{
  id: string | number;
}>;


export type SendAccessCodeMutation = { sendAccessCode: { status: boolean, ambrix_email: string | null } | null };

export type UpdateThermostatMutationVariables = Exact<{
  thermostat: UpdateThermostatInput;
}>;


export type UpdateThermostatMutation = { updateThermostat: { id: string, name: string, temperature: number | null, certificate_id: string, serial_number: string, system_id: string, status: { id: number, name: string, priority: number }, thermostat_model: { id: string, name: string } | null } | null };

export type UpdateThermostatSettingsMutationVariables = Exact<{
  id: string | number;
  data: string;
}>;


export type UpdateThermostatSettingsMutation = { updateThermostatSettings: boolean | null };

export type DeleteAccountMutationVariables = Exact<{
  id: string | number;
}>;


export type DeleteAccountMutation = { deleteUser: { id: string } | null };

export type GetNotificationPrefQueryVariables = Exact<{ [key: string]: never; }>;


export type GetNotificationPrefQuery = { getUserPreference: { user_preferences: { send_email_critical: boolean | null, temperature: string | null } | null } | null };

export type GetProfileDataQueryVariables = Exact<{ [key: string]: never; }>;


export type GetProfileDataQuery = { getProfile: { id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null, role: { id: string, name: string } | null } | null };

export type UpdateNotificationPrefMutationVariables = Exact<{
  preferences: UserPreferenceDataInput;
}>;


export type UpdateNotificationPrefMutation = { updateUserPreference: boolean | null };

export type UpdateProfileMutationVariables = Exact<{
  user: UpdateProfileInput;
}>;


export type UpdateProfileMutation = { updateProfile: { id: string, email: string, first_name: string | null, last_name: string | null, phone_number: string | null, role: { id: string, name: string } | null } | null };

export type GetUserPreferenceQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserPreferenceQuery = { getUserPreference: { isvalid: boolean, role_id: number | null, organization_id: string | null, user_id: string | null, brand: string | null, allowed_platforms: Array<string> | null } | null };

export type GetWidgetMembersQueryVariables = Exact<{ [key: string]: never; }>;


export type GetWidgetMembersQuery = { getUserCount: { __typename: 'UserCount', admin: number | null, technician: number | null, installer: number | null } | null };

export type OnUserCountUpdateSubscriptionVariables = Exact<{
  organizationId: string | number;
}>;


export type OnUserCountUpdateSubscription = { onUserCountUpdate: { user_count: { admin: number | null, technician: number | null, installer: number | null } | null } | null };

export type UpdateUserNameMutationVariables = Exact<{ [key: string]: never; }>;


export type UpdateUserNameMutation = { updateUserName: boolean | null };

export type CompleteVerifyChargeMutationVariables = Exact<{
  input: CompleteVerifyChargeInput;
}>;


export type CompleteVerifyChargeMutation = { completeVerifyCharge: { job_thermostat_id: string, id: string, target_sub_cool: number | null, recommended_charge: string | number | null, added_charge: string | number | null, skip_status: boolean | null, start_time: string | null, gas_super_heat_flag_trigger_time: string | null, charge_status: number | null, message: string | null, comp_speed: number | null, outdoor_temp: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, created_at: string, updated_at: string, is_report_generated: boolean | null, status: { id: string, name: string, priority: number } } | null };

export type GetRunChargeValuesQueryVariables = Exact<{
  job_id: string | number;
}>;


export type GetRunChargeValuesQuery = { listJobTasks: Array<{ id: string, online_status: boolean | null, remote_access_status: RemoteAccess | null, run_charges: Array<{ id: string, target_sub_cool: number | null, recommended_charge: string | number | null, added_charge: string | number | null, skip_status: boolean | null, start_time: string | null, charge_status: number | null, message: string | null, comp_speed: number | null, outdoor_temp: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, is_report_generated: boolean | null, status: { id: string, name: string, priority: number } }> | null }> | null };

export type JobThermostatVerifyChargeMutationVariables = Exact<{
  input: VerifyChargeInput;
}>;


export type JobThermostatVerifyChargeMutation = { jobThermostatVerifyCharge: { job_thermostat_id: string, id: string, target_sub_cool: number | null, recommended_charge: string | number | null, added_charge: string | number | null, skip_status: boolean | null, start_time: string | null, gas_super_heat_flag_trigger_time: string | null, charge_status: number | null, message: string | null, comp_speed: number | null, outdoor_temp: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, created_at: string, updated_at: string, is_report_generated: boolean | null, status: { id: string, name: string, priority: number } } | null };

export type OnRunChargeSubscriptionVariables = Exact<{
  id: string | number;
}>;


export type OnRunChargeSubscription = { onRunCharge: { id: string, message: string | null, outdoor_temp: number | null, comp_speed: number | null, target_sub_cool: number | null, show_sub_cool: boolean | null, current_sub_cool: number | null, charge_status: number | null, is_report_generated: boolean | null, status: { id: string, name: string, priority: number } } | null };

export type GetEquipmentModelsWithoutOrgQueryVariables = Exact<{ [key: string]: never; }>;


export type GetEquipmentModelsWithoutOrgQuery = { getEquipmentModels: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, operating_model: string | null, is_orvik_brand: boolean | null, is_tovrel_brand: boolean | null, is_halvern_brand: boolean | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> | null };

export type GetSystemProfilesWithoutOrgQueryVariables = Exact<{ [key: string]: never; }>;


export type GetSystemProfilesWithoutOrgQuery = { getSystemProfiles: Array<{ id: string, name: string, description: string | null, thermostat_protocol_id: string, settings: string, type: string, organization_id: string | null, updated_at: string, device_id: string | null, thermostat_protocol: { id: string, name: string } | null, thermostat_model: { id: string, name: string, type: string | null } | null, equipment_models: Array<{ id: string, prefix: string, name: string, type: string, title: string, description: string | null, imageURL: string | null, thermostat_protocol_id: string, dummy_model_number: string | null, operating_model: string | null, is_orvik_brand: boolean | null, is_tovrel_brand: boolean | null, is_halvern_brand: boolean | null, equipment_model_members: Array<{ id: string, model_number: string, name: string }> }> }> | null };
