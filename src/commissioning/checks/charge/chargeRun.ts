import { StringConstants } from '@/constants/strings';
import type { VerifyChargeRun } from '@/store/jobRecords';

const { ElapsedTime, ChargeFinalizing } = StringConstants.TesmorInstaller.ChargeMode;
const { Oz } = StringConstants.TextInputPlaceholders;

type Run = Partial<VerifyChargeRun>;
type Weight = VerifyChargeRun['added_charge'];

const UNKNOWN = 'N/A';
const unknownWeights: Weight[] = [UNKNOWN, 'NaN', '', null, undefined];
/** In this state the run has settled, and its result may be accepted. */
const SETTLED = 6;
/** Degrees by which the sub-cool may miss its target. */
const TOLERANCE = 1;
const LONGEST_RUN = 120;

export const isSettled = ({ charge_status }: Run): boolean => charge_status === SETTLED;

const isOnTarget = ({ current_sub_cool, target_sub_cool }: Run): boolean =>
  typeof current_sub_cool === 'number' &&
  typeof target_sub_cool === 'number' &&
  Math.abs(current_sub_cool - target_sub_cool) <= TOLERANCE;

/** Whether the charge can be recorded as verified. */
export const isAccepted = (run: Run): boolean => isSettled(run) && isOnTarget(run);

export const SubCoolStatus = {
  InRange: 'InRange',
  OutOfRange: 'OutOfRange',
  NotVisible: 'NotVisible',
} as const;
export type SubCoolStatus = (typeof SubCoolStatus)[keyof typeof SubCoolStatus];

/** How the sub-cool is shown. The cloud sends 0 for what it has not measured. */
export function subCoolStatus(run: Run): SubCoolStatus {
  if (!run.show_sub_cool) return SubCoolStatus.NotVisible;
  const hasReading = Boolean(run.current_sub_cool && run.target_sub_cool);
  return hasReading && isOnTarget(run) ? SubCoolStatus.InRange : SubCoolStatus.OutOfRange;
}

export const weightText = (weight: Weight): string =>
  unknownWeights.includes(weight) ? UNKNOWN : `${weight} ${Oz}`;

/** A measured value as it is shown: the cloud's conversions leave long fractions. */
export const measuredText = (value?: number | null): string =>
  value == null ? '' : String(Math.round(value * 10) / 10);

/** What is still to be added, in whole ounces. */
export function remainingCharge({ recommended_charge, added_charge }: Run): string {
  const [recommended, added] = [recommended_charge, added_charge].map((weight) => parseFloat(String(weight)));
  return weightText(recommended && added ? Math.trunc(recommended) - Math.trunc(added) : UNKNOWN);
}

/** The cloud parts the lines of a message by "/n". */
export const messageLines = ({ message }: Run): string[] => message?.toLowerCase().split('/n') ?? [];

export function elapsedText(minutes: number): string {
  if (minutes > LONGEST_RUN) return ChargeFinalizing;
  const unit = minutes === 1 ? ElapsedTime.Minute : ElapsedTime.Minutes;
  return `${ElapsedTime.RunningSince} ${minutes} ${unit} ${ElapsedTime.MaxTime}`;
}

/** Whether a record tells all that is measured: the cloud also pushes some that tell nothing. */
export const isMeasured = ({ charge_status, message, comp_speed, outdoor_temp }: VerifyChargeRun): boolean =>
  [charge_status, message, comp_speed, outdoor_temp].every((value) => value != null);

/**
 * The run as it stands after a record of it has come in. A push has only what is measured; one that lacks part of
 * that tells nothing.
 */
export function withRecord(shown: VerifyChargeRun | undefined, record: VerifyChargeRun): VerifyChargeRun {
  if (record.id !== shown?.id) return record;
  return isMeasured(record) ? { ...shown, ...record } : shown;
}
