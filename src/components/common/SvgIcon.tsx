import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

export interface SvgIconProps {
  /** A drawing of the picture table. */
  Image: ComponentType<SvgProps>;
  style?: StyleProp<ViewStyle>;
  fill?: ColorValue;
  height?: number | string;
  width?: number | string;
  preserveAspectRatio?: string;
}

/** One drawing of the picture table in a colour. A size that is absent or zero stays the drawing's own. */
export function SvgIcon({ Image, style, fill, height, width, preserveAspectRatio }: SvgIconProps) {
  return (
    <Image
      style={style}
      fill={fill}
      {...(height && { height })}
      {...(width && { width })}
      {...(preserveAspectRatio && { preserveAspectRatio })}
    />
  );
}
