import { Thermostat } from '@/datamap/accessors';
import { list } from '../items';
import { group, section } from '../sectionLayout';

export const RemindersSection = section('RemindersSection', 'Reminders', [
  group('RemindersData', [
    list('dehumidification filter', Thermostat.ReminderDehumidificationFilter),
    list('humidifier pad', Thermostat.ReminderHumidifierPad),
    list('media filter', Thermostat.ReminderMediaFilter),
    list('electronic filter', Thermostat.ReminderElectronicFilter),
    list('HEPA filter', Thermostat.ReminderHEPAFilter),
    list('UV bulbs', Thermostat.ReminderUVBulbs),
    list('service reminder', Thermostat.ReminderService),
  ]),
]);
