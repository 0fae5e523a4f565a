import { wp } from './sizes';

export const FontFamily = Object.freeze({
  Thin15: 'HaasGrotDispApp-15XXThin',
  Thin25: 'HaasGrotDispApp-25XThin',
  Thin35: 'HaasGrotDispApp-35Thin',
  ThinItalic16: 'HaasGrotDispApp-16XXThinItalic',
  ThinItalic26: 'HaasGrotDispApp-26XThinItalic',
  ThinItalic36: 'HaasGrotDispApp-36ThinItalic',
  Light: 'HaasGrotDispApp-45Light',
  LightItalic: 'HaasGrotDispApp-46LightItalic',
  Roman: 'HaasGrotDispApp-55Roman',
  Italic: 'HaasGrotDispApp-56Italic',
  Medium: 'HaasGrotDispApp-65Medium',
  MediumItalic: 'HaasGrotDispApp-66MediumItalic',
  Bold: 'HaasGrotDispApp-75Bold',
  BoldItalic: 'HaasGrotDispApp-76BoldItalic',
  Black: 'HaasGrotDispApp-95Black',
  BlackItalic: 'HaasGrotDispApp-96BlackItalic',
});

/** The face of texts that look like a thermostat's display. */
export const SegmentDisplayFont = 'DSEG14Classic-Regular';

export const FontSizes = Object.freeze({
  heading1: 30,
  fontIconsIonicons: 36,
  fontIconsIoniconsModal: 28,
  chartIcons: 20,
  size12: wp(12),
  size14: wp(14),
  size16: wp(16),
  size18: wp(18),
  size19: wp(19),
  size20: wp(20),
  size21: wp(21),
  size22: wp(22),
  size24: wp(24),
  size25: wp(25),
  size26: wp(26),
  size28: wp(28),
  size35: wp(35),
  size40: wp(40),
});
