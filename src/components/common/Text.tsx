import { createContext, useContext, type Ref } from 'react';
import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { useTheme, type Theme } from '@/theme';

const weights: Record<string, number> = { normal: 400, bold: 700 };

/**
 * The style with its weight and slant turned into a face: the typeface ships a file for each, so boldness is
 * never drawn on. A face that is named stays.
 */
export function withFace({ fontWeight = 'normal', fontStyle, ...style }: TextStyle): TextStyle {
  if (style.fontFamily) return style;
  const weight = weights[fontWeight] ?? Number(fontWeight);
  const { Light, LightItalic, Roman, Italic, Medium, Bold } = FontFamily;
  if (fontStyle === 'italic') return { ...style, fontFamily: weight < 400 ? LightItalic : Italic };
  return {
    ...style,
    fontFamily: weight < 400 ? Light : weight < 500 ? Roman : weight < 700 ? Medium : Bold,
  };
}

/** The whole style of a text that stands by itself. */
export const dressed = ({ colors }: Theme, style: TextStyle = {}): TextStyle => ({
  color: colors.text.primary,
  fontSize: 17,
  ...withFace(style),
});

/**
 * A text for the rows of long lists, which draw while they are scrolled. It costs less than `Text`, as it takes its
 * `dressed` style ready from the style sheet.
 */
export function RowText(props: Omit<TextProps, 'children'> & { children?: string }) {
  return <NativeText maxFontSizeMultiplier={MAX_FONTSIZE_MAX_MULTIPLIER} {...props} />;
}

const InsideText = createContext(false);

/**
 * Every text of the app: the app's typeface, the theme's text colour and the cap on enlargement, unless the
 * text sets its own. A text within a text takes what it does not set from the one around it.
 */
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const { theme } = useTheme();
  const nested = useContext(InsideText);
  const own = StyleSheet.flatten(style) ?? {};
  const inheritsFace = !own.fontWeight && !own.fontStyle;
  const within = () => (inheritsFace ? own : withFace(own));
  return (
    <InsideText.Provider value>
      <NativeText
        maxFontSizeMultiplier={MAX_FONTSIZE_MAX_MULTIPLIER}
        {...props}
        style={nested ? within() : dressed(theme, own)}
      />
    </InsideText.Provider>
  );
}
