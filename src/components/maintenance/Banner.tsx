import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { column } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { FontFamily } from '@/constants/fonts';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { hp, wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { bannerMessage } from './announcements';
import type { LearnMoreParams } from './LearnMore';
import { type ActiveNotice, BannerSeverity } from './notices';

/** Announces a coming change above a screen's content. */
export function Banner({ severity, popupContent, endDate }: Omit<ActiveNotice, 'id'>) {
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation<NavigationProp<{ LearnMore: LearnMoreParams }>>();
  const { icon, iconColor, iconStyle, backgroundColor } = getBannerStyle(styles, severity);
  const hasMore = popupContent !== null && Object.keys(popupContent).length > 0;
  const learnMore = () => navigation.navigate(Routes.LearnMore, { severity, popupContent, endDate });

  return (
    // The link is too small for a gloved finger: the whole banner leads there.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={hasMore ? learnMore : undefined}
      style={[styles.banner, { backgroundColor }]}
    >
      <View style={styles.content}>
        <SvgIcon Image={icon} fill={iconColor} {...iconStyle} />
        <Text style={styles.text}>
          {bannerMessage(severity, endDate)}
          {hasMore && (
            <>
              {' '}
              <Text accessibilityRole="link" style={styles.link} onPress={learnMore}>
                {StringConstants.Banner.Link.LearnMore}
              </Text>
            </>
          )}
        </Text>
      </View>
    </Pressable>
  );
}

type Styles = ReturnType<typeof createStyles>;

function getBannerStyle(styles: Styles, severity: string) {
  const attention = { icon: Images.SVGs.Attention, iconStyle: { width: wp(31), height: hp(31) } };
  switch (severity) {
    case BannerSeverity.Info:
      return {
        icon: Images.SVGs.ButterflyIcon,
        iconStyle: { width: wp(39), height: hp(39) },
        iconColor: styles.info.color,
        backgroundColor: styles.info.color,
      };
    case BannerSeverity.Warning:
      return { ...attention, iconColor: styles.warningIcon.color, backgroundColor: styles.warning.color };
    case BannerSeverity.Error:
      return { ...attention, iconColor: styles.errorIcon.color, backgroundColor: styles.error.color };
    default:
      return { ...attention, iconColor: styles.success.color, backgroundColor: styles.success.color };
  }
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    banner: { boxShadow: `0 2px 4px ${colors.backdrop.reducedOpacity}` },
    content: {
      ...column,
      flexDirection: 'row',
      alignItems: 'center',
      gap: wp(12),
      paddingHorizontal: wp(16),
      paddingVertical: hp(10),
    },
    text: { flex: 1, color: colors.text.maintenance, fontSize: 15, lineHeight: 20 },
    link: { color: colors.text.link, fontFamily: FontFamily.Medium },
    success: { color: colors.background.banner.success },
    info: { color: colors.background.banner.info },
    warning: { color: colors.background.banner.warning },
    error: { color: colors.background.banner.error },
    warningIcon: { color: colors.icon.banner.warning },
    errorIcon: { color: colors.icon.banner.error },
  });
