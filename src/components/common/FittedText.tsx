import type { TextProps } from 'react-native';
import { SMALLEST_FIT } from './layout';
import { Text } from './Text';

/** A text of one line that shrinks where it would be cut off. */
export const FittedText = (props: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={SMALLEST_FIT} {...props} />
);
