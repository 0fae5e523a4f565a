import { flag, integer, readOnly, text } from './definition';

/** Maintenance reminders, alert opt-ins, custom reminders and messages. */
export const reminders = {
  /** Reminder interval in calendar days; 0 turns the reminder off. */
  'alert{Reminder}DaysLimit': integer(0, [0, 4294967295]),
  /** Calendar days counted toward the interval; reserved for all kinds but MediaAirFilter. */
  'alert{Reminder}Days': integer(0, [0, 4294967295]),
  /**
   * Reminder interval counted in equipment run time; reserved for the three air-filter kinds. The editors
   * set only the DaysLimit key.
   */
  'alert{ReminderWithRuntime}RuntimeLimit': integer(0, [0, 4294967295]),
  /** Reserved: run time counted toward the interval. */
  'alert{ReminderWithRuntime}Runtime': integer(0, [0, 4294967295]),
  /** The reminder is due now. */
  'alert{Reminder}Active': readOnly(flag()),
  /** The dehumidifier-filter reminder is due now. */
  alertDehumFilterActive: flag(),
  /** The humidifier-pad reminder is due now. */
  alertHumPadActive: flag(),
  /** When the reminder fell due. */
  'alert{Reminder}Date': integer(0, [0, 4294967295]),
  /** When the dehumidifier-filter reminder fell due. */
  alertDehumFilterDate: readOnly(integer(0, [0, 4294967295])),
  /** When the humidifier-pad reminder fell due. */
  alertHumPadDate: readOnly(integer(0, [0, 4294967295])),
  /** Reserved: the homeowner accepts service alerts on the thermostat. */
  alertsServiceEnabled: flag(),
  /** Reserved: the homeowner accepts tips on the thermostat. */
  alertsEducationEnabled: flag(),
  /** Reserved: the homeowner accepts weather alerts on the thermostat. */
  alertsWeatherEnabled: flag(),
  /** Reserved: every alert is shared with the dealer. */
  alertsSharingEnabled: flag(),
  /** Instant at which message `n` of the thermostat's message history arrived; 0 for an empty slot. */
  'messageHistory{1-10}Date': integer(0),
  /** Kind of message `n`. */
  'messageHistory{1-10}Type': integer(0),
  /** Text of message `n`. */
  'messageHistory{1-10}Text': text(),
  /** Name of custom reminder `n`. */
  'alertCustom{1-5}Name': text(),
  /** Description of custom reminder `n`. */
  'alertCustom{1-5}Description': text(),
  /** Instant at which custom reminder `n` falls due; 0 none. */
  'alertCustom{1-5}Date': integer(0),
  /** Whether custom reminder `n` repeats. */
  'alertCustom{1-5}Repeat': flag(),
  /** Whether custom reminder `n` is active. */
  'alertCustom{1-5}Active': flag(),
};
