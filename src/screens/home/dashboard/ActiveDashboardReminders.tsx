import { memo } from 'react';
import { ActiveRemindersService } from '@/api/services';
import { present } from '@/api/services/answers';
import { ListRow } from '@/components/common/lists/ListRow';
import { PagedRows } from '@/components/common/lists/PagedSection';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useTheme } from '@/theme';
import { cloudDate } from '@/utils/cloudDate';
import { relativeTime } from '@/utils/relativeTime';
import { DashboardCardView } from './DashboardCardView';
import { useDashboard, useRepeatedReading, useWidgetReading } from './useDashboard';

const { Errors, Reminders } = StringConstants;
const service = new ActiveRemindersService();

const pageSize = 3;
const readPage = async (page: number) =>
  present(await service.getDashboardActiveReminders({ page, pageSize }), Errors.FailedToGetReminders);

/** Shorter than on the system's own screen. */
const labels: Record<string, string> = {
  alertMediaAirFilterActive: 'Media filter',
  alertHEPAAirFilterActive: 'HEPA filter',
  alertElectronicAirFilterActive: 'Electronic filter',
  alertUVActive: 'UVA',
  alertVentilationActive: 'Ventilation',
  alertDehumFilterActive: 'Dehum filter',
  alertHumPadActive: 'Hum Pad',
  alertServiceActive: 'Service',
};

const formatReminder = (type: string): string => labels[type] ?? type;

/** How long ago. */
export function timeSince(reportedAt: string): string {
  const seconds = (cloudDate(reportedAt).getTime() - Date.now()) / 1000;
  return Number.isNaN(seconds) ? '' : relativeTime(seconds);
}

/** The service that is due on all systems. */
export function ActiveDashboardReminders() {
  const pages = useWidgetReading(readPage);
  useRepeatedReading(pages);

  return (
    <DashboardCardView title={Reminders.ActiveReminders}>
      <PagedRows
        pages={pages}
        renderItem={(reminder) => (
          <Reminder key={reminder.id} reminder={reminder} since={timeSince(reminder.reported_at)} />
        )}
        emptyText={Errors.NoActiveReminders}
        pageSize={pageSize}
        failureText={Errors.SomethingWentWrong}
      />
    </DashboardCardView>
  );
}

interface ReminderProps {
  reminder: Awaited<ReturnType<typeof readPage>>['items'][number];
  since: string;
}

const Reminder = memo(function Reminder({ reminder, since }: ReminderProps) {
  const { colors } = useTheme().theme;
  const { openSystem } = useDashboard();
  return (
    <ListRow
      title={formatReminder(reminder.type)}
      subtitle={since}
      leading={<SvgIcon Image={Images.SVGs.calendarIcon} width={24} height={24} fill={colors.icon.primary} />}
      opens
      onPress={() => openSystem(reminder)}
    />
  );
});
