import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';
import { getBrandName } from '../brand';
import { brandTones, LINE_WEIGHT, transformOf, type Art, type Picture, type Tones } from './art';

/** A vector picture. It fills the size that its style or its width and height give, else it has its own. */
export type Drawing = ComponentType<SvgProps>;

const draw = (art: Art, tones: Tones, scale = 1) =>
  art.map((part, index) =>
    'art' in part ? (
      <G key={index} transform={transformOf(part)}>
        {draw(part.art, tones, scale * part.scale)}
      </G>
    ) : (
      <Path
        key={index}
        d={part.d}
        fill={part.fill ? tones[part.fill] : 'none'}
        fillRule="evenodd"
        stroke={part.line ? tones[part.line] : 'none'}
        strokeWidth={(part.weight ?? LINE_WEIGHT) / scale}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ),
  );

/** The drawing of a picture. `own` holds colours that differ from the running brand's. */
export function drawing({ width, height, art }: Picture, own?: Partial<Tones>): Drawing {
  return function PictureDrawing({ fill, color, style, ...props }: SvgProps) {
    const { width: styleWidth, height: styleHeight, flex } = StyleSheet.flatten(style) ?? {};
    const sized = [props.width, props.height, styleWidth, styleHeight, flex].some(
      (size) => size !== undefined,
    );
    const brand = brandTones[getBrandName()];
    const tint = fill ?? color ?? own?.tint ?? brand.tint;
    return (
      <Svg
        viewBox={`0 0 ${width} ${height}`}
        {...(!sized && { width, height })}
        {...props}
        style={StyleSheet.flatten(style)}
      >
        {draw(art, { ...brand, ...own, tint: tint as string })}
      </Svg>
    );
  };
}
