import { useCallback } from 'react';
import { FaultsService } from '@/api/services';
import { present } from '@/api/services/answers';
import { TextButton } from '@/components/common/buttons/TextButton';
import { PagedSection } from '@/components/common/lists/PagedSection';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import type { SystemRecord } from '@/store/records';
import { useSystemPages } from '../useSystemPages';
import { FaultRow } from './FaultRow';

interface ActiveFaultsProps {
  systemDetails: SystemRecord;
  /** How often the user has pulled to refresh. */
  pulls: number;
  navigation: CustomerScreenProps<'SystemDetail'>['navigation'];
}

const service = new FaultsService();
const pageSize = 3;

const { Alert, Errors } = StringConstants;

/** What is wrong with a system now. */
export function ActiveFaults({ systemDetails, pulls, navigation }: ActiveFaultsProps) {
  const systemId = systemDetails.id;
  const read = async (page: number) =>
    present(await service.getActiveSystemFaults({ systemId, page, pageSize }), Errors.FailedToGetFaults);
  const pages = useSystemPages(read, systemDetails, pulls);

  const openFault = useCallback(
    (faultId: string) => navigation.navigate(Routes.FaultDetails, { faultId, SystemId: systemId }),
    [navigation, systemId],
  );
  return (
    <>
      <SectionHeader title={Alert.Title.Alert}>
        <TextButton
          text={Alert.Title.ViewHistory}
          onPress={() => navigation.navigate(Routes.FaultHistory, { SystemId: systemId })}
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
