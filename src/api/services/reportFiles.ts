import { GET_REPORT_SIGNED_URL } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { StringConstants } from '@/constants/strings';
import { files } from '@/platform/files';

/** Asks for the address from which a report's PDF can be downloaded. */
export const getSignedUrl = (reportId: string) =>
  GraphqlExecutor.execute(GET_REPORT_SIGNED_URL, { reportId });

/** Never fails: a dismissal has neither success nor a message. */
export async function sharePdf(
  subject: string,
  path: string,
  name: string,
): Promise<{ success?: boolean; errorMessage?: string }> {
  try {
    const title = StringConstants.ActionSheetOptionsTitle.ShareReport;
    const { dismissed } = await files.share({ title, subject, path, name });
    return { success: !dismissed };
  } catch {
    return { errorMessage: StringConstants.Alert.Message.ShareReportFailed };
  }
}

const REPORT_ID = /-[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}(?=\.pdf)/i;

/** Leaves the report's identifier out of the file name. */
export const getCleanUrlForSharing = (address: string): string => address.replace(REPORT_ID, '');
