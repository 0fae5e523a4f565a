import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Bullet } from '@/components/maintenance/Bullet';
import { SuccessorApp } from '@/components/maintenance/SuccessorApp';
import type { PopupContent } from '@/components/maintenance/notices';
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
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <Text accessibilityRole="header" style={styles.title}>
              {Lockout.Title}
            </Text>
            <Text style={styles.subTitle}>{Lockout.SubTitle}</Text>
            {Object.values(Lockout.BulletPoints).map((point) => (
              <Bullet key={point}>{point}</Bullet>
            ))}
            <View style={styles.more}>
              <SuccessorApp popupContent={popupContent} buttonText={Lockout.DownloadButton} />
            </View>
          </ScrollView>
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
      height: '66%',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.background.screen,
    },
    content: { padding: wp(20) },
    title: { color: colors.text.header, fontFamily: FontFamily.Medium, fontSize: 22, lineHeight: 28 },
    subTitle: { marginTop: hp(12), fontSize: 17, fontWeight: 'bold' },
    more: { marginTop: hp(16) },
  });
