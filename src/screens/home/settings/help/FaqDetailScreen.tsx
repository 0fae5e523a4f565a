/*
 * Shows one question with its answer. The route brings just an id; the screen gets the questions
 * through useQuestions, and ReadingView passes them to the function that looks the id up. If the
 * id is not among them, a fixed notice takes the question's place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsScreenProps } from '../routes';
import { fetchFailed, useQuestions } from './useQuestions';

/**
 * Has the two fields that the lookup reads, so a missing question needs no branch of its own: the
 * notice becomes the heading and the answer stays blank.
 */
const gone = { question: 'This question is no longer there.', answer: '' };

export function FaqDetailScreen({ navigation, route }: SettingsScreenProps<'FaqDetailScreen'>) {
  const styles = useThemeAwareObject(createStyles);
  const reading = useQuestions();
  return (
    <View style={styles.screen}>
      <NewNavBar Title={StringConstants.Help.Header.Title} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <ReadingView reading={reading} failureText={fetchFailed}>
          {(questions) => {
            // With questions 'q1' and 'q2' and a route id of 'q3', find gives undefined and gone
            // is used. Should two questions share an id, the first is shown.
            const { question, answer } = questions.find(({ id }) => id === route.params.id) ?? gone;
            return (
              <>
                <Text accessibilityRole="header" style={styles.question}>
                  {question}
                </Text>
                <Text style={styles.answer}>{answer}</Text>
              </>
            );
          }}
        </ReadingView>
      </ScrollView>
    </View>
  );
}

/**
 * React Native takes lineHeight in points, not as a multiple of the font size, so larger letters
 * need these values raised too.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    content: { ...column, gap: Spacing.l, paddingHorizontal: 15, paddingVertical: Spacing.xl },
    question: { fontWeight: 'bold', lineHeight: 24 },
    answer: { lineHeight: 25 },
  });
