import { Card } from '@/components/common/Card';
import { EmptyState } from '@/components/common/ContentState';
import { SectionHeader } from '@/components/common/SectionHeader';
import type { CustomerScreenProps } from '@/screens/customers/routes';
import type { SelectedCustomer } from '@/store/customers';

export interface ReportsProps {
  systemId: string;
  systemName: string;
  customer?: SelectedCustomer;
  navigation: CustomerScreenProps<'SystemDetail'>['navigation'];
}

/** The place of a system's reports, which are still to come. */
export function Reports(_props: ReportsProps) {
  return (
    <>
      <SectionHeader title="Reports" />
      <Card>
        <EmptyState text="Reports are not available yet." />
      </Card>
    </>
  );
}
