import { createContext, useContext, type Ref } from 'react';
import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { useTheme } from '@/theme';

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

const InsideText = createContext(false);

/**
 * Every text of the app: the app's typeface, the theme's text colour and the cap on enlargement, unless the
 * text sets its own. A text within a text takes what it does not set from the one around it.
 */
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const { theme } = useTheme();
  const nested = useContext(InsideText);
  const own = StyleSheet.flatten(style) ?? {};
  const inheritsFace = nested && !own.fontWeight && !own.fontStyle;
  const dressed = inheritsFace ? own : withFace(own);
  return (
    <InsideText.Provider value>
      <NativeText
        maxFontSizeMultiplier={MAX_FONTSIZE_MAX_MULTIPLIER}
        {...props}
        style={nested ? dressed : { color: theme.colors.text.primary, fontSize: 17, ...dressed }}
      />
    </InsideText.Provider>
  );
}
