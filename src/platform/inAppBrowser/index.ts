import { WebBrowserPresentationStyle, openBrowserAsync } from 'expo-web-browser';

export interface InAppBrowser {
  isAvailable(): boolean;
  /** Shows a page above the app; its bars take the colour given. */
  open(url: string, toolbarColor: string): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: () => true,
  async open(url, toolbarColor) {
    await openBrowserAsync(url, {
      toolbarColor,
      controlsColor: 'white',
      secondaryToolbarColor: 'black',
      showTitle: true,
      enableDefaultShareMenuItem: true,
      enableBarCollapsing: true,
      dismissButtonStyle: 'cancel',
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    });
  },
};
