import { NO_VALUE } from '../setting';
import { ReminderService } from '../thermostat/reminders';

const LONGEST_MONTH = 31;

/** The service reminder in whole months, whatever number of days is stored. */
export const ServiceReminder = {
  ...ReminderService,
  format: (_datamap: unknown, days?: number) => {
    if (days === undefined) return NO_VALUE;
    return days === 0 ? 'off' : `${Math.ceil(days / LONGEST_MONTH)} months`;
  },
};
