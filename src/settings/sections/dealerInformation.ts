import { Thermostat } from '@/datamap/accessors';
import { text } from '../items';
import { group, section } from '../sectionLayout';

const { Name, Phone, Email, Website } = Thermostat.DealerInfo;
const readOnly = { clickable: () => false };

export const DealerInformationSection = section(
  'DealerInformationSection',
  'Dealer Information',
  [
    group('DealerInformationData', [
      text('name', Name, readOnly),
      text('phone', Phone, readOnly),
      text('email', Email, readOnly),
      text('website', Website, readOnly),
    ]),
  ],
  // A profile goes to many thermostats and carries no dealer.
  { supported: () => false },
);
