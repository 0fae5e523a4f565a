import { ScrollView, StyleSheet, View } from 'react-native';
import { GET_FAQ_DATA } from '@/api/documents/application';
import { GraphqlExecutor } from '@/api/executor';
import { Card } from '@/components/common/Card';
import { LoadingState } from '@/components/common/ContentState';
import { keptAnswer } from '@/components/common/keptAnswer';
import { FailureNotice } from '@/components/common/FailureNotice';
import { column, Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/ListRow';
import { NewNavBar } from '@/components/common/NewNavBar';
import { SectionHeader } from '@/components/common/SectionHeader';
import { Text } from '@/components/common/Text';
import { useReadingOf } from '@/components/common/useReading';
import { getBrandName } from '@/constants/brand';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsScreenProps } from '../routes';
import { SupportContacts } from './SupportContacts';

const { Help, WhatsNew } = StringConstants;

const published = { filter: 'published', sortBy: 'Published' } as const;
const readQuestions = async (brand: ReturnType<typeof getBrandName>) =>
  (await GraphqlExecutor.execute(GET_FAQ_DATA, { ...published, brand })).data?.getFaqs ?? [];
const keptQuestions = keptAnswer<
  Awaited<ReturnType<typeof readQuestions>>,
  ReturnType<typeof getBrandName>
>();
const fetchFailed = 'Error fetching FAQ data.';

/** The questions that dealers of the app's brand ask most, and whom to ask the others. */
export function HelpScreen({ navigation }: SettingsScreenProps<'HelpScreen'>) {
  const styles = useThemeAwareObject(createStyles);
  const { shown, failed, awaited, retry } = useReadingOf(getBrandName(), readQuestions, keptQuestions);
  const questions = shown?.answer ?? [];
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
                {questions.map((item) => (
                  <ListRow
                    key={item.id}
                    title={item.question}
                    titleLines={3}
                    opens
                    onPress={() => navigation.navigate(Routes.Help.FaqDetailScreen, { item })}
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

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    wait: { flex: 1, justifyContent: 'center' },
    content: { paddingBottom: Spacing.xl },
    introduction: { ...column, marginTop: Spacing.l, paddingHorizontal: 15 },
  });
