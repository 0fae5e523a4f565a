import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { places, type PlaceSuggestion } from '@/platform/places';
import { useTheme } from '@/theme';
import { TextField, type TextFieldProps } from '../common/fields/TextField';
import { Icon } from '../common/Icon';
import { ListRow } from '../common/lists/ListRow';
import { useSearch } from '../common/reading/useSearch';

interface AddressFieldProps extends TextFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** A suggestion was pressed; `places.details` tells the rest of it. */
  onChoose: (suggestion: PlaceSuggestion) => void;
  /** The short codes of the countries whose addresses are suggested. */
  countries: readonly string[];
  /** Suggests once typing pauses, not at each letter. */
  waitsForPause?: boolean;
}

/** The street line of an address, with suggestions below it while it is typed. */
export function AddressField({
  value,
  onChangeText,
  onChoose,
  countries,
  waitsForPause = false,
  onFocus,
  onBlur,
  ...props
}: AddressFieldProps) {
  const { theme } = useTheme();
  // Suggestions are a help: when they fail, the address is typed in full.
  const search = useSearch((text: string) => places.suggest(text, countries), waitsForPause ? undefined : 0);
  const [isTyping, setTyping] = useState(false);
  // A browser takes the focus from the field before the press on a suggestion is complete.
  const isPressing = useRef(false);
  return (
    <>
      <TextField
        autoComplete="off"
        {...props}
        value={value}
        onChangeText={(text) => {
          onChangeText(text);
          setTyping(true);
          search.setQuery(text);
        }}
        onFocus={(event) => {
          isPressing.current = false;
          onFocus?.(event);
        }}
        onBlur={(event) => {
          if (!isPressing.current) setTyping(false);
          onBlur?.(event);
        }}
      />
      {isTyping && (
        <View
          style={styles.suggestions}
          onPointerDown={() => {
            isPressing.current = true;
          }}
        >
          {search.results.map((suggestion) => (
            <ListRow
              key={suggestion.id}
              leading={<Icon name="map-pin" size={20} color={theme.colors.icon.secondary} />}
              title={suggestion.title}
              subtitle={suggestion.subtitle}
              onPress={() => {
                setTyping(false);
                onChoose(suggestion);
              }}
            />
          ))}
        </View>
      )}
    </>
  );
}

// The rows bring the form's own margin along.
const styles = StyleSheet.create({ suggestions: { marginHorizontal: -15, marginBottom: 8 } });
