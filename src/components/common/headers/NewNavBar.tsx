import { useEffect, useState } from 'react';
import { Dimensions, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Images } from '@/constants/images';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { FittedText } from '../FittedText';
import { kitLabels } from '../kitLabels';
import { TOUCH_SIZE } from '../layout';
import { SvgIcon } from '../SvgIcon';
import { BackAction } from './BackAction';
import { HeaderAction } from './HeaderAction';
import { HeaderRightControl, type RightControlProps } from './HeaderRightControl';
import { HeaderShell } from './HeaderShell';

export interface NewNavBarProps extends RightControlProps {
  Title?: string;
  navigation?: { goBack: () => void };
  /** False: no back control, its place stays empty. */
  backMode?: boolean;
  /** In place of going back. */
  backOption?: () => void;
  /** Anything but "back" draws a cross. */
  backIconType?: string;
  /** On a modal screen the back control is a cross. */
  isModalScreen?: boolean;
  /** The back control shows no icon. */
  cancelMode?: boolean;
  customTitleStyle?: StyleProp<ViewStyle>;
  /** Shows a plus. */
  onPressActionIcon?: () => void;
  /** Shows the right-hand control that the modes choose. */
  showRightOption?: boolean;
}

/** The header of the app's screens. */
export function NewNavBar({
  Title,
  navigation,
  backMode,
  backOption,
  backIconType = 'back',
  isModalScreen = false,
  cancelMode = false,
  customTitleStyle,
  onPressActionIcon,
  showRightOption = false,
  ...modes
}: NewNavBarProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <HeaderShell color={styles.ground.backgroundColor} hidesStatusBar={useLandscape()}>
      <View style={styles.row}>
        {backMode === false ? (
          <View style={styles.backSpace} />
        ) : (
          <BackAction
            isCross={isModalScreen || backIconType !== 'back'}
            hasIcon={isModalScreen || !cancelMode}
            onPress={backOption ?? (() => navigation?.goBack())}
          />
        )}
        <View style={[styles.titleArea, customTitleStyle]}>
          <FittedText accessibilityRole="header" style={styles.title}>
            {Title}
          </FittedText>
        </View>
        {onPressActionIcon && (
          <HeaderAction label={kitLabels.add} onPress={onPressActionIcon}>
            <SvgIcon Image={Images.SVGs.plusIcon} width={27} height={27} fill={styles.light.color} />
          </HeaderAction>
        )}
        {showRightOption && <HeaderRightControl fixedSizeEdit {...modes} />}
      </View>
    </HeaderShell>
  );
}

/** Whether an Android phone was turned on its side since the header was first shown. */
function useLandscape(): boolean {
  const [landscape, setLandscape] = useState(false);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscription = Dimensions.addEventListener('change', ({ window }) =>
      setLandscape(window.width >= window.height),
    );
    return () => subscription.remove();
  }, []);
  return landscape;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.newNavbar },
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: wp(4) },
    backSpace: { width: TOUCH_SIZE, height: TOUCH_SIZE },
    // A long title ends where the content below does.
    titleArea: { flex: 1, marginLeft: wp(4), marginRight: wp(11) },
    title: { color: colors.text.light, fontSize: 24 },
    light: { color: colors.text.light },
  });
