import { ActionSheetIOS } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { addSheet } from '@/platform/openSheets';
import type { SheetOption } from './useOptionSheet';

/** Longer than a sheet takes to rise, in milliseconds: then it covers all that would open another. */
const RISE = 1000;

let endOfOpen: (() => void) | undefined;
let openedAt = 0;

function end(): void {
  endOfOpen?.();
  endOfOpen = undefined;
}

/** The sheet that iOS draws itself. The second tap of a double tap, felt while the sheet rises, opens no other. */
export function showPlatformOptions(options: readonly SheetOption[], title?: string): void {
  if (endOfOpen && performance.now() - openedAt < RISE) return;
  // iOS does not tell of a sheet that it could not show.
  end();
  openedAt = performance.now();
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
