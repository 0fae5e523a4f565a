import { Platform, type ViewProps } from 'react-native';

/**
 * Gives a view that holds a sign without a text a name for screen readers. Android would part what is `accessible` from
 * the row that it stands in.
 */
export const spokenSign = (name?: string): ViewProps => ({
  accessible: Platform.OS !== 'android',
  importantForAccessibility: 'yes',
  accessibilityRole: 'image',
  accessibilityLabel: name,
});
