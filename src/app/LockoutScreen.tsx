import { ScrollView, StyleSheet, View } from 'react-native';
import { READABLE_WIDTH } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { Bullet } from '@/components/maintenance/Bullet';
import type { PopupContent } from '@/components/maintenance/notices';
import { SuccessorLink, SuccessorPicture } from '@/components/maintenance/Successor';
import { FontFamily } from '@/constants/fonts';
import { hp, wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { BrandBackground } from './BrandBackground';

const { Lockout, Errors } = StringConstants;

/** Ends the run of an app that has been replaced: nothing leads on from here but the new app. */
export function LockoutScreen({ popupContent }: { popupContent: PopupContent | null }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <BrandBackground>
      <View style={styles.panel}>
        {popupContent ? (
          <>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              <Text accessibilityRole="header" style={styles.title}>
                {Lockout.Title}
              </Text>
              <Text style={styles.subTitle}>{Lockout.SubTitle}</Text>
              {Object.values(Lockout.BulletPoints).map((point) => (
                <Bullet key={point}>{point}</Bullet>
              ))}
              <SuccessorPicture image={popupContent.image} />
            </ScrollView>
            <View style={styles.foot}>
              <SuccessorLink popupContent={popupContent} buttonText={Lockout.DownloadButton} />
            </View>
          </>
        ) : (
          <Text style={styles.content}>{Errors.MaintenanceScreenError}</Text>
        )}
      </View>
    </BrandBackground>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    panel: {
      alignSelf: 'center',
      width: '95%',
      maxWidth: READABLE_WIDTH,
      maxHeight: '92%',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.background.screen,
    },
    content: { padding: wp(20) },
    title: { color: colors.text.header, fontFamily: FontFamily.Medium, fontSize: 22, lineHeight: 28 },
    subTitle: { marginTop: hp(12), fontSize: 17, fontWeight: 'bold' },
    foot: { paddingHorizontal: wp(20), paddingVertical: hp(16) },
  });
