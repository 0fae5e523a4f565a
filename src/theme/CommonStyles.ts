import { StyleSheet } from 'react-native';
import { Colors, Palette } from '@/constants/colors';
import { FontFamily } from '@/constants/fonts';
import { hp } from '@/constants/sizes';

const searchField = { backgroundColor: Palette.INPUT, borderColor: Palette.INPUT };
const divider = { height: 1, borderStyle: 'solid', backgroundColor: Colors.dividerBackground } as const;
const normalText = { fontSize: 17, lineHeight: 22, letterSpacing: 0.5, color: Colors.chartText };

/** Styles that many screens share and that stay the same for every brand. */
export const CommonStyles = StyleSheet.create({
  heading1: { color: 'white', fontSize: 34, fontWeight: '300' },
  containerPaddingHorizontal: { paddingHorizontal: 15 },
  containerPaddingVertical: { paddingVertical: 10 },
  textInput: { height: 50 },
  separator: { borderBottomWidth: 1, borderBottomColor: Palette.ATHENS_GRAY },
  divider,
  dividerStyle: divider,
  button: { borderRadius: 8, padding: 10, alignItems: 'center', justifyContent: 'center' },
  shadowBorder: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.29,
    shadowRadius: 4.65,
    elevation: 7,
    marginBottom: 10,
  },
  switch: { transform: [{ scaleX: 1.1 }, { scaleY: 1.1 }], margin: 10, alignSelf: 'center' },
  stepHeaderText: { fontSize: 22, fontWeight: 'bold', margin: 15 },
  normalText: { ...normalText, fontWeight: 'normal' },
  normalBoldText: { ...normalText, fontWeight: 'bold' },
  systemProfileSettingsHeading: {
    fontSize: 17,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.primaryTextColor,
  },
  title: { fontSize: 16, fontWeight: '500', color: Colors.primaryButtonColor, marginVertical: hp(12) },
  description: { fontSize: 16, fontWeight: '300', color: Colors.primaryTextColor, lineHeight: 20 },
  searchBarInput: { color: Colors.textInputColor, ...searchField, paddingVertical: 10, fontSize: 17 },
  searchTextInput: {
    color: Colors.textInputColor,
    paddingVertical: hp(10),
    fontSize: 17,
    fontFamily: FontFamily.Roman,
    width: '82%',
  },
  searchBarInputContainer: { borderRadius: 10, ...searchField },
  searchBarLeftIconContainer: searchField,
  searchBarRightIconContainer: { ...searchField, width: 0 },
  searchBarContainer: {
    marginHorizontal: 20,
    height: '45%',
    paddingHorizontal: 0,
    borderTopWidth: 0,
    borderBottomWidth: 0,
    borderRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
