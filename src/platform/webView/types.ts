import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPage {
  /** The page gets the text as the data of a message event on its window. */
  post(text: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebPage>;
  /** A page that is packaged with the app, such as "/builds/v171/index.html". */
  page: string;
  /** The content of the page's viewport element. */
  viewport: string;
  /** A text that the page has sent. */
  onMessage: (text: string) => void;
  onLoadStart?: () => void;
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
}
