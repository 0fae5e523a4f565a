import { ScrollView, StyleSheet, View } from 'react-native';
import { AuthService } from '@/api/auth';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { column, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { Text } from '@/components/common/Text';
import { AppBrand, getBrandName, suffixedBrandName } from '@/constants/brand';
import { links } from '@/platform/links';
import { type Theme, useThemeAwareObject } from '@/theme';
import { storeLink } from '@/utils/storeLink';

const schemes = { Tovrel: 'servaline://', Orvik: 'axoorvik://' };

async function openOtherApp(): Promise<void> {
  const brand = getBrandName() === AppBrand.Tovrel ? AppBrand.Orvik : AppBrand.Tovrel;
  await links
    .open(schemes[brand])
    .catch(() => links.open(storeLink(brand)))
    .catch(() => console.log('Neither the other app nor its store page opens'));
}

/** For a user whose account belongs to the other brand: nothing in this app is for them but the way on. */
export function OtherBrandCard({ userBrand }: { userBrand: string }) {
  const styles = useThemeAwareObject(createStyles);
  const services = `${suffixedBrandName(userBrand)} Cloud Services`;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card>
        <View style={styles.content}>
          <Text style={styles.text}>
            {`We have determined that your account is associated with ${services}. Click here to open the ${services} App.`}
          </Text>
          <Touchable accessibilityRole="link" onPress={() => void openOtherApp()} style={styles.link}>
            <Text style={styles.openApp}>Click here</Text>
          </Touchable>
          <TextButton text="Signout" onPress={() => AuthService.logoutWithAuth0()} style={styles.link} />
        </View>
      </Card>
    </ScrollView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { ...column, paddingVertical: Spacing.l },
    content: { gap: Spacing.s, padding: Spacing.xl, paddingBottom: Spacing.m },
    text: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
    link: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: TOUCH_SIZE,
      paddingHorizontal: Spacing.l,
    },
    openApp: { color: colors.text.pressable, fontSize: 17, textDecorationLine: 'underline' },
  });
