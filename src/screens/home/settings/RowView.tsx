/*
 * Draws one row of the settings menu with its icon, and hands the whole row back on a press so
 * that one handler can serve the menu.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ListRow } from '@/components/common/lists/ListRow';
import { SvgIcon } from '@/components/common/SvgIcon';
import { useTheme } from '@/theme';
import type { SettingsMenuRow } from './settingsMenu';

interface RowViewProps {
  row: SettingsMenuRow;
  onPress: (row: SettingsMenuRow) => void;
}

export function RowView({ row, onPress }: RowViewProps) {
  const { colors } = useTheme().theme;
  // A drawing is filled with a colour of the theme; a row without one shows its picture in the
  // picture's own colours.
  const icon = row.drawing ? (
    <SvgIcon Image={row.drawing} width={SIZE} height={SIZE} fill={colors.background.request} />
  ) : (
    <Image source={row.picture} resizeMode="contain" style={styles.picture} />
  );
  return <ListRow title={row.title} leading={icon} opens onPress={() => onPress(row)} />;
}

/** Keeps the title of a row without an icon in line with the others. */
export const IconSpace = () => <View style={styles.picture} />;

/**
 * Shared by drawing, picture and blank space; a different size for one of them would put the
 * titles out of line.
 */
const SIZE = 26;
const styles = StyleSheet.create({ picture: { width: SIZE, height: SIZE } });
