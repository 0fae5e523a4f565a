import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

const lines = ['--- ', ' None Selected ', '---'];

/** Stands in a step's list while it is empty. */
export function NoneSelected() {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      padding: Spacing.l,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    line: { color: colors.text.secondary },
  });
