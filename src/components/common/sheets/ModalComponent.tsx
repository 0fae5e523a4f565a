import { StyleSheet, View } from 'react-native';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { FittedText } from '../FittedText';
import { HeaderShell } from '../headers/HeaderShell';
import { useHeaderRest } from '../headers/useHeaderRest';
import { Spacing, TOUCH_SIZE } from '../layout';
import { SvgIcon } from '../SvgIcon';
import { Text } from '../Text';
import { ModalShell, type SheetProps } from './ModalShell';

interface ModalComponentProps extends SheetProps {
  /** Closes the sheet whole for what a notice opens, where the back key only leads one step back. */
  leaveAction?: () => void;
  /** "Back" unless given; only "Back" stands beside a chevron. */
  backActionText?: string;
  /** Tells the pages apart that the sheet shows in turn. */
  page?: string;
}

const { Back } = StringConstants.NavigationBarTitle;

/** A screen's own content as a page sheet with a plain header. The screen alone closes it. */
export function ModalComponent({
  visibility,
  title,
  backAction,
  backKeyAction = backAction,
  leaveAction,
  backActionText,
  nextAction,
  nextActionText,
  page,
  children,
}: ModalComponentProps) {
  const styles = useThemeAwareObject(createStyles);
  const { control, touches } = useHeaderRest(visibility, page);
  const backText = backActionText || Back;
  const header = (
    <HeaderShell color={styles.ground.backgroundColor} signs="dark" style={styles.line}>
      <View style={[CommonStyles.containerPaddingHorizontal, styles.row]} {...touches}>
        <Touchable {...control(backAction)} style={styles.side}>
          {backText === Back && (
            <SvgIcon Image={Images.SVGs.ChevronLeft} fill={styles.action.color} width={17} height={17} />
          )}
          <Text numberOfLines={1} style={styles.action}>
            {backText}
          </Text>
        </Touchable>
        <FittedText accessibilityRole="header" style={styles.title}>
          {title}
        </FittedText>
        {nextActionText ? (
          <Touchable {...control(nextAction)} style={[styles.side, styles.next]}>
            <Text numberOfLines={2} style={[styles.action, styles.nextText]}>
              {nextActionText}
            </Text>
          </Touchable>
        ) : (
          <View style={styles.side} />
        )}
      </View>
    </HeaderShell>
  );
  return (
    <ModalShell visible={visibility} onRequestClose={backKeyAction} onLeave={leaveAction} header={header}>
      {children}
    </ModalShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.primary },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    line: { borderBottomWidth: 2, borderBottomColor: colors.stroke.secondary },
    side: {
      flexGrow: 1,
      flexBasis: 0,
      minWidth: '22%',
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
    },
    next: { justifyContent: 'flex-end' },
    nextText: { textAlign: 'right' },
    action: { flexShrink: 1, color: colors.text.pressable, fontSize: 17 },
    title: {
      flexShrink: 1,
      marginHorizontal: Spacing.s,
      fontSize: 17,
      fontWeight: 'bold',
      textAlign: 'center',
    },
  });
