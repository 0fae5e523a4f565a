import { useCallback, useState, type ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Spacing } from '../layout';
import { ListRow } from '../lists/ListRow';
import { Text } from '../Text';
import { RisingSheet } from './RisingSheet';
import { showPlatformOptions } from './showPlatformOptions';
import { ShowOptionsContext, type SheetOption } from './useOptionSheet';

interface Offer {
  options: readonly SheetOption[];
  title?: string;
}

/** Holds the sheets of `useOptionSheet`. Only iOS has one of its own. */
export function OptionSheetProvider({ children }: { children: ReactNode }) {
  const [offer, setOffer] = useState<Offer>();
  const show = useCallback(
    (options: readonly SheetOption[], title?: string) => setOffer({ options, title }),
    [],
  );
  return (
    <ShowOptionsContext value={Platform.OS === 'ios' ? showPlatformOptions : show}>
      {children}
      {offer && <OptionSheet {...offer} onClose={() => setOffer(undefined)} />}
    </ShowOptionsContext>
  );
}

function OptionSheet({ options, title, onClose }: Offer & { onClose: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <RisingSheet visible onClose={onClose}>
      {title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView>
        {options.map(({ text, onPress, ...looks }) => (
          <ListRow
            key={text}
            title={text}
            titleLines={2}
            {...looks}
            onPress={() => {
              onClose();
              onPress();
            }}
          />
        ))}
        <ListRow title={StringConstants.ActionSheetOptionsTitle.Cancel} onPress={onClose} />
      </ScrollView>
    </RisingSheet>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    title: {
      paddingHorizontal: 15,
      paddingTop: Spacing.l,
      paddingBottom: Spacing.s,
      color: colors.text.secondary,
      fontSize: 15,
    },
  });
