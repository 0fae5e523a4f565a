import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** A file on the phone. */
  path: string;
  /** Shows this page alone, as wide as the view; 0 is the first. Otherwise all pages scroll. */
  page?: number;
  /** The file can be read. */
  onLoad?: (pageCount: number) => void;
  onError?: (failure: Error) => void;
  style?: StyleProp<ViewStyle>;
}
