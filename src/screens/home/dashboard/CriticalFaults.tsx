import { memo } from 'react';
import { FaultsService } from '@/api/services';
import { present } from '@/api/services/answers';
import { PagedRows } from '@/components/common/lists/PagedSection';
import { StringConstants } from '@/constants/strings';
import { FaultRow } from '@/screens/systems/faults/FaultRow';
import { DashboardCardView } from './DashboardCardView';
import { useDashboard, useRepeatedReading, useWidgetReading } from './useDashboard';

const { Alert, Errors } = StringConstants;
const service = new FaultsService();

const defaultPageSize = 3;
const readPage = async (page: number) =>
  present(
    await service.getDashboardCriticalFaults({ page, pageSize: defaultPageSize }),
    Errors.FailedToGetFaults,
  );

/** The critical faults of all systems. */
export function CriticalFaults() {
  const pages = useWidgetReading(readPage);
  useRepeatedReading(pages);

  return (
    <DashboardCardView title={Alert.Title.Alerts}>
      <PagedRows
        pages={pages}
        renderItem={(fault) => fault.id && <Fault key={fault.id} fault={fault} />}
        emptyText={Errors.NoActiveAlerts}
        pageSize={defaultPageSize}
        failureText={Errors.SomethingWentWrong}
      />
    </DashboardCardView>
  );
}

const Fault = memo(function Fault({
  fault,
}: {
  fault: Awaited<ReturnType<typeof readPage>>['items'][number];
}) {
  const { openSystem } = useDashboard();
  return <FaultRow fault={{ ...fault, is_active: true }} onOpen={(faultId) => openSystem(fault, faultId)} />;
});
