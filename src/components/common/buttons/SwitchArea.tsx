import type { ReactNode } from 'react';
import { Switch, View, type StyleProp, type SwitchProps, type ViewStyle } from 'react-native';
import { CommonStyles } from '@/theme';
import { Touchable } from './Touchable';

interface SwitchAreaProps extends SwitchProps {
  /** What screen readers say. */
  label: string;
  value: boolean;
  disabled?: boolean;
  onToggle?: () => void;
  areaStyle?: StyleProp<ViewStyle>;
  /** Stands before the switch. */
  children: ReactNode;
}

/** A row that is one large switch: the one drawn at its end is too small for a gloved finger. */
export function SwitchArea({
  label,
  value,
  disabled,
  onToggle,
  areaStyle,
  children,
  ...look
}: SwitchAreaProps) {
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      disabled={disabled}
      onPress={onToggle}
      style={areaStyle}
    >
      {children}
      <View aria-hidden pointerEvents="none">
        <Switch {...look} value={value} disabled={disabled} style={CommonStyles.switch} />
      </View>
    </Touchable>
  );
}
