import { useState } from 'react';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Icon } from '@/components/common/Icon';
import { Card } from '@/components/common/lists/Card';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps, ReportParams } from '@/routes/customers';
import type { SelectedCustomer } from '@/store/customers';
import type { SystemRecord } from '@/store/records';
import { useTheme } from '@/theme';
import { showAlert } from '@/utils/common';
import { isOffline } from '../offline';
import { ReportPreview } from '../ReportPreview';
import { openDraft } from '../wizard/draft';
import { ReportDetail } from './ReportDetail';
import { ReportList } from './ReportList';
import { useReportActions } from './useReportActions';
import { useReports, type Report } from './useReports';

interface ReportsProps {
  system: SystemRecord;
  /** How often the user has pulled to refresh. */
  pulls: number;
  customer?: SelectedCustomer;
  navigation: CustomerScreenProps<'SystemDetail'>['navigation'];
  attempt: Attempt;
}

const { ActionSheetOptionsTitle: options, Reports: texts } = StringConstants;

/** The reports that were made of a system, and the way to a new one. */
export function Reports({ system, pulls, customer, navigation, attempt }: ReportsProps) {
  const { colors } = useTheme().theme;
  const showOptions = useOptionSheet();
  const list = useReports(system.id, pulls);
  const [detailed, setDetailed] = useState<Report>();
  const [previewPath, setPreviewPath] = useState('');
  const { view, share, confirmRemoval } = useReportActions({
    owner: { ...customer, systemName: system.name },
    attempt,
    // The user may have gone elsewhere while the file was on its way.
    onView: (path) => navigation.isFocused() && setPreviewPath(path),
    remove: list.remove,
  });

  const generate = (reportType: ReportParams['reportType']) => {
    openDraft(system, customer);
    navigation.navigate(Routes.Report.CustomerInformation, { reportType, systemId: system.id });
  };
  const generateReportAction = () => {
    const thermostats = system.thermostats ?? [];
    if (thermostats.length === 0) return showAlert(texts.NoThermostatError);
    if (thermostats.every(isOffline)) return showAlert(texts.ThermostatStatusError);
    showOptions([
      { text: options.CommissioningReport, onPress: () => generate('Commissioning') },
      { text: options.HomeownerReport, onPress: () => generate('Homeowner') },
    ]);
  };
  const openOptions = (report: Report) =>
    showOptions([
      { text: options.ReportDetails, onPress: () => setDetailed(report) },
      { text: options.ViewReport, onPress: () => view(report) },
      { text: options.ShareReport, onPress: () => share(report) },
      { text: options.DeleteReport, onPress: () => confirmRemoval(report), destructive: true },
    ]);

  return (
    <>
      <SectionHeader title={texts.Reports}>
        <TextButton
          text={texts.GenerateReport}
          icon={<Icon name="add" size={20} color={colors.icon.primary} />}
          onPress={generateReportAction}
        />
      </SectionHeader>
      <Card>
        <ReportList {...list} onOptions={openOptions} />
      </Card>
      {detailed && (
        <ModalComponent visibility title={texts.ReportDetails} backAction={() => setDetailed(undefined)}>
          <ReportDetail reportData={detailed} />
        </ModalComponent>
      )}
      {previewPath !== '' && <ReportPreview path={previewPath} onClose={() => setPreviewPath('')} />}
    </>
  );
}
