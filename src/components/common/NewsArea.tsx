import { useEffect } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';

/** Has the phone's screen reader say it, after what it is saying already. */
export function announce(text: string): void {
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

interface NewsAreaProps extends ViewProps {
  /** What screen readers say of it when it appears and whenever this changes. */
  news: string;
}

/**
 * Holds what the user has to hear of without looking for it. Live regions are for browsers alone: iPhones have none,
 * and Android drops a view that draws nothing itself.
 */
export function NewsArea({ news, ...props }: NewsAreaProps) {
  useEffect(() => announce(news), [news]);
  return <View {...props} {...(Platform.OS === 'web' && { accessibilityLiveRegion: 'polite' })} />;
}
