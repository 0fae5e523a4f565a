import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { READABLE_WIDTH } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { AppBrand, getBrandName } from '@/constants/brand';
import { Images } from '@/constants/images';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { links } from '@/platform/links';
import { showAlert } from '@/utils/common';
import type { PopupContent } from './notices';

/** The picture of the app switch. */
export function SuccessorPicture({ image }: Pick<PopupContent, 'image'>) {
  const window = useWindowDimensions();
  const picture = getBrandName() === AppBrand.Tovrel ? Images.appSwitchTovrel : Images.appSwitchOrvik;
  if (!image) return null;
  return (
    <View style={styles.picture}>
      <Image
        source={picture}
        resizeMode="contain"
        style={{ width: Math.min(window.width * 0.7, READABLE_WIDTH / 2), height: window.height / 5.5 }}
      />
      {image.caption ? <Text style={styles.caption}>{image.caption}</Text> : null}
    </View>
  );
}

interface SuccessorLinkProps {
  popupContent: Pick<PopupContent, 'button' | 'footer_message'>;
  buttonText: string;
}

/** The way to the new app, and a last word. */
export function SuccessorLink({ popupContent: { button, footer_message }, buttonText }: SuccessorLinkProps) {
  const openLink = async () => {
    if (!button?.link) return;
    try {
      await links.open(button.link);
    } catch {
      showAlert(StringConstants.Banner.Alert.RedirectFailure);
    }
  };

  return (
    <>
      {button && <ButtonCTA text={buttonText} onPress={openLink} />}
      {footer_message ? <Text style={styles.footer}>{footer_message}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginVertical: hp(12) },
  caption: { marginTop: hp(8), fontSize: 15, textAlign: 'center' },
  footer: { marginTop: hp(16), fontSize: 16, lineHeight: 22 },
});
