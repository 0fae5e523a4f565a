import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { type ReactElement, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { optionSheet } from './optionSheet';
import { useTouchRest } from './useTouchRest';

/** Holds the sheets of `useOptionSheet`. The second tap of a double tap, beside a sheet that is rising, keeps it open. */
export function OptionSheetProvider({ children }: { children: ReactElement }) {
  const openings = useSyncExternalStore(optionSheet.subscribe, optionSheet.openings);
  const pointerEvents = useTouchRest(true, openings);
  return (
    <View collapsable={false} style={{ flex: 1 }} pointerEvents={pointerEvents}>
      <ActionSheetProvider>{children}</ActionSheetProvider>
    </View>
  );
}
