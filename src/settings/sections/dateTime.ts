import { Thermostat } from '@/datamap/accessors';
import { list, toggle } from '../items';
import { group, section } from '../sectionLayout';

export const DateTimeSection = section('DateTimeSection', 'Date & Time', [
  group('DateTimeData', [
    list('time zone', Thermostat.TimeZone, {
      // The cloud sets the time zone of a thermostat that is linked to a homeowner's account.
      clickable: ({ ambrixAccountID }) => ambrixAccountID === '',
    }),
    toggle('use 24-hour format', Thermostat.HourCycle),
  ]),
]);
