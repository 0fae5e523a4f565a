import { useCallback, useEffect } from 'react';
import { FaultsService } from '@/api/services';
import { present } from '@/api/services/answers';
import { PagedSection } from '@/components/common/PagedSection';
import { SectionHeader } from '@/components/common/SectionHeader';
import { TextButton } from '@/components/common/TextButton';
import { useIntervalFetch } from '@/components/common/useIntervalFetch';
import { useReading } from '@/components/common/useReading';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';
import type { CustomerScreenProps } from '@/screens/customers/routes';
import type { SystemRecord } from '@/store/records';
import { FaultRow } from './FaultRow';

interface ActiveFaultsProps {
  systemDetails: SystemRecord;
  navigation: CustomerScreenProps<'SystemDetail'>['navigation'];
}

const service = new FaultsService();
const pageSize = 3;

const { Alert, Errors } = StringConstants;

/** What is wrong with a system now. Any change of the system may mean that a fault came or went. */
export function ActiveFaults({ systemDetails, navigation }: ActiveFaultsProps) {
  const systemId = systemDetails.id;
  const read = useCallback(
    async (page: number) =>
      present(await service.getActiveSystemFaults({ systemId, page, pageSize }), Errors.FailedToGetFaults),
    [systemId],
  );
  const pages = useReading(read);
  const { load } = pages;
  useEffect(() => void load(1), [load, systemDetails]);
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => void load(1));

  const openFault = useCallback(
    (faultId: string) => navigation.navigate(Routes.FaultDetails, { faultId, SystemId: systemId }),
    [navigation, systemId],
  );
  return (
    <>
      <SectionHeader title={Alert.Title.Alert}>
        <TextButton
          text={Alert.Title.ViewHistory}
          onPress={() => navigation.navigate(Routes.FaultHistory, { systemDetails })}
        />
      </SectionHeader>
      <PagedSection
        pages={pages}
        renderItem={(fault) => <FaultRow key={fault.id} fault={fault} onOpen={openFault} />}
        emptyText={Errors.NoActiveAlerts}
        failureText={Errors.FailedToGetFaults}
      />
    </>
  );
}
