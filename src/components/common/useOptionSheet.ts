import { useActionSheet } from '@expo/react-native-action-sheet';
import { useCallback, useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StringConstants } from '@/constants/strings';
import { dismissOptions, takeBackKey } from '@/platform/backKey';
import { useTheme } from '@/theme';
import { column, Radius } from './layout';
import { optionSheet } from './optionSheet';
import { withFace } from './Text';

export interface SheetOption {
  text: string;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
}

/** One sheet is open at a time. While it is, the back key must not leave the screen beneath. */
let giveBackKey = () => {};

/** Opens the platform's sheet of options; "Cancel" is added as the last. */
export function useOptionSheet(): (options: readonly SheetOption[], title?: string) => void {
  const { showActionSheetWithOptions } = useActionSheet();
  const { colors } = useTheme().theme;
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return useCallback(
    (options, title) => {
      giveBackKey();
      giveBackKey = takeBackKey(dismissOptions);
      optionSheet.noteOpening();
      showActionSheetWithOptions(
        {
          title,
          options: [...options.map(({ text }) => text), StringConstants.ActionSheetOptionsTitle.Cancel],
          cancelButtonIndex: options.length,
          destructiveButtonIndex: options.flatMap(({ destructive }, index) => (destructive ? [index] : [])),
          disabledButtonIndices: options.flatMap(({ disabled }, index) => (disabled ? [index] : [])),
          destructiveColor: colors.text.error,
          textStyle: withFace({ color: colors.text.dark, fontSize: 17 }),
          titleTextStyle: withFace({ color: colors.text.secondary, fontSize: 15 }),
          containerStyle: {
            ...column,
            paddingBottom: bottom,
            overflow: 'hidden',
            borderTopLeftRadius: Radius.sheet,
            borderTopRightRadius: Radius.sheet,
          },
        },
        (chosen) => {
          giveBackKey();
          if (chosen !== undefined) options[chosen]?.onPress();
        },
      );
    },
    [showActionSheetWithOptions, colors, bottom],
  );
}
