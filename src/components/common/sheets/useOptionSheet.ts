import { createContext, useContext } from 'react';

export interface SheetOption {
  text: string;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
}

type ShowOptions = (options: readonly SheetOption[], title?: string) => void;

export const ShowOptionsContext = createContext<ShowOptions>(() => undefined);

/** Opens a sheet of options; "Cancel" is added as the last. One sheet is open at a time. */
export const useOptionSheet = (): ShowOptions => useContext(ShowOptionsContext);
