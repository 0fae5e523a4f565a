import { createContext, useContext, type Ref } from 'react';
import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { useTheme } from '@/theme';

/** The typeface ships one file for each weight, so a weight chooses a face in place of a drawn-on boldness. */
const faces: Record<string, { upright: string; italic: string }> = {
  '100': { upright: FontFamily.Thin35, italic: FontFamily.ThinItalic36 },
  '200': { upright: FontFamily.Thin35, italic: FontFamily.ThinItalic36 },
  '300': { upright: FontFamily.Light, italic: FontFamily.LightItalic },
  normal: { upright: FontFamily.Roman, italic: FontFamily.Italic },
  '400': { upright: FontFamily.Roman, italic: FontFamily.Italic },
  '500': { upright: FontFamily.Medium, italic: FontFamily.MediumItalic },
  '600': { upright: FontFamily.Medium, italic: FontFamily.MediumItalic },
  bold: { upright: FontFamily.Bold, italic: FontFamily.BoldItalic },
  '700': { upright: FontFamily.Bold, italic: FontFamily.BoldItalic },
  '800': { upright: FontFamily.Bold, italic: FontFamily.BoldItalic },
  '900': { upright: FontFamily.Black, italic: FontFamily.BlackItalic },
};

/** The style with its weight and slant turned into the typeface's own face. A face that is named stays. */
export function withFace(style: TextStyle): TextStyle {
  if (style.fontFamily) return style;
  const { fontWeight = 'normal', fontStyle, ...rest } = style;
  const face = faces[String(fontWeight)] ?? faces.normal;
  return { ...rest, fontFamily: fontStyle === 'italic' ? face?.italic : face?.upright };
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
