/*
 * Draws an HTML string as native text. readHtml splits it into blocks, a block becomes a row with
 * its optional marker beside the paragraph, and its runs become nested Text elements with their
 * own emphasis. Pressing a linked run hands its address to the platform.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { links } from '@/platform/links';
import { type Theme, useThemeAwareObject } from '@/theme';
import { showToast } from '@/utils/common';
import { type Run, readHtml } from './newsHtml';

/**
 * Nobody awaits this promise, so a rejection has to be caught here; otherwise the press would seem
 * to do nothing.
 */
const open = (link: string) => {
  links.open(link).catch(() => showToast(StringConstants.Errors.SomethingWentWrong));
};

/** The HTML text of a news item in the app's own letters. */
export function NewsBody({ html }: { html: string }) {
  const styles = useThemeAwareObject(createStyles);
  // A run without a link gets neither role nor handler, so it is not announced or pressed as one.
  const draw = ({ text, bold, italic, link }: Run, index: number) => (
    <Text
      key={index}
      accessibilityRole={link ? 'link' : undefined}
      onPress={link ? () => open(link) : undefined}
      style={[bold && styles.bold, italic && styles.italic, link !== undefined && styles.link]}
    >
      {text}
    </Text>
  );
  return (
    <View style={styles.body}>
      {readHtml(html).map(({ runs, marker, isHeading }, index) => (
        <View key={index} style={styles.block}>
          {marker && <Text style={styles.text}>{marker}</Text>}
          <Text style={[styles.text, styles.paragraph, isHeading && styles.bold]}>{runs.map(draw)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The flex of paragraph makes long text wrap beside its marker instead of running past the edge of
 * the row.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    body: { gap: Spacing.s },
    block: { flexDirection: 'row', gap: Spacing.s },
    text: { fontSize: 17, lineHeight: 22, letterSpacing: 0.5 },
    paragraph: { flex: 1 },
    bold: { fontWeight: 'bold' },
    italic: { fontStyle: 'italic' },
    link: { color: colors.text.pressable },
  });
