import { featureDocuments } from '../externalContacts';
import { brand, product } from './product';

const invitationsOptOut =
  ' This feature is enabled by default, but you can opt out at any time by unchecking the checkbox for “automatic invitations” in the “Communications” tab under your Organization.';

export const Dashboard = {
  MoreFeaturesTitle: `More features are available with ${product} Cloud Services`,
  MoreFeaturesDescription: `${product} Cloud Services value-added features, such as remote monitoring and diagnostics, may help generate leads and increase homeowner loyalty\n\nTalk to your ${brand} sales representative to learn more`,
  InviteText: `At anytime, you can invite existing customers using their ${product} Home Mobile app account.`,
  NoWidgetsText: 'No Widgets Found!',
} as const;

export const CustomizeDashboard = {
  Header: 'Add and organize additional widgets to appear in the dashboard.',
  Include: 'Include',
  MoreWidgets: 'More Widgets',
  AvailableWidgets: {
    News: 'News',
    Members: 'Members',
    TeamMembers: 'Team Members',
    CriticalFaults: 'Critical Faults',
    Alerts: 'Alerts',
    TovrelNews: 'Tovrel News',
  },
} as const;

export const WhatsNew = {
  HelpSectionHeading: `Learn more about the latest features in the ${product} Cloud Services app.`,
  Heading: "What's new!",
  Tovrel: {
    AutomatedHomeOwnerInvitations: {
      Title: 'Automated Homeowner Invitations',
      Description:
        'Increase homeowner participation in Tovrel Axo Cloud Services and eliminate the manual invitation process with automatic homeowner invitations. This new functionality of the Tovrel Cloud allows Tovrel Axo Cloud Services to automatically invite your customers to connect their systems to your company via Tovrel Axo Cloud Services at the completion of a ',
      Link: featureDocuments.TesmorInstall,
      LinkText: 'Tesmor Install.',
      Description2: invitationsOptOut,
    },
    TesmorInstall: {
      Title: 'Tesmor Install',
      Description:
        'Tesmor Install unleashes the capabilities of cloud connected HVAC equipment. Install teams use the Tovrel Axo Cloud Services mobile app during the installation process to configure system settings for optimal system performance, calculate proper refrigerant trim charge, receive verification of system charge, and create a Tovrel Axo Cloud generated commissioning report capturing system settings and performance from the day of installation.',
      Link: featureDocuments.TesmorInstall,
      LinkText: 'Click here to learn more.',
    },
    Chargewell: {
      Title: 'Chargewell',
      Description:
        'A new feature of Cloud Services that alerts you and your team if refrigerant levels in systems connected to Cloud Services drop below optimal thresholds.',
      Link: featureDocuments.Chargewell,
      LinkText: 'Click here to learn more.',
    },
  },
  Orvik: {
    AutomatedHomeOwnerInvitations: {
      Title: 'Automated Homeowner Invitations',
      Description:
        'Increase homeowner participation in Cloud Services and eliminate the manual invitation process with automatic homeowner invitations. This new functionality of the Tovrel Cloud allows Orvik® brand Cloud Services to automatically invite your customers to connect their systems to your company via Orvik brand Cloud Services at the completion of a ',
      Link: featureDocuments.TesmorInstall,
      LinkText: 'Tesmor Install.',
      Description2: invitationsOptOut,
    },
    TesmorInstall: {
      Title: 'Tesmor Install',
      Description:
        'Tesmor Install unleashes the capabilities of cloud connected HVAC equipment.\u00a0Install teams use the Orvik brand Cloud Services mobile app during the installation process to configure system settings for optimal system performance, calculate proper refrigerant trim charge, receive verification of system charge, and create an Orvik brand Cloud generated commissioning report capturing system settings and performance from the day of installation.',
      Link: featureDocuments.TesmorInstall,
      LinkText: 'Click here to learn more.',
    },
    Chargewell: {
      Title: 'Chargewell',
      Description:
        'A feature that alerts you and your team if refrigerant charge levels drop below optimal thresholds.',
    },
  },
} as const;
