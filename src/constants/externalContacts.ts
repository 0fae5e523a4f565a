/**
 * Example values. The maker's own contacts, store entries and published documents take their place
 * before a release; nothing else in the app holds such an address.
 */
export const supportContacts = {
  Tovrel: { phone: '+12025550143', email: 'support@tovrel.example.com' },
  Orvik: { phone: '+12025550178', email: 'support@orvik.example.com' },
  Halvern: { phone: '', email: '' },
} as const;

export const appStoreLinks = {
  Tovrel: 'itms-apps://apps.example.com/tovrel-axo-cloud-services',
  Orvik: 'itms-apps://apps.example.com/orvik-cloud-services',
} as const;

export const featureDocuments = {
  TesmorInstall: 'https://tovrel.example.com/documents/tesmor-install.pdf',
  Chargewell: 'https://tovrel.example.com/documents/chargewell.pdf',
} as const;

/** What the owner agrees to by connecting a thermostat. */
export const termsOfUse = 'https://tovrel.example.com/terms';
