import { StyleSheet, View, type ModalProps } from 'react-native';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { FittedText } from '../FittedText';
import { BackAction } from '../headers/BackAction';
import { HeaderShell } from '../headers/HeaderShell';
import { TOUCH_SIZE } from '../layout';
import { Text } from '../Text';
import { ModalShell, type SheetProps } from './ModalShell';

const BackActionText = { Back: 'back', Close: 'close' } as const;

interface NewModalComponentProps extends SheetProps {
  /** "close" draws a cross, any other text a chevron; the text itself is never shown. */
  backActionText?: string;
  presentationStyle?: ModalProps['presentationStyle'];
}

/** A screen's own content as a sheet with a coloured header. The screen alone closes it. */
export function NewModalComponent({
  visibility,
  title,
  backAction,
  backKeyAction = backAction,
  backActionText = BackActionText.Close,
  nextAction,
  nextActionText,
  presentationStyle,
  children,
}: NewModalComponentProps) {
  const styles = useThemeAwareObject(createStyles);
  const header = (
    <HeaderShell color={styles.ground.backgroundColor}>
      <View style={styles.row}>
        <BackAction isCross={backActionText === BackActionText.Close} onPress={backAction} />
        <FittedText accessibilityRole="header" style={styles.title}>
          {title}
        </FittedText>
        {nextAction && (
          <Touchable onPress={nextAction} style={styles.nextControl}>
            <Text numberOfLines={1} style={styles.next}>
              {nextActionText}
            </Text>
          </Touchable>
        )}
      </View>
    </HeaderShell>
  );
  return (
    <ModalShell
      visible={visibility}
      presentationStyle={presentationStyle}
      onRequestClose={backKeyAction}
      header={header}
    >
      {children}
    </ModalShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.newNavbar },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: wp(4),
    },
    nextControl: {
      minWidth: TOUCH_SIZE,
      minHeight: TOUCH_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: wp(11),
    },
    // A long title ends where the content below does.
    title: { flex: 1, marginLeft: wp(4), marginRight: wp(11), color: colors.text.light, fontSize: 24 },
    next: { color: colors.text.light, fontSize: 17, textAlign: 'right' },
  });
