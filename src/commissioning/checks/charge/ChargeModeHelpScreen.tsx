import { StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { CheckPage } from '../CheckPage';

const { Title, Question1, Answer1, Question2, Answer2, Info } =
  StringConstants.TesmorInstaller.ChargeMode.Help;

const answers = [
  { question: Question1, notes: Object.values(Answer1) },
  { question: Question2, notes: Object.values(Answer2) },
];

/** What to look at when the sub-cool is missing or seems wrong. */
export function ChargeModeHelpScreen({ navigation }: CommissioningScreenProps<'ChargeModeHelpScreen'>) {
  return (
    <CheckPage header={<NewNavBar Title={Title} navigation={navigation} isModalScreen />}>
      {answers.map(({ question, notes }) => (
        <View key={question} style={styles.answer}>
          <Text accessibilityRole="header" style={styles.question}>
            {question}
          </Text>
          {notes.map((note) => (
            <View key={note} style={styles.note}>
              <Text>•</Text>
              <Text style={styles.text}>{note}</Text>
            </View>
          ))}
        </View>
      ))}
      <Text>{Info.Note1}</Text>
      <Text style={styles.remark}>{Info.Note2}</Text>
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  answer: { gap: Spacing.s },
  question: { fontSize: 20, fontWeight: 'bold' },
  note: { flexDirection: 'row', gap: Spacing.s },
  text: { flex: 1 },
  remark: { fontStyle: 'italic' },
});
