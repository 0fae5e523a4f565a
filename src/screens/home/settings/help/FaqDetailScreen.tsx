import { ScrollView, StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { NewNavBar } from '@/components/common/NewNavBar';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsScreenProps } from '../routes';

export function FaqDetailScreen({ navigation, route }: SettingsScreenProps<'FaqDetailScreen'>) {
  const styles = useThemeAwareObject(createStyles);
  const { question, answer } = route.params.item;
  return (
    <View style={styles.screen}>
      <NewNavBar Title={StringConstants.Help.Header.Title} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.question}>
          {question}
        </Text>
        <Text style={styles.answer}>{answer}</Text>
      </ScrollView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    content: { ...column, gap: Spacing.l, paddingHorizontal: 15, paddingVertical: Spacing.xl },
    question: { fontWeight: 'bold', lineHeight: 24 },
    answer: { lineHeight: 25 },
  });
