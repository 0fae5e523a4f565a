/*
 * Shows the form for inviting the homeowner once a job is complete. Typed values and errors are
 * kept per field; pressing the button checks them, then sends trimmed values through a guard that
 * allows one request at a time. Success leaves the screen, while a refusal or failure opens an
 * alert and keeps the entries for another try. Leaving with something typed asks first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { completeJobInviteCustomerAlertData } from '@/components/common/alerts/catalogue';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { SwitchView } from '@/components/common/buttons/SwitchView';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { useFlowSelector } from '@/flow';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { homeownerInviter, onlyChance } from './inviteHomeowner';

const { jobComplete, CompleteJobInviteCustomer, TextInputValidation } = StringConstants.TesmorInstaller;

/**
 * Serves as the start of both the values and the errors, where an empty string means "no error".
 * It is frozen because the two states share the one object.
 */
const initialInputData = Object.freeze({ firstName: '', lastName: '', email: '' });
type Field = keyof typeof initialInputData;

/**
 * One list drives the check, the error texts and the rendering, so a field added here also needs a
 * key in initialInputData and a place in the input that is sent. The const assertion keeps the
 * names literal, which lets them index values and errors.
 */
const fields = [
  {
    name: 'firstName',
    text: CompleteJobInviteCustomer.FirstName,
    required: TextInputValidation.RequiredFirstName,
  },
  {
    name: 'lastName',
    text: CompleteJobInviteCustomer.LastName,
    required: TextInputValidation.RequiredLastName,
  },
  { name: 'email', text: CompleteJobInviteCustomer.Email, required: TextInputValidation.RequiredEmail },
] as const;

/** Follows the completion of a job: its homeowner can be invited. */
export function JobComplete({ navigation }: CommissioningScreenProps<'JobComplete'>) {
  // One report on any task of the job is enough. All tasks are searched, because the report may
  // hang on a thermostat other than the current one.
  const isReportPresent = useFlowSelector(({ job }) =>
    job.currentJobTasks.some(({ job_reports }) => Boolean(job_reports?.length)),
  );
  const jobId = useFlowSelector(({ job }) => job.currentJob.id);
  const [values, setValues] = useState<Record<Field, string>>(initialInputData);
  const [errors, setErrors] = useState<Record<Field, string>>(initialInputData);
  // Takes the value of the first render only: the switch starts on when there is a report. Without
  // one it starts off and is disabled, so false is what gets sent.
  const [sendsReport, setSendsReport] = useState(isReportPresent);
  const [hasFailed, setFailed] = useState(false);
  const { isBusy, run } = useOneAtATime();
  // React calls homeownerInviter once, as the initializer, and the state holds the function it
  // returns. Repeated tries therefore go through the same inviter; calling it in the body would
  // make a new one on each render.
  const [inviteHomeowner] = useState(homeownerInviter);

  const type = (name: Field, text: string) => {
    setValues((before) => ({ ...before, [name]: text }));
    // The error goes as soon as its field is edited, and isn't checked again until the next press.
    setErrors((before) => ({ ...before, [name]: '' }));
  };

  const invite = async () => {
    const missing = fields.filter(({ name }) => values[name].trim() === '');
    // Replaces all errors at once, so old ones vanish. With a first name of two blanks, "Dean" and
    // no email, firstName and email get their texts and lastName gets ''.
    setErrors({
      ...initialInputData,
      ...Object.fromEntries(missing.map(({ name, required }) => [name, required])),
    });
    if (missing.length) return;

    // Built before sending, so typing during the request doesn't change what is sent.
    const input = {
      first_name: values.firstName.trim(),
      last_name: values.lastName.trim(),
      email: values.email.trim(),
      email_homeowner_report: sendsReport,
      job_id: jobId,
    };
    await run(async () => {
      // A rejected request becomes false and ends in the same alert as a refusal. Going back is
      // left to whenFocused, as the user may be elsewhere when the answer comes.
      if (await inviteHomeowner(input).catch(() => false)) whenFocused(navigation, navigation.goBack);
      else setFailed(true);
    });
  };

  // Trimmed like the check in invite, so a field with only blanks doesn't hold the user back.
  const hasEntries = fields.some(({ name }) => values[name].trim() !== '');
  const leave = () => askBeforeLoss(hasEntries, navigation.goBack, onlyChance);
  // The back action is taken over only while there is something to lose; the bar's button uses
  // leave in both cases.
  useBackAction(hasEntries ? leave : undefined);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={jobComplete.Title.toLowerCase()} backOption={leave} isModalScreen />
      <View style={styles.screen}>
        <FormScrollView>
          <Text accessibilityRole="header" style={styles.title}>
            {jobComplete.Info1}
          </Text>
          {[jobComplete.Info2, jobComplete.Info3, jobComplete.Info4].map((text) => (
            <Text key={text} style={styles.paragraph}>
              {text}
            </Text>
          ))}
          {fields.map(({ name, text }) => (
            <TextField
              key={name}
              placeholder={text}
              keyboardType={name === 'email' ? 'email-address' : 'default'}
              value={values[name]}
              onChangeText={(typed) => type(name, typed)}
              error={errors[name]}
            />
          ))}
          <ButtonCTA text="Add to Portal" onPress={() => void invite()} customStyle={styles.button} />
          <SwitchView
            name={jobComplete.bottomDesp}
            isEnabled={sendsReport}
            enableKey="report"
            disabled={!isReportPresent}
            onSwitchValueChangeKey={() => setSendsReport(!sendsReport)}
            viewStyles={styles.choice}
          />
        </FormScrollView>
        <LoadingComponent spinner={isBusy} />
      </View>
      <Alert
        {...completeJobInviteCustomerAlertData}
        visible={hasFailed}
        smallAlert
        onPressPositive={() => setFailed(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginBottom: Spacing.l, fontSize: 20, fontWeight: 'bold' },
  paragraph: { marginBottom: Spacing.m },
  button: { marginTop: Spacing.m },
  choice: {
    marginTop: Spacing.l,
    paddingHorizontal: 0,
    backgroundColor: 'transparent',
    borderTopWidth: 0,
    borderRightWidth: 0,
  },
});
