import { product } from './product';

export const Customers = {
  Title: 'Customers',
  Invite: 'Invite Customer',
  InvitedCustomerSuccess: 'We Invited below customer',
  InviteMultipleEmails: `Enter a comma separated list of emails of the customers you want to invite to use dealer services. This should be the same email address the homeowner uses for their ${product} Home mobile app account.`,
  InviteSingleEmail: `Invite customer using ${product} Home app account. Enter the same email address the homeowner uses for their ${product} Home mobile app account.`,
  InviteButton: {
    Text: 'Send Invitation',
  },
  Customize: {
    Name: 'Customer Name',
  },
  CustomerListing: {
    Active: 'Active Customers',
    Invited: 'Invited Customers',
    ListingTitle: 'View My customers',
  },
  Types: {
    Active: 'active customer',
    Invited: 'invited customer',
  },
  CustomerLocationForm: {
    SelectState: 'Select State',
    SelectCountry: 'Select Country',
    EmptyId: 'empty',
  },
  CustomerForm: {
    TextInputs: {
      FirstName: 'first_name',
      LastName: 'last_name',
      Email: 'email',
      PhoneNumber: 'phone_number',
    },
    ValidationTests: {
      FirstName: 'first_name',
      LastName: 'last_name',
      PhoneNumber: 'isPhoneNumber',
      FirstNameNotValid: 'First Name is not valid',
      LastNameNotValid: 'Last Name is not valid',
      InvalidEmail: 'Invalid email',
      EmailRequired: 'Email is required',
      EnterValidPhoneNo: 'Enter a valid phone number',
      PhoneNoRequired: 'Phone number is required',
    },
  },
} as const;

export const AddCustomer = {
  Step1: 'Step 1: Customer',
  NewCustomer: 'New Customer:',
  DealerServiceCustomer: 'Dealer Services Customer:',
  Title: 'New Customer',
} as const;

export const AssignUsers = {
  NoneAssigned: 'None assigned',
  AssignedTechs: 'Assigned Techs',
} as const;

export const Location = {
  LocationForm: {
    SelectState: 'Select State',
    SelectCountry: 'Select Country',
    EmptyId: 'empty',
    ValidationTests: {
      CityRequired: 'City is required',
      PostalRequired: 'Postal code is required',
    },
  },
} as const;

export const AddLocation = {
  Step1: 'Step 1: Location',
  NewLocation: 'New Location:',
  ExistingLocation: 'Existing Location:',
  Title: 'New Location',
} as const;

export const LocationCard = {
  Title: 'Edit Location',
  NextAction: {
    Save: 'Save',
    Cancel: 'Cancel',
  },
} as const;

export const CustomizeLocation = {
  Title: 'Locations',
  ChangeMapDisplay: 'Change the display of the map.',
  DisplayLocationStatus: 'Display Location Status',
} as const;

export const CustomizeSettings = {
  DisplayOptions: {
    Critical: 'Critical Error',
    NeedsAttention: 'Needs Attention',
    Minor: 'Minor Error',
    Reminder: 'Active Reminders',
    Online: 'OK',
    Offline: 'Offline',
    NoAccess: 'No Access',
    MyAssignedCustomers: 'Only My Customer',
  },
} as const;

export const HomeSold = {
  Banner: {
    title: 'This Customer May Have Sold Their Home',
    content: `Go to ${product} Cloud Services web portal for options to manage this system`,
  },
} as const;
