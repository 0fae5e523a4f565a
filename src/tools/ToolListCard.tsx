import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Radius, Spacing } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';

interface ToolListCardProps {
  titleHead: string;
  titleMiddle: string;
  titleTail: string;
  imageUrl: ImageSourcePropType;
  onPressMainTouchable?: () => void;
  mainTouchableDisabled?: boolean;
}

/** One thermostat model, with its picture. */
export function ToolListCard({
  titleHead,
  titleMiddle,
  titleTail,
  imageUrl,
  onPressMainTouchable,
  mainTouchableDisabled = false,
}: ToolListCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable onPress={onPressMainTouchable} disabled={mainTouchableDisabled} style={styles.card}>
      <Image source={imageUrl} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        {[titleHead, titleMiddle, titleTail].map((text) => (
          <Text key={text} numberOfLines={1} allowFontScaling={false} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      <SvgIcon Image={Images.SVGs.ArrowRight} fill={styles.arrow.color} />
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.l,
      paddingHorizontal: Spacing.l,
      paddingVertical: Spacing.m,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
      boxShadow: `0 1px 6px ${colors.backdrop.reducedOpacity}`,
    },
    picture: { width: wp(90), height: wp(60) },
    texts: { flex: 1, minWidth: 0 },
    text: { fontSize: 20, lineHeight: 25 },
    arrow: { color: colors.icon.primary },
  });
