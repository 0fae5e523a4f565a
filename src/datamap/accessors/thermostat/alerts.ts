import { getters, setters } from '../plain';

const changeable = [
  'alert{Reminder}Date',
  'alert{Reminder}Days',
  'alert{Reminder}DaysLimit',
  'alert{ReminderWithRuntime}Runtime',
  'alert{ReminderWithRuntime}RuntimeLimit',
] as const;

/** The maintenance reminders as the thermostat keeps them. */
export const Alerts = {
  ...getters('alert{Reminder}Active', ...changeable),
  ...setters(...changeable),
};
