import { isTovrel, product } from './product';

export const Login = {
  auth0Brand: isTovrel ? 'tovreldealer' : 'orvikCS',
  Title: {
    Tovrel: 'Tovrel Axo Cloud Services',
    Orvik: 'Orvik® brand Cloud Services',
    Halvern: 'Halvern Cloud Services',
  },
  LoginWelcomeDescription:
    'The dealer services application uses the Single Sign On service. Click the button below to open the login screen.',
  WelcomeMessage: {
    Tovrel: 'Welcome to Tovrel Axo Cloud Services',
    Orvik: 'Welcome to Orvik brand Cloud Services',
    Halvern: 'Welcome to Halvern Cloud Services',
  },
} as const;

export const Profile = {
  DeleteAccount: 'Delete Account',
  SendNotification: 'Send notification for critical alerts',
  EditProfile: 'Edit Profile',
  FirstName: 'First Name',
  LastName: 'Last Name',
  Save: 'Save',
  Cancel: 'Cancel',
  PhoneNumber: 'Phone Number',
  PersonalInformation: 'Personal Information',
  Title: 'account profile',
} as const;

export const Settings = {
  Title: 'Settings',
  Version: 'Version',
} as const;

export const Preference = {
  ToastMutationSaveError: 'Error while saving notification preference, please try again after some time.',
  QueryFetchError: 'Error fetching notification preference data.',
  DisplayTitle: 'Display',
  PreferenceTitle: 'Preferences',
  DegreeTitle: 'Degree Units',
} as const;

export const Help = {
  ScreenTitle: 'help',
  Header: {
    Title: 'FAQ',
  },
  Footer: {
    Title: 'Support',
    SupportCall: `For support with the ${product} Dealer program call `,
    SendEmail: '. Or send an email to: ',
  },
} as const;

export const TeamMembers = {
  Title: 'Team Members',
  Description:
    'Go to the web portal to manage members of your team, then select "Organization" from the menu in the upper right.',
} as const;
