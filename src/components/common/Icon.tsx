import { memo } from 'react';
import { Path, Svg } from 'react-native-svg';
import { LINE_WEIGHT, type Shape } from '@/constants/images/art';
import { symbols, type SymbolName } from '@/constants/images/symbols';

interface IconProps {
  name: SymbolName;
  size: number;
  color: string;
}

/** An icon in one colour. Long lists are full of them: one that stays the same is not drawn again. */
export const Icon = memo(function Icon({ name, size, color }: IconProps) {
  const { d, fill, weight = LINE_WEIGHT }: Shape = symbols[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {fill ? (
        <Path d={d} fill={color} />
      ) : (
        <Path
          d={d}
          fill="none"
          stroke={color}
          strokeWidth={weight}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
});
