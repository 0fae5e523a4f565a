import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { column, Radius } from '../layout';

/** A raised surface that holds what belongs together. Its rows run from edge to edge. */
export function Card({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={[styles.area, style]}>
      <View style={styles.shadow}>
        <View style={styles.surface}>{children}</View>
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { ...column, paddingHorizontal: 15 },
    shadow: {
      borderRadius: Radius.card,
      boxShadow: `0 1px 6px ${colors.backdrop.reducedOpacity}`,
    },
    surface: { overflow: 'hidden', borderRadius: Radius.card, backgroundColor: colors.background.primary },
  });
