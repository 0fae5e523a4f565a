import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ReportInput } from '@/api/documents/schema.generated';
import { SystemService } from '@/api/services';
import { TextButton } from '@/components/common/buttons/TextButton';
import { FormattedField } from '@/components/common/fields/FormattedField';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { useNewest } from '@/components/common/reading/useNewest';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { TOAST_API_RESPONSE_TIMEOUT } from '@/constants/timeouts';
import type { CustomerScreenProps } from '@/routes/customers';
import { AppStore } from '@/store';
import {
  getCustomerData,
  getDealerFormData,
  getNotesData,
  resetReportData,
  updateNotes,
} from '@/store/report';
import { ReportPreview } from '../ReportPreview';
import { withoutSpecialCharacters } from './allowedText';
import { createReport } from './createReport';
import { keepInDraft } from './draft';
import { usePreview } from './usePreview';
import { WizardStep } from './WizardStep';

const { Reports, Toast } = StringConstants;

const LONGEST_NAME = 50;
const LONGEST_NOTES = 400;

const stay = () => undefined;

/** The last step of a report: its name and notes, a look at it, and saving it. */
export function Notes({ navigation, route }: CustomerScreenProps<'Notes'>) {
  const { systemId, reportType } = route.params;
  const [notes, setNotes] = useState(() => getNotesData(AppStore.getState()));
  const [isNameMissing, setNameMissing] = useState(false);
  const { isBusy, attempt } = useAttempt();
  const [isSaving, setSaving] = useState(false);
  const { run: runAlone } = useOneAtATime();
  const isShown = useIsShown();
  const preview = usePreview();

  const entered = useNewest(notes);
  useEffect(() => () => keepInDraft(updateNotes(entered.current)), [entered]);

  // Whoever left while a report is being saved would not see whether it was.
  useBackAction(isSaving ? stay : undefined);

  /** Completes with whether it went well. */
  const run = async (work: () => Promise<unknown>, failed: () => string, done?: string) => {
    setNameMissing(notes.title.trim() === '');
    if (notes.title.trim() === '') return false;
    Keyboard.dismiss();
    return runAlone(() => attempt(work, { done, failed, toastDelay: TOAST_API_RESPONSE_TIMEOUT }));
  };

  const reportInput = (isPreview: boolean): ReportInput => {
    const state = AppStore.getState();
    const { country_id: _customerCountry, ...customer_info } = getCustomerData(state);
    const { country_id: _dealerCountry, reported_by, ...dealer_info } = getDealerFormData(state);
    return {
      system_id: systemId,
      customer_info,
      dealer_info,
      reporter_name: reported_by,
      report_name: notes.title.trim(),
      reportType,
      preview: isPreview,
      notes: notes.description,
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    };
  };

  const save = async () => {
    const { draftOf } = AppStore.getState().report;
    const create = async () => {
      setSaving(true);
      await createReport(reportInput(false)).finally(() => setSaving(false));
    };
    const isSaved = await run(create, () => Toast.ReportGenerateError, Toast.ReportCreated);
    if (!isSaved) return;
    if (AppStore.getState().report.draftOf === draftOf) AppStore.dispatch(resetReportData());
    if (isShown.current) {
      navigation.dispatch(StackActions.popTo(Routes.SystemDetail, undefined, { merge: true }));
    }
  };

  const showPreview = () => {
    let isGenerated = false;
    const generate = async () => {
      const { report_url } = await SystemService.generateReport(reportInput(true));
      isGenerated = true;
      await preview.show(report_url);
    };
    return run(generate, () => (isGenerated ? Toast.ReportPreviewFailed : Toast.ReportGenerateError));
  };

  return (
    <WizardStep
      title={Reports.Step4}
      onBack={isSaving ? stay : navigation.goBack}
      onSave={() => void save()}
      isBusy={isBusy}
    >
      <FormScrollView>
        <TextField
          placeholder={Reports.ReportName}
          value={notes.title}
          maxLength={LONGEST_NAME}
          enablesReturnKeyAutomatically
          onChangeText={(title) => {
            setNotes({ ...notes, title });
            if (title.trim()) setNameMissing(false);
          }}
          error={isNameMissing ? Reports.ErrorMsg.ReportNameRequired : undefined}
        />
        <FormattedField
          placeholder={Reports.Notes}
          value={notes.description}
          maxLength={LONGEST_NOTES}
          multiline
          enablesReturnKeyAutomatically
          format={withoutSpecialCharacters}
          onChangeText={(description) => setNotes({ ...notes, description })}
          style={styles.notes}
        />
        <TextButton text={Reports.PreviewReport} onPress={() => void showPreview()} />
      </FormScrollView>
      {preview.openPath !== '' && <ReportPreview path={preview.openPath} onClose={preview.close} />}
    </WizardStep>
  );
}

const styles = StyleSheet.create({ notes: { minHeight: 120, textAlignVertical: 'top' } });
