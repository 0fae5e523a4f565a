/*
 * Draws one thermostat of a job as a card: a head with its connection and title, a row for each
 * step, and a foot when there is a report. What is shown is derived from the task on every render,
 * through isInReach, taskTitle, stepRows and hasReport, so the card has no state that could
 * disagree with the task. Presses are passed up without the task, which the parent has already
 * bound into its callbacks. useRunningSteps gets the task as well, and onGap is the way to ask for
 * a fresh list.
 */
import { StyleSheet, View } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { column, Radius, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { RemoteAccessResponse, type JobSteps } from '@/constants/enumerations';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import type { JobTask } from '@/store/jobRecords';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getThermostatDisplayName, getThermostatIcon } from '@/utils/records';
import { hasReport, stepRows, TaskStatus, type StepRow } from './steps';
import { useRunningSteps } from './useRunningSteps';

const { ReportDescription, ViewReport } = StringConstants.TesmorInstaller.JobTask;
const { statusCheck, noRemoteAccess, offlineCheck } = Images.SVGs;

interface JobTaskCardProps {
  /**
   * Partial, because tasks in the flow may lack fields; whatever is read here has to cope with
   * undefined.
   */
  task: Partial<JobTask>;
  onChooseStep: (step: JobSteps) => void;
  /**
   * Can be called only for a thermostat in reach, since the touchable around the title is disabled
   * otherwise.
   */
  onOpenSettings: () => void;
  onOpenOptions: () => void;
  onOpenReport: () => void;
  /** Changes of a running step may have been missed. */
  onGap: () => void;
}

/** Whether the thermostat's own settings can be opened from here. */
export const isInReach = ({ online_status, remote_access_status }: Partial<JobTask>): boolean =>
  online_status === true && remote_access_status === RemoteAccessResponse.FullAccess;

/**
 * Joins the model's name and the ID as "name | ID". A missing ID leaves the part after the bar
 * empty instead of printing undefined. The option sheet uses the same title, so both name the
 * thermostat alike.
 */
export const taskTitle = ({ thermostat_model, certificate_id }: Partial<JobTask>): string =>
  `${getThermostatDisplayName(thermostat_model?.name)} | ${certificate_id ?? ''}`;

/** A thermostat of the job with its steps. */
export function JobTaskCard({ task, onGap, ...actions }: JobTaskCardProps) {
  const styles = useThemeAwareObject(createStyles);
  useRunningSteps(task, onGap);
  // Reach is tested first, as it needs both conditions. Online with full access gives statusCheck,
  // online with any other access gives noRemoteAccess, and offline or unknown gives offlineCheck,
  // whatever the access says.
  const connection = isInReach(task) ? statusCheck : task.online_status ? noRemoteAccess : offlineCheck;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <SvgIcon Image={connection} width={24} height={24} />
        <Touchable disabled={!isInReach(task)} onPress={actions.onOpenSettings} style={styles.name}>
          <SvgIcon
            Image={getThermostatIcon(task.thermostat_model?.name)}
            width={28}
            height={28}
            style={styles.model}
          />
          <Text numberOfLines={3} style={styles.title}>
            {taskTitle(task)}
          </Text>
        </Touchable>
        <OptionsButton of={taskTitle(task)} onPress={actions.onOpenOptions} color={styles.icon.color} />
      </View>
      {stepRows(task).map((row) => (
        <Step key={row.step} {...row} onPress={() => actions.onChooseStep(row.step)} />
      ))}
      {hasReport(task) && (
        <View style={styles.report}>
          <Text style={styles.reportText}>{ReportDescription}</Text>
          <TextButton text={ViewReport} onPress={actions.onOpenReport} />
        </View>
      )}
    </View>
  );
}

/**
 * One row of the card. It is pressable in every status, so a finished or failed step can be chosen
 * again; whether the choice is followed is up to the parent.
 */
function Step({ text, status, onPress }: StepRow & { onPress: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  // Failed and stopped share the warning mark and complete has the tick. Any other status, such as
  // running or pending, draws no icon, but the mark's fixed width keeps the texts of all rows in
  // line.
  const hasEndedBadly = status === TaskStatus.Failed || status === TaskStatus.Stopped;
  return (
    <Touchable onPress={onPress} style={styles.step}>
      <View style={styles.mark}>
        {status === TaskStatus.Complete && <Icon name="checkmark" size={20} color={styles.done.color} />}
        {hasEndedBadly && <Icon name="alert-triangle" size={18} color={styles.warning.color} />}
      </View>
      <Text numberOfLines={1} style={[styles.stepText, status === TaskStatus.Pending && styles.pending]}>
        {text}
      </Text>
      <Icon name="chevron-thin-right" size={16} color={styles.icon.color} />
    </Touchable>
  );
}

/**
 * The entries icon, done and warning hold nothing but a colour, which is read out and given to the
 * icons as a property. The card has no padding of its own, so that the lines above the steps and
 * the report reach from edge to edge; each part brings its own horizontal padding.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      ...column,
      marginBottom: Spacing.l,
      borderWidth: 1,
      borderColor: colors.stroke.divider,
      borderRadius: Radius.card,
      backgroundColor: colors.background.primary,
    },
    head: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacing.m },
    name: {
      flex: 1,
      minWidth: 0,
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      marginLeft: Spacing.s,
      paddingVertical: Spacing.s,
    },
    model: { flexShrink: 0 },
    title: { flexShrink: 1, minWidth: 0, fontSize: 16, fontWeight: '500' },
    icon: { color: colors.icon.secondary },
    step: {
      minHeight: TOUCH_SIZE + Spacing.s,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingHorizontal: Spacing.m,
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
    },
    mark: { width: 24, alignItems: 'center' },
    done: { color: colors.icon.success },
    warning: { color: colors.icon.warning },
    stepText: { flex: 1, minWidth: 0 },
    pending: { color: colors.text.link },
    report: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: Spacing.m,
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
    },
    reportText: { marginVertical: Spacing.s, color: colors.text.secondary, fontSize: 15 },
  });
