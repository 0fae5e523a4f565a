import { StyleSheet } from 'react-native';
import { Colors, Palette } from '@/constants/colors';
import { hp } from '@/constants/sizes';

const searchField = { backgroundColor: Palette.INPUT, borderColor: Palette.INPUT };

/** Styles that many screens share and that stay the same for every brand. */
export const CommonStyles = StyleSheet.create({
  containerPaddingHorizontal: { paddingHorizontal: 15 },
  divider: { height: 1, borderStyle: 'solid', backgroundColor: Colors.dividerBackground },
  switch: { transform: [{ scaleX: 1.1 }, { scaleY: 1.1 }], margin: 10, alignSelf: 'center' },
  stepHeaderText: { fontSize: 22, fontWeight: 'bold', margin: 15 },
  normalBoldText: {
    fontSize: 17,
    lineHeight: 22,
    letterSpacing: 0.5,
    color: Colors.chartText,
    fontWeight: 'bold',
  },
  title: { fontSize: 16, fontWeight: '500', color: Colors.primaryButtonColor, marginVertical: hp(12) },
  description: { fontSize: 16, fontWeight: '300', color: Colors.primaryTextColor, lineHeight: 20 },
  searchBarInput: { color: Colors.textInputColor, ...searchField, paddingVertical: 10, fontSize: 17 },
  searchBarInputContainer: { borderRadius: 10, ...searchField },
});
