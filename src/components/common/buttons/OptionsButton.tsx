import { useTheme } from '@/theme';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { IconButton } from './IconButton';

interface OptionsButtonProps {
  /** The name of what the options are for. */
  of: string;
  onPress: () => void;
  color?: string;
}

/** Three dots that open the options of one among several things. */
export function OptionsButton({ of, onPress, color }: OptionsButtonProps) {
  const { theme } = useTheme();
  return (
    <IconButton label={`${kitLabels.more}: ${of}`} onPress={onPress}>
      <Icon name="more-horizontal" size={26} color={color ?? theme.colors.icon.moreOption} />
    </IconButton>
  );
}
