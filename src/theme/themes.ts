import { Palette, switchTrackOff } from '@/constants/colors';

const themeIds = Object.freeze({
  tovrelLightTheme: 'tovrel-light-theme',
  orvikLightTheme: 'orvik-light-theme',
});

export type ThemeId = (typeof themeIds)[keyof typeof themeIds];

export const defaultThemeId: ThemeId = themeIds.tovrelLightTheme;

/** The colours that tell the brands apart. */
interface BrandColors {
  primary: string;
  /** Buttons, switches and icons. */
  accent: string;
  newNavbar: string;
  secondaryHeader: string;
  warningBackground: string;
  pressableText: string;
  placeholderText: string;
  highlightText: string;
  cancelText: string;
  maintenanceText: string;
}

const lightTheme = (id: ThemeId, brand: BrandColors) => ({
  id,
  isDark: false,
  colors: {
    primary: brand.primary,
    secondary: Palette.CONCRETE,
    accents: Palette.WHITE,
    background: {
      primary: Palette.WHITE,
      shade: Palette.SEMI_TRANSPARENT_WHITE_1,
      loading: Palette.BLACK_04,
      dark: Palette.BLACK,
      navbar: Palette.WHITE,
      wrapper: Palette.ALABASTER,
      screen: Palette.CONCRETE,
      input: Palette.WHITE,
      warning: brand.warningBackground,
      request: Palette.SELECTIVE_YELLOW,
      success: Palette.EMERALD,
      error: Palette.RED_SOLID,
      progressbar: Palette.AZURE_RADIANCE_3,
      newNavbar: brand.newNavbar,
      secondaryHeader: brand.secondaryHeader,
      otpInput: Palette.WHITE_SMOKE,
      tab: Palette.ALABASTER,
      statusBar: Palette.COD_GRAY,
      primaryButton: Palette.CONGRESS_BLUE,
      searchBar: Palette.INPUT,
      gauge: Palette.MERCURY,
      segmentDark: Palette.FERN,
      segmentLight: Palette.CELERY,
      segmentDefault: Palette.IRON,
      banner: {
        success: Palette.CACTUS_SPIKE,
        info: Palette.DROPLET,
        warning: Palette.SICILIAN_VILLA,
        error: Palette.AMERICAN_PINK,
      },
    },
    status: {
      critical: Palette.RED_ORANGE,
      needsAttention: Palette.PIAAZZ,
      minor: Palette.SELECTIVE_YELLOW,
      reminder: brand.accent,
      offline: Palette.EMPEROR,
      online: Palette.BRIGHT_GREEN,
      no_access: Palette.NOBEL,
      'no access': Palette.NOBEL,
    },
    text: {
      primary: Palette.EMPEROR,
      secondary: Palette.MANATEE_01,
      light: Palette.WHITE,
      dark: Palette.BLACK,
      gray: Palette.MANATEE_01,
      darkGray: Palette.TUNA,
      pressable: brand.pressableText,
      placeholder: brand.placeholderText,
      error: Palette.RED_SOLID,
      success: Palette.EMERALD,
      tint: Palette.AZURE_RADIANCE_3,
      title: Palette.ASTRONAUT_BLUE,
      header: Palette.CONGRESS_BLUE,
      highlight: brand.highlightText,
      label: Palette.EMPEROR,
      buttonPrimary: Palette.EMPEROR,
      cancel: brand.cancelText,
      link: Palette.ASTRONAUT_BLUE,
      maintenance: brand.maintenanceText,
    },
    button: {
      primary: brand.accent,
      secondary: Palette.ASTRONAUT_BLUE,
      // The grey of the second choice beside a primary button: it carries white text.
      disabled: Palette.MANATEE,
      inactive: Palette.SILVER_CHALLICE_1,
      // A header's save control while there is nothing to save.
      enabled: Palette.WHITE_REDUCED_OPACITY,
      stop: Palette.RED,
    },
    switch: {
      trackOn: brand.accent,
      trackOff: switchTrackOff,
      thumbOn: Palette.WHITE,
      thumbOff: Palette.ALABASTER,
    },
    icon: {
      primary: brand.accent,
      primaryShaded: brand.accent,
      secondary: Palette.MANATEE,
      secondaryShade: Palette.NOBEL,
      success: Palette.BRIGHT_GREEN,
      warning: Palette.SUPERNOVA,
      danger: Palette.RED_ORANGE,
      reminder: Palette.AZURE_RADIANCE_3,
      disabled: Palette.FRENCH_GRAY_1,
      inactive: Palette.SILVER_CHALLICE,
      moreOption: Palette.TUNA,
      checkMark: Palette.EMERALD,
      light: Palette.WHITE,
      dark: Palette.BLACK,
      info: Palette.AZURE_RADIANCE_3,
      banner: { warning: Palette.PIAAZZ, error: Palette.RED },
    },
    stroke: {
      primary: Palette.FRENCH_GRAY_1,
      secondary: Palette.ALTO_01,
      bottom: Palette.BORDER_BOTTOM,
      top: Palette.ALTO_01,
      inputOnFocus: Palette.AZURE_RADIANCE_3,
      divider: Palette.ALTO_01,
    },
    backdrop: {
      primary: Palette.BLACK,
      secondary: Palette.BLACK_04,
      modalOverlay: Palette.BLACK_04,
      reducedOpacity: Palette.SEMI_TRANSPARENT_BLACK_1,
    },
    border: {
      divider: Palette.ALTO_01,
      textInput: Palette.MANATEE,
      cell: 'transparent',
      cellFocused: Palette.AZURE_RADIANCE_3,
      textInputInactive: Palette.BORDER_BOTTOM,
      radioButtonActive: Palette.AZURE_RADIANCE_3,
      maskInput: Palette.MANATEE,
      range: Palette.BORDER_BOTTOM,
      inputOnFocus: Palette.AZURE_RADIANCE_3,
      inputOnBlur: 'transparent',
      customInput: Palette.MANATEE,
      input: Palette.BORDER_BOTTOM,
    },
    disabled: {
      primaryButton: Palette.SILVER_CHALLICE_1,
      secondaryButton: Palette.MERCURY,
      icon: Palette.FRENCH_GRAY_1,
      modeIcon: Palette.SILVER_CHALLICE_1,
      text: Palette.MANATEE,
      toggle: Palette.MERCURY,
      sliderDot: Palette.SILVER_CHALLICE_1,
    },
  },
});

export type Theme = ReturnType<typeof lightTheme>;

export const tovrelLightTheme = lightTheme(themeIds.tovrelLightTheme, {
  primary: Palette.BISCAY,
  accent: Palette.CERULEAN,
  newNavbar: Palette.CERULEAN,
  secondaryHeader: Palette.ASTRONAUT_BLUE,
  warningBackground: Palette.PIAAZZ,
  pressableText: Palette.AZURE_RADIANCE,
  placeholderText: Palette.TUNA_06,
  highlightText: Palette.ASTRONAUT_BLUE,
  cancelText: Palette.COD_GRAY,
  maintenanceText: Palette.EMPEROR,
});

export const orvikLightTheme = lightTheme(themeIds.orvikLightTheme, {
  primary: Palette.SANGRIA,
  accent: Palette.CONGRESS_BLUE,
  newNavbar: Palette.SANGRIA,
  secondaryHeader: Palette.SANGRIA,
  warningBackground: Palette.SUPERNOVA,
  pressableText: Palette.CONGRESS_BLUE,
  placeholderText: Palette.FRENCH_GRAY,
  highlightText: Palette.BLACK,
  cancelText: Palette.GRAY,
  maintenanceText: Palette.BLACK,
});

export const themes: Readonly<Record<ThemeId, Theme>> = Object.freeze({
  [themeIds.tovrelLightTheme]: tovrelLightTheme,
  [themeIds.orvikLightTheme]: orvikLightTheme,
});
