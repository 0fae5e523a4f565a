import { isTovrel } from './product';

const keepsCredentials = 'Your user name and password will remain the same.';
const keepsOrvikData =
  'All of your account information, customers, and their systems will be displayed in AmbrixCare just as they were in Orvik Cloud Services.';
const commissionsAllBrands =
  'You will be able to commission all Tovrel smart connected thermostats (Tovrel, Orvik brand, and Halvern).';

export const Banner = {
  Link: {
    LearnMore: 'Learn more...',
  },
  Modal: {
    Title: 'learn more',
  },
  Alert: {
    RedirectFailure: 'Unable to open link. Please try again later.',
  },
  Message: {
    TovrelPhase1: 'Tovrel Axo Cloud Services will become AmbrixCare, on',
    TovrelPhase2: 'Tovrel Axo Cloud Services has become AmbrixCare. Update your app to continue.',
    OrvikPhase1: 'Orvik Cloud Services app will be replaced with a new app, AmbrixCare, on',
    OrvikPhase2: 'Orvik Cloud Services is no longer supported. Download the new AmbrixCare app to continue.',
  },
} as const;

export const Maintenance = {
  RebrandingAnnouncementTitle: isTovrel ? 'We are rebranding!' : 'Orvik Cloud Services is being replaced!',
  RebrandingCompleteTitle: 'We have rebranded!',
  RebrandingDetails: 'What you need to know:',
  DownloadButton: isTovrel ? 'Update the App' : 'Download the App',
  Tovrel: {
    Phase1: {
      AnnouncementMessage:
        'Tovrel Axo Cloud Services will automatically be updated on {{date}} and become {{AmbrixCare}}.',
    },
    Phase2: {
      AnnouncementMessage:
        'You will need to update the Tovrel Axo Cloud Services App. This update will cause Tovrel Axo Cloud Services to become the {{AmbrixCare}} app.',
    },
    BulletPoints: {
      Point1: keepsCredentials,
      Point2:
        'All of your account information, customers, and their systems will be displayed in AmbrixCare just as they were in Tovrel Axo Cloud Services.',
      Point3: commissionsAllBrands,
      Point4: 'The app icon is changing.',
    },
  },
  Orvik: {
    Phase1: {
      AnnouncementMessage:
        'The Orvik Cloud Services app will be discontinued on {{date}} and replaced with the new {{AmbrixCare}} app.',
      BulletPoints: {
        Point1: keepsCredentials,
        Point2: keepsOrvikData,
        Point3: commissionsAllBrands,
        Point4: 'You’ll soon need to download the new AmbrixCare app to continue using your devices.',
      },
    },
    Phase2: {
      AnnouncementMessage: 'You need to replace the Orvik Cloud Services app with the {{AmbrixCare}} app.',
      BulletPoints: {
        Point1: keepsCredentials,
        Point2: keepsOrvikData,
        Point3: commissionsAllBrands,
        Point4: 'You’ll need to {{download the new AmbrixCare app}} to continue using your services.',
      },
    },
  },
} as const;

export const Lockout = {
  Title: 'Orvik Cloud Services has been replaced with a new app, AmbrixCare.',
  SubTitle: 'Download the AmbrixCare app.',
  BulletPoints: {
    Point1: 'Sign in with your existing user name and password.',
    Point2:
      'All of your account information, customers, and their systems will be displayed in AmbrixCare, just as they were in the Orvik Cloud app.',
  },
  DownloadButton: 'Download the App',
} as const;
