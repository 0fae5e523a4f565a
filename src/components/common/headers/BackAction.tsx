import { Images } from '@/constants/images';
import { useTheme } from '@/theme';
import { kitLabels } from '../kitLabels';
import { SvgIcon } from '../SvgIcon';
import { HeaderAction } from './HeaderAction';
import { useBackControl } from './useHeaderRest';

interface BackActionProps {
  onPress?: () => void;
  /** A cross closes, a chevron goes back. */
  isCross: boolean;
  hasIcon?: boolean;
}

/** The control at the start of a header that leads away from the screen. */
export function BackAction({ onPress, isCross, hasIcon = true }: BackActionProps) {
  const { colors } = useTheme().theme;
  const control = useBackControl(onPress);
  return (
    <HeaderAction label={isCross ? kitLabels.close : kitLabels.back} {...control}>
      {hasIcon && (
        <SvgIcon
          Image={isCross ? Images.SVGs.Close : Images.SVGs.ChevronLeft}
          fill={colors.text.light}
          width={30}
          height={isCross ? 18 : 20}
        />
      )}
    </HeaderAction>
  );
}
