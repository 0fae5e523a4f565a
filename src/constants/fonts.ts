export const FontFamily = Object.freeze({
  Light: 'HaasGrotDispApp-45Light',
  LightItalic: 'HaasGrotDispApp-46LightItalic',
  Roman: 'HaasGrotDispApp-55Roman',
  Italic: 'HaasGrotDispApp-56Italic',
  Medium: 'HaasGrotDispApp-65Medium',
  Bold: 'HaasGrotDispApp-75Bold',
});

/** The face of texts that look like a thermostat's display. */
export const SegmentDisplayFont = 'DSEG14Classic-Regular';

export const FontSizes = Object.freeze({
  fontIconsIonicons: 36,
  fontIconsIoniconsModal: 28,
});
