import { useCallback } from 'react';
import { FaultsService } from '@/api/services';
import { present } from '@/api/services/answers';
import { PagedRows } from '@/components/common/PagedSection';
import { useReading } from '@/components/common/useReading';
import { StringConstants } from '@/constants/strings';
import { FaultRow } from '@/screens/systems/faults/FaultRow';
import { DashboardCardView } from './DashboardCardView';
import { useDashboard, useFreshReading, useRepeatedReading } from './useDashboard';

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
  const { openSystem } = useDashboard();
  const pages = useReading(readPage);
  const { load } = pages;
  useFreshReading(useCallback(() => void load(1), [load]));
  useRepeatedReading(pages);

  return (
    <DashboardCardView title={Alert.Title.Alerts}>
      <PagedRows
        pages={pages}
        renderItem={(fault) =>
          fault.id && (
            <FaultRow
              key={fault.id}
              fault={{ ...fault, is_active: true }}
              onOpen={(faultId) => openSystem(fault, faultId)}
            />
          )
        }
        emptyText={Errors.NoActiveAlerts}
        pageSize={defaultPageSize}
        failureText={Errors.SomethingWentWrong}
      />
    </DashboardCardView>
  );
}
