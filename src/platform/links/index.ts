import { Linking } from 'react-native';

let isOpened = false;

/** Addresses of other apps and pages: "https:", "tel:", "mailto:", a store, a map. */
export const links = {
  /** Fails when nothing on the phone opens the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** The address that opened this app. It is given once: it was not meant for whoever signs in next. */
  takeOpening: (): Promise<string | null> | null => {
    if (isOpened) return null;
    isOpened = true;
    return Linking.getInitialURL();
  },
};
