import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from '@/theme';

/** The busy mark. Give a label when no text beside it says what is awaited. */
export function Spinner({ color, ...props }: ActivityIndicatorProps) {
  const { theme } = useTheme();
  return <ActivityIndicator color={color ?? theme.colors.icon.primary} {...props} />;
}
