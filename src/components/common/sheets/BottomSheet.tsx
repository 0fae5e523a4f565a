import { StyleSheet, View } from 'react-native';
import { FontSizes } from '@/constants/fonts';
import { useThemeAwareObject, type Theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { Spacing } from '../layout';
import { Text } from '../Text';
import { RisingSheet, type RisingSheetProps } from './RisingSheet';

/** A sheet with its title and a cross, over the lower part of the screen. */
export function BottomSheet({ title, children, ...sheet }: RisingSheetProps & { title?: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <RisingSheet {...sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <IconButton label={kitLabels.close} onPress={sheet.onClose}>
          <Icon name="close" size={FontSizes.fontIconsIoniconsModal} color={styles.icon.color} />
        </IconButton>
      </View>
      {children}
    </RisingSheet>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingVertical: Spacing.xs },
    title: { flex: 1, fontSize: 17, fontWeight: 'bold' },
    icon: { color: colors.icon.secondary },
  });
