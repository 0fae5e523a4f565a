/*
 * Lists the thermostats of the flow's current job and starts whatever the installer chooses for
 * one of them. useJobTasks supplies the list, useTaskActions the remote control, reports, removal
 * and completion, and useVerification the way into a step. These share the flow's store: the
 * chosen task and step are written there before the next part starts. Alerts from this screen and
 * from the actions share one state, so a new one replaces the one before.
 */
import { useEffect } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { KeyValueStorage } from '@/api/storage';
import { Alert } from '@/components/common/alerts/Alert';
import { deleteTaskAlertData, networkErrorAlertData } from '@/components/common/alerts/catalogue';
import { AlertType } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Text } from '@/components/common/Text';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { JobStatusName, type JobSteps } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { hand, useFlow, useFlowSelector } from '@/flow';
import { setCurrentStep, setCurrentTask } from '@/flow/job';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import type { JobTask } from '@/store/jobRecords';
import { onlyChance } from '../jobs/inviteHomeowner';
import { useQuestion } from '../useQuestion';
import { useVerification } from '../verification/useVerification';
import { VerificationNotices } from '../verification/VerificationNotices';
import { AddJobThermostatCard, AddThermostatButton } from './AddJobThermostatCard';
import { isInReach, JobTaskCard, taskTitle } from './JobTaskCard';
import { openHelp } from './openHelp';
import { stepRows, TaskStatus } from './steps';
import { useJobTasks } from './useJobTasks';
import { useTaskActions } from './useTaskActions';

const { AsyncStorage, Errors, Loader, TesmorInstaller } = StringConstants;
const { JobTask: Texts, jobComplete } = TesmorInstaller;

/** The thermostats of a job: from here each is led through its steps. */
export function JobTasks({ navigation }: CommissioningScreenProps<'JobTasks'>) {
  const { id: flow, dispatch } = useFlow();
  const showOptions = useOptionSheet();
  const job = useFlowSelector((state) => state.job.currentJob);
  // The general heading stands in while the job has no address, be it null or undefined.
  const address = job.address_1 ?? Texts.Tasks;
  const { tasks, hasFailed, isOnline, load } = useJobTasks();
  const verification = useVerification('JobTasks');
  const actions = useTaskActions({ navigation, isOnline, load });
  const { alert, setAlert } = actions;
  // The screen on which the homeowner is invited opens from here only.
  const isCompleting = actions.busyText === Loader.CompleteJob;
  // The alert is compared by identity, so it has to be the catalogue's own object; a copy with the
  // same texts would not count as the question.
  useQuestion(alert === deleteTaskAlertData || isCompleting);
  // The bar's back option calls this at any time, which is why the condition is passed along.
  // useBackAction below gets it only during completion.
  const leave = () => askBeforeLoss(isCompleting, navigation.goBack, onlyChance);
  useBackAction(isCompleting ? leave : undefined);
  // Kept as a boolean so that the effect runs when the stage turns to failed, and not again for
  // each render in that stage.
  const hasStepFailed = verification.stage === 'failed';
  useEffect(() => {
    // A colleague may have taken the thermostat out of the job.
    if (hasStepFailed) void load();
  }, [hasStepFailed, load]);

  /** A tap while a step opens would open it again on the way back, or give it another thermostat. */
  const isLeaving = () => verification.stage !== 'resting' || !navigation.isFocused();

  const chooseStep = (task: Partial<JobTask>, step: JobSteps) => {
    // Both checks come before any write, so a refused tap leaves the current step and task
    // untouched.
    if (!isOnline) return setAlert(networkErrorAlertData);
    if (isLeaving()) return;
    // Not awaited: the flow's own copy of the step, set next, is there at once.
    void KeyValueStorage.setItem(AsyncStorage.CurrentJobStep, step);
    dispatch(setCurrentStep(step));
    dispatch(setCurrentTask(task));
    // That of the thermostat before is another's; it is found anew on the way to the profiles.
    dispatch(hand({ equipment: null }));
    // Sent last, so that whatever it starts finds the step, the task and the cleared equipment of
    // this choice.
    verification.send('stepChosen');
  };

  const offerOptions = (task: Partial<JobTask>) => {
    if (isLeaving()) return;
    // Set as soon as the sheet opens, because removal and the zone settings are not given the task
    // and depend on the flow's current one.
    dispatch(setCurrentTask(task));
    const rows = stepRows(task);
    // The first step that isn't complete: with complete, failed and pending it is the failed one.
    // When all are complete it is the first row, and without rows it is undefined, so the option
    // then does nothing.
    const open = rows.find(({ status }) => status !== TaskStatus.Complete) ?? rows[0];
    showOptions(
      [
        task.online_status
          ? { text: '✓ Connected to Cloud', onPress: () => {} }
          : { text: 'Connect to Cloud', onPress: () => open && chooseStep(task, open.step) },
        {
          text: 'Edit Thermostat Settings',
          disabled: !isInReach(task),
          // The same action as a press on the card's title, under the same condition.
          onPress: () => void actions.openRemoteControl(task),
        },
        {
          text: 'View Report',
          disabled: !task.job_reports?.length,
          // Disabled for a missing list of reports as well as for an empty one.
          onPress: () => void actions.openReport(task),
        },
        { text: 'Edit DIZ Zone Settings', onPress: () => navigation.navigate('EditZoneBoard', { flow }) },
        {
          text: 'Remove Thermostat from Job',
          destructive: true,
          // Only asks. The removal itself starts in confirm, once the question is answered.
          onPress: () => setAlert(deleteTaskAlertData),
        },
      ],
      taskTitle(task),
    );
  };

  // Serves both the pull on the list and the button of the failure notice.
  const refresh = () => (isOnline ? void load() : setAlert(networkErrorAlertData));
  const addThermostat = () => navigation.navigate('BarCodeScanner', { flow });
  const confirm = () => {
    // Closing first is harmless to the next line: alert is this render's constant and keeps its
    // value after the state is set.
    setAlert(undefined);
    // Every other alert is merely closed by its positive button.
    if (alert?.alertType === AlertType.deleteTask) void actions.remove();
  };

  const isCompleted = job.status?.name === JobStatusName.completed;
  // With no tasks yet, only a definite false counts as unread; while the connection is still
  // unknown, the loading text is shown instead.
  const isUnread = hasFailed || (!tasks && isOnline === false);
  // A running action's text comes first. The loading text appears only before the first list, so a
  // later refresh leaves the cards uncovered, and a failed read ends it in favour of the notice.
  const busyText = actions.busyText ?? (tasks || isUnread ? undefined : Loader.TaskLoading);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={address} backOption={leave} />
      <View style={styles.screen}>
        {isUnread && <FailureNotice reason={Errors.InternetError} onRefresh={refresh} />}
        <ScrollView
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          contentContainerStyle={styles.content}
        >
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={styles.title}>
              {Texts.Tasks}
            </Text>
            {tasks && tasks.length > 0 && <AddThermostatButton onPress={addThermostat} />}
          </View>
          {tasks?.map((task) => (
            <JobTaskCard
              key={task.id}
              task={task}
              onChooseStep={(step) => chooseStep(task, step)}
              onOpenSettings={() => void actions.openRemoteControl(task)}
              onOpenOptions={() => offerOptions(task)}
              onOpenReport={() => void actions.openReport(task)}
              onGap={load}
            />
          ))}
          {tasks?.length === 0 && (
            <AddJobThermostatCard
              onAdd={addThermostat}
              onHelp={() => openHelp(navigation, 'SelectAddThermostatType')}
            />
          )}
        </ScrollView>
        {tasks && tasks.length > 0 && (
          <ScreenFoot>
            <ButtonCTA
              text={isCompleted ? jobComplete.SecondaryTitle : jobComplete.Title}
              disabled={isCompleted}
              onPress={() => void actions.complete()}
            />
          </ScreenFoot>
        )}
        <LoadingComponent spinner={busyText !== undefined} loadingText={busyText} />
        <VerificationNotices {...verification} />
        {alert && (
          <Alert
            {...alert}
            visible
            smallAlert
            onPressPositive={confirm}
            onPressNegative={() => setAlert(undefined)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The style screen serves twice: for the whole view, and for the part below the bar, which takes
 * the height that the bar leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...column, paddingHorizontal: 15, paddingBottom: Spacing.xl },
  heading: {
    minHeight: 56,
    flexDirection: 'row',
    // Where the phone writes large.
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.m,
  },
  title: { fontSize: 22, fontWeight: 'bold' },
});
