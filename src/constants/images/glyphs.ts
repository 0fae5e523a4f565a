/** Names of glyphs, by the icon font that holds them. */
export const glyphs = {
  ionIcon: {
    tickmark: 'ios-checkmark-outline',
    warning: 'warning-outline',
    hidePassword: 'eye-off-outline',
    showPassword: 'eye-outline',
    arrowForward: 'ios-chevron-forward',
    crossMarks: 'close-outline',
  },
  entypo: {
    rightArrow: 'chevron-thin-right',
    tickMark: 'check',
  },
  materialCommunityIcon: {
    wifiStrength0: 'wifi-strength-outline',
    wifiStrength1: 'wifi-strength-1',
    wifiStrength2: 'wifi-strength-2',
    wifiStrength3: 'wifi-strength-3',
    wifiStrength4: 'wifi-strength-4',
  },
  featherIcon: {
    lock: 'lock-closed-outline',
  },
} as const;
