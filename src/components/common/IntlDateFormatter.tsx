import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { cloudDate } from '@/utils/cloudDate';
import { relativeTime } from '@/utils/relativeTime';
import { Text } from './Text';

export interface IntlDateFormatterProps {
  dateToFormat: Date | string;
  textWrapperStyle?: StyleProp<TextStyle>;
  textLineLimit?: number;
  maxFontSizeMultiplier?: number;
}

/** How long ago, or how far ahead, a time is. It keeps up while its screen is in front; an unreadable time shows nothing. */
export function IntlDateFormatter({
  dateToFormat,
  textWrapperStyle,
  textLineLimit,
  maxFontSizeMultiplier,
}: IntlDateFormatterProps) {
  const [now, setNow] = useState(Date.now);
  const time = cloudDate(dateToFormat).getTime();
  useFocusEffect(
    useCallback(() => {
      const textAt = (moment: number) => relativeTime((time - moment) / 1000);
      // React keeps every state that it is told, also an unchanged one, until it draws again: that may take a month.
      const keepUp = () => {
        const moment = Date.now();
        if (textAt(moment) !== textAt(now)) setNow(moment);
      };
      keepUp();
      const timer = setInterval(keepUp, 1000);
      return () => clearInterval(timer);
    }, [time, now]),
  );

  if (Number.isNaN(time)) return null;
  return (
    <Text
      style={textWrapperStyle}
      numberOfLines={textLineLimit}
      {...(maxFontSizeMultiplier !== undefined && { maxFontSizeMultiplier })}
    >
      {relativeTime((time - now) / 1000)}
    </Text>
  );
}
