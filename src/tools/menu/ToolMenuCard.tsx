import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { Radius, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

interface ToolMenuCardProps {
  headerText: string;
  descriptionText: string;
  imageUrl: ImageSourcePropType;
  onPressMainTouchable?: () => void;
  mainTouchableDisabled?: boolean;
}

/** One tool: what it is called and what it does. */
export function ToolMenuCard({
  headerText,
  descriptionText,
  imageUrl,
  onPressMainTouchable,
  mainTouchableDisabled = false,
}: ToolMenuCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable onPress={onPressMainTouchable} disabled={mainTouchableDisabled} style={styles.card}>
      <Text style={styles.title}>{headerText}</Text>
      <View style={styles.row}>
        <Image source={imageUrl} resizeMode="contain" style={styles.picture} />
        <Text style={styles.description}>{descriptionText}</Text>
        <Icon name="chevron-thin-right" size={25} color={styles.chevron.color} />
      </View>
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      gap: Spacing.s,
      padding: Spacing.l,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
      boxShadow: `0 1px 6px ${colors.backdrop.reducedOpacity}`,
    },
    title: { color: colors.text.title, fontSize: 20 },
    row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.l },
    picture: { width: 50, height: 50 },
    description: { flex: 1, fontSize: 15, fontWeight: '300', lineHeight: 20 },
    chevron: { color: colors.icon.primary },
  });
