import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

interface CardWithButtonProps {
  title: string;
  description: string;
  touchableText: string;
  onPress: () => void;
}

/** Says what is missing and offers the way to it. */
export function CardWithButton({ title, description, touchableText, onPress }: CardWithButtonProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Card style={styles.card}>
      <View style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
        <ButtonCTA text={touchableText} onPress={onPress} customStyle={styles.button} />
      </View>
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { marginTop: Spacing.l },
    content: {
      minHeight: 180,
      alignItems: 'center',
      justifyContent: 'center',
      gap: Spacing.m,
      padding: Spacing.l,
    },
    title: { color: colors.text.dark, fontWeight: 'bold' },
    description: { fontSize: 15, textAlign: 'center' },
    button: { width: 160 },
  });
