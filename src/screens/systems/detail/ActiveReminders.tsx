import { useCallback, useEffect } from 'react';
import { ActiveRemindersService } from '@/api/services';
import { present } from '@/api/services/answers';
import { ListRow } from '@/components/common/ListRow';
import { PagedSection } from '@/components/common/PagedSection';
import { SectionHeader } from '@/components/common/SectionHeader';
import { Status, StatusComponent } from '@/components/common/StatusComponent';
import { useIntervalFetch } from '@/components/common/useIntervalFetch';
import { useReading } from '@/components/common/useReading';
import { StringConstants } from '@/constants/strings';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';
import type { SystemRecord } from '@/store/records';

const service = new ActiveRemindersService();
const pageSize = 3;

const { Errors, Reminders } = StringConstants;

const instructions: Record<string, string> = {
  alertMediaAirFilterActive: 'Change media filter',
  alertHEPAAirFilterActive: 'Change HEPA filter',
  alertElectronicAirFilterActive: 'Change electronic filter',
  alertUVActive: 'Change UV bulbs',
  alertVentilationActive: 'Clean ventilation',
  alertDehumFilterActive: 'Change dehumification filter',
  alertHumPadActive: 'Change humidifier pad',
  alertServiceActive: 'Schedule service',
};

/** What a thermostat's reminder asks for. */
export const formatReminder = (type: string): string => instructions[type] ?? type;

/** The service that a system is due for. */
export function ActiveReminders({ systemDetails }: { systemDetails: SystemRecord }) {
  const systemId = systemDetails.id;
  const read = useCallback(
    async (page: number) =>
      present(
        await service.getActiveSystemReminders({ systemId, page, pageSize }),
        Errors.FailedToGetReminders,
      ),
    [systemId],
  );
  const pages = useReading(read);
  const { load } = pages;
  useEffect(() => void load(1), [load, systemDetails]);
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => void load(1));

  return (
    <>
      <SectionHeader title={Reminders.ActiveReminders} />
      <PagedSection
        pages={pages}
        renderItem={({ id, type }) => (
          <ListRow
            key={id}
            title={formatReminder(type)}
            leading={<StatusComponent status={Status.Reminder} />}
          />
        )}
        emptyText={Errors.NoActiveReminders}
        failureText={Errors.FailedToGetReminders}
      />
    </>
  );
}
