import { ActiveRemindersService } from '@/api/services';
import { present } from '@/api/services/answers';
import { ListRow } from '@/components/common/lists/ListRow';
import { PagedSection } from '@/components/common/lists/PagedSection';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { Status, StatusComponent } from '@/components/common/StatusComponent';
import { StringConstants } from '@/constants/strings';
import type { SystemRecord } from '@/store/records';
import { useSystemPages } from '../useSystemPages';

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
const formatReminder = (type: string): string => instructions[type] ?? type;

interface ActiveRemindersProps {
  systemDetails: SystemRecord;
  /** How often the user has pulled to refresh. */
  pulls: number;
}

/** The service that a system is due for. */
export function ActiveReminders({ systemDetails, pulls }: ActiveRemindersProps) {
  const systemId = systemDetails.id;
  const read = async (page: number) =>
    present(
      await service.getActiveSystemReminders({ systemId, page, pageSize }),
      Errors.FailedToGetReminders,
    );
  const pages = useSystemPages(read, systemDetails, pulls);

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
