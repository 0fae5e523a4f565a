import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Icon } from '@/components/common/Icon';
import { kitLabels } from '@/components/common/kitLabels';
import { Radius, READABLE_WIDTH, Spacing } from '@/components/common/layout';
import { useThemeAwareObject, type Theme } from '@/theme';

interface MapCardProps {
  header: ReactNode;
  onClosePress: () => void;
  /** The rows, in a list that scrolls beneath the header. */
  children: ReactNode;
}

/** Floats over the map and tells what a marker stands for. */
export function MapCard({ header, onClosePress, children }: MapCardProps) {
  const styles = useThemeAwareObject(createStyles);
  const { height } = useWindowDimensions();
  return (
    <View style={styles.area} pointerEvents="box-none">
      <View style={[styles.card, { maxHeight: 0.73 * height }]}>
        <View style={styles.header}>
          <View style={styles.heading}>{header}</View>
          <IconButton label={kitLabels.close} onPress={onClosePress}>
            <Icon name="x" size={26} color={styles.close.color} />
          </IconButton>
        </View>
        {children}
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { ...StyleSheet.absoluteFill, padding: 20, alignItems: 'center' },
    card: {
      width: '100%',
      maxWidth: READABLE_WIDTH,
      flexShrink: 1,
      overflow: 'hidden',
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
      boxShadow: `0 2px 12px ${colors.backdrop.reducedOpacity}`,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: Spacing.s,
      paddingLeft: 15,
      paddingRight: Spacing.xs,
      paddingTop: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    heading: { flex: 1, paddingBottom: Spacing.s },
    close: { color: colors.icon.moreOption },
  });
