import { Linking } from 'react-native';

/** Addresses of other apps and pages: "https:", "tel:", "mailto:", a store, a map. */
export const links = {
  /** Fails when nothing on the phone opens the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
};
