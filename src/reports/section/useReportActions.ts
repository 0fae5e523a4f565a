import type { Attempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import { TOAST_API_RESPONSE_TIMEOUT } from '@/constants/timeouts';
import { showAlert, showAlertWithTwoButtons, showToast } from '@/utils/common';
import { obtainReport, shareReportFile } from '../reportFiles';
import type { Report } from './useReports';

interface ReportActionsOptions {
  owner: Parameters<typeof obtainReport>[1];
  attempt: Attempt;
  /** Receives the path of the report's file. */
  onView: (path: string) => void;
  /** Deletes the report in the cloud. */
  remove: (id: string) => Promise<void>;
}

const { Alert, Toast } = StringConstants;

/** What can be done with a report of the list. */
export function useReportActions({ owner, attempt, onView, remove }: ReportActionsOptions) {
  const obtain = async (report: Report, failureText: string): Promise<string | undefined> => {
    let path: string | undefined;
    await attempt(async () => (path = await obtainReport(report, owner)), {
      failed: () => failureText,
      toastDelay: 0,
    });
    return path;
  };

  const view = async (report: Report) => {
    const path = await obtain(report, Alert.Message.PdfError);
    if (path) onView(path);
  };

  const share = async (report: Report) => {
    const path = await obtain(report, Toast.ReportShareFailed);
    if (!path) return;
    const { success, errorMessage } = await shareReportFile(path, `${report.type} Report`);
    if (success) showToast(Toast.ReportShared);
    else if (errorMessage) showAlert(errorMessage);
  };

  return {
    view: (report: Report) => void view(report),
    share: (report: Report) => void share(report),
    confirmRemoval: (report: Report) =>
      showAlertWithTwoButtons(
        Alert.Title.Warning,
        Alert.Message.ReportDeleteConfirmation,
        Alert.ButtonTitle.Ok,
        () =>
          void attempt(() => remove(report.id), {
            done: Toast.ReportDeleted,
            failed: failureMessage,
            toastDelay: TOAST_API_RESPONSE_TIMEOUT,
          }),
      ),
  };
}
