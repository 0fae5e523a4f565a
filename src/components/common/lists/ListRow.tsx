import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { wp } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../Icon';
import { column, ROW_HEIGHT, Spacing } from '../layout';
import { StatusComponent } from '../StatusComponent';
import { dressed, RowText } from '../Text';

interface ListRowProps {
  title: string;
  /** How many lines the title may take: one unless given. */
  titleLines?: number;
  subtitle?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Stands before the texts, such as an icon. */
  leading?: ReactNode;
  /** The name of the record's status. Statuses of a list stand in one column. */
  status?: string;
  /** Stands after the texts, such as a button. */
  trailing?: ReactNode;
  /** A chevron at the end: the row opens something. */
  opens?: boolean;
  /** A row of a choice: true shows the check. */
  selected?: boolean;
  /** For what deletes or ends something. */
  destructive?: boolean;
}

/** One entry of a list, with the line that parts it from the next. Long texts end in an ellipsis. */
export function ListRow({
  title,
  titleLines = 1,
  subtitle,
  onPress,
  disabled,
  leading,
  status,
  trailing,
  opens = false,
  selected,
  destructive = false,
}: ListRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const heading = (
    <RowText
      numberOfLines={titleLines}
      style={[
        styles.title,
        subtitle === undefined ? styles.texts : styles.heading,
        destructive && styles.destructive,
        disabled && styles.disabled,
      ]}
    >
      {title}
    </RowText>
  );
  const content = (
    <>
      {leading}
      {subtitle === undefined ? (
        heading
      ) : (
        <View style={styles.texts}>
          {heading}
          <RowText numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </RowText>
        </View>
      )}
      {status !== undefined && <StatusComponent status={status} showText style={styles.status} />}
      {trailing}
      {selected !== undefined && (
        <Icon
          name={selected ? 'check-circle' : 'circle'}
          size={22}
          color={selected ? styles.check.color : styles.chevron.color}
        />
      )}
      {opens && <Icon name="chevron-thin-right" size={16} color={styles.chevron.color} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole={selected === undefined ? 'button' : 'radio'}
      aria-checked={selected}
      style={styles.row}
    >
      {content}
    </Touchable>
  );
}

const createStyles = (theme: Theme) => {
  const { colors } = theme;
  return StyleSheet.create({
    row: {
      ...column,
      minHeight: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: wp(Spacing.m),
      paddingHorizontal: 15,
      // A row with a button in it is as high as the others.
      paddingVertical: 7,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    texts: { flex: 1, minWidth: 0 },
    title: dressed(theme),
    heading: { fontFamily: FontFamily.Medium },
    subtitle: dressed(theme, { color: colors.text.secondary, fontSize: 15 }),
    status: { width: wp(164) },
    destructive: { color: colors.text.error },
    disabled: { color: colors.disabled.text },
    check: { color: colors.icon.primary },
    chevron: { color: colors.icon.secondary },
  });
};
