import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { FittedText } from '../FittedText';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { TOUCH_SIZE } from '../layout';
import { Text } from '../Text';
import { HeaderRightControl, type RightControlProps } from './HeaderRightControl';
import { HeaderShell } from './HeaderShell';
import { useBackControl } from './useHeaderRest';

interface NavBarProps extends RightControlProps {
  Title?: string;
  /** Shown beside the back chevron. */
  BackTitle?: string;
  navigation?: { goBack: () => void };
  /** False: no back control, its place stays empty. */
  backMode?: boolean;
  /** In place of going back. */
  backOption?: () => void;
  /** The back control shows its text without the chevron. */
  cancelMode?: boolean;
  customTitleStyle?: StyleProp<TextStyle>;
}

/** The header of the access-point set-up: a back text, a centred title and a right-hand control. */
export function NavBar({
  Title,
  BackTitle,
  navigation,
  backMode,
  backOption,
  cancelMode = false,
  customTitleStyle,
  ...modes
}: NavBarProps) {
  const styles = useThemeAwareObject(createStyles);
  const backControl = useBackControl(backOption ?? navigation?.goBack);
  return (
    <HeaderShell color={styles.ground.backgroundColor}>
      <View style={styles.row}>
        <View style={styles.side}>
          {backMode !== false && (
            <Touchable accessibilityLabel={BackTitle || kitLabels.back} {...backControl} style={styles.back}>
              {!cancelMode && <Icon name="chevron-thin-left" size={25} color={styles.backTitle.color} />}
              <Text numberOfLines={1} style={[styles.backTitle, cancelMode && styles.indented]}>
                {BackTitle}
              </Text>
            </Touchable>
          )}
        </View>
        <FittedText accessibilityRole="header" style={[styles.title, customTitleStyle]}>
          {Title}
        </FittedText>
        <View style={[styles.side, styles.right]}>
          <HeaderRightControl {...modes} />
        </View>
      </View>
    </HeaderShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.secondaryHeader },
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: wp(8) },
    // What a short title leaves free belongs to the texts beside it.
    side: { flexGrow: 1, flexBasis: 0, minWidth: '24%' },
    right: { alignItems: 'flex-end' },
    back: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
    backTitle: { flexShrink: 1, color: colors.text.light, fontSize: 18 },
    indented: { marginLeft: wp(10) },
    title: {
      flexShrink: 1,
      color: colors.text.light,
      fontSize: 18,
      fontWeight: 'bold',
      textAlign: 'center',
    },
  });
