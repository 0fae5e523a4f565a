import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { relativeTime } from './relativeTime';
import { Text } from './Text';

export interface IntlDateFormatterProps {
  dateToFormat: Date | string;
  textWrapperStyle?: StyleProp<TextStyle>;
  textLineLimit?: number;
  maxFontSizeMultiplier?: number;
}

/** How long ago, or how far ahead, a time is. It keeps up as time passes; an unreadable time shows nothing. */
export function IntlDateFormatter({
  dateToFormat,
  textWrapperStyle,
  textLineLimit,
  maxFontSizeMultiplier,
}: IntlDateFormatterProps) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  const seconds = (new Date(dateToFormat).getTime() - now) / 1000;
  if (Number.isNaN(seconds)) return null;
  return (
    <Text
      style={textWrapperStyle}
      numberOfLines={textLineLimit}
      {...(maxFontSizeMultiplier !== undefined && { maxFontSizeMultiplier })}
    >
      {relativeTime(seconds)}
    </Text>
  );
}
