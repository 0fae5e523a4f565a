import { ScrollView, StyleSheet } from 'react-native';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Palette } from '@/constants/colors';
import { FontFamily } from '@/constants/fonts';
import { hp, wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';
import { type Theme, useThemeAwareObject } from '@/theme';
import { FeatureText } from './FeatureText';
import type { Slide } from './slides';

const installProgramme = /(Tesmor Install)/;
const allFeatures = /(Tesmor Install|Chargewell)/;

async function openDocument(link: string) {
  if (!inAppBrowser.isAvailable()) return links.open(link).catch(() => undefined);
  try {
    await inAppBrowser.open(link, Palette.CERULEAN);
  } catch (failure) {
    feedback.alert((failure as Error).message);
  }
}

export function SlidePage({ slide, width }: { slide: Slide; width: number }) {
  const styles = useThemeAwareObject(createStyles);
  const pictureWidth = width - 36;
  const { title, imageUrl, description, link, linkText, description2 } = slide;
  return (
    <ScrollView style={{ width }} contentContainerStyle={styles.content}>
      <Text style={styles.heading}>{StringConstants.WhatsNew.Heading}</Text>
      <Text accessibilityRole="header" style={styles.title}>
        <FeatureText features={installProgramme} featureStyle={styles.feature}>
          {title}
        </FeatureText>
      </Text>
      <SvgIcon
        Image={imageUrl}
        width={pictureWidth}
        height={pictureWidth * 0.512}
        preserveAspectRatio="xMinYMin meet"
      />
      <Text style={styles.paragraph}>
        <FeatureText features={allFeatures} featureStyle={styles.feature}>
          {description.trimEnd()}
        </FeatureText>
        {link && linkText && (
          <>
            {' '}
            <Text accessibilityRole="link" style={styles.link} onPress={() => void openDocument(link)}>
              <FeatureText features={allFeatures} featureStyle={styles.linkedFeature}>
                {linkText}
              </FeatureText>
            </Text>
          </>
        )}
        {description2 && (
          <FeatureText features={allFeatures} featureStyle={styles.linkedFeature}>
            {description2}
          </FeatureText>
        )}
      </Text>
    </ScrollView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: hp(16), paddingHorizontal: wp(18), paddingBottom: hp(16) },
    heading: { fontSize: 30, fontFamily: FontFamily.Light },
    title: { fontSize: 20, fontFamily: FontFamily.Light, textAlign: 'center' },
    paragraph: { alignSelf: 'stretch', fontSize: 16, lineHeight: 23, fontFamily: FontFamily.Light },
    feature: { fontFamily: FontFamily.LightItalic },
    link: { color: colors.button.primary },
    linkedFeature: { color: colors.text.pressable, fontFamily: FontFamily.LightItalic },
  });
