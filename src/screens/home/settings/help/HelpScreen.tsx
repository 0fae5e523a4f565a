/*
 * Lists the common questions and, below them, the support contacts. useQuestions supplies the
 * answer, the failure and the retry that decide what is drawn. A pressed question sends only its
 * id to the detail screen, which finds the text for itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { Text } from '@/components/common/Text';
import { LoadingState } from '@/components/common/waiting/ContentState';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsScreenProps } from '../routes';
import { SupportContacts } from './SupportContacts';
import { fetchFailed, useQuestions } from './useQuestions';

const { Help, WhatsNew } = StringConstants;

/** The questions that dealers of the app's brand ask most, and whom to ask the others. */
export function HelpScreen({ navigation }: SettingsScreenProps<'HelpScreen'>) {
  const styles = useThemeAwareObject(createStyles);
  const { shown, failed, awaited, retry } = useQuestions();
  // Without an answer this is an empty list, which leaves out the questions' heading and card but
  // not the contacts under them.
  const questions = shown?.answer ?? [];
  // Loading takes over the page only while there is nothing to show: if an answer is already
  // there, a retry leaves the questions on view. After a failure a notice with the retry stands on
  // top, and the contacts can still be reached although no question was read.
  return (
    <View style={styles.screen}>
      <NewNavBar Title={Help.ScreenTitle} navigation={navigation} />
      {awaited && !shown ? (
        <View style={styles.wait}>
          <LoadingState />
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {failed && <FailureNotice reason={fetchFailed} onRefresh={retry} />}
          <Text style={styles.introduction}>{WhatsNew.HelpSectionHeading}</Text>
          {questions.length > 0 && (
            <>
              <SectionHeader title={Help.Header.Title} />
              <Card>
                {questions.map(({ id, question }) => (
                  <ListRow
                    key={id}
                    title={question}
                    titleLines={3}
                    opens
                    onPress={() => navigation.navigate(Routes.Help.FaqDetailScreen, { id })}
                  />
                ))}
              </Card>
            </>
          )}
          <SectionHeader title={Help.Footer.Title} />
          <SupportContacts />
        </ScrollView>
      )}
    </View>
  );
}

/**
 * wait takes all the height left under the bar, which is what lets justifyContent centre the
 * loading state in it.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    wait: { flex: 1, justifyContent: 'center' },
    content: { paddingBottom: Spacing.xl },
    introduction: { ...column, marginTop: Spacing.l, paddingHorizontal: 15 },
  });
