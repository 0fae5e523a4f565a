import { ActionSheetIOS } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { addSheet } from '@/platform/openSheets';
import type { SheetOption } from './useOptionSheet';

let endOfOpen: (() => void) | undefined;

function end(): void {
  endOfOpen?.();
  endOfOpen = undefined;
}

/** The sheet that iOS draws itself. The second tap of a double tap, felt while the sheet rises, opens no other. */
export function showPlatformOptions(options: readonly SheetOption[], title?: string): void {
  if (endOfOpen) return;
  endOfOpen = addSheet(() => {
    // This chooses nothing, not even "Cancel".
    ActionSheetIOS.dismissActionSheet();
    end();
  });
  const indices = (mark: 'destructive' | 'disabled') =>
    options.flatMap((option, index) => (option[mark] ? [index] : []));
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      options: [...options.map(({ text }) => text), StringConstants.ActionSheetOptionsTitle.Cancel],
      cancelButtonIndex: options.length,
      destructiveButtonIndex: indices('destructive'),
      disabledButtonIndices: indices('disabled'),
    },
    (chosen) => {
      end();
      options[chosen]?.onPress();
    },
  );
}
